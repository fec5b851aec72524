/** All floors of a house are open: there are three new toys on the map. */
import { button, dialog, label, panel, rays, row, sprite, stack } from '../../kit';

const toy = (name: string) =>
  panel('card_gold', { width: 124, height: 128 }, [sprite(100, 100, { name, x: 12, y: 12 })]);

export default dialog({
  title: '所有楼层解锁啦！',
  close: 'buttonClose',
  isParty: true,
  body: [
    stack({ width: 430, height: 150 }, [
      rays({ width: 330, height: 330 }),
      row({ gap: 16 }, [toy('sprite1'), toy('sprite2'), toy('sprite3')]),
    ]),
    label('地图中出现了新道具，快去探索吧！', 'body', 420, { fontSize: 23, height: 40 }),
  ],
  buttons: [button('确 定', { name: 'buttonYes' })],
});
