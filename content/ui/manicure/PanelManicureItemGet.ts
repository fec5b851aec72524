import { box, button, dialog, label, rays, sprite } from '../../kit';

export default dialog({
  title: '恭喜获得',
  close: 'buttonClose',
  isParty: true,
  body: [
    box({ width: 300, height: 210 }, [
      rays({ x: 150, y: 108, scale: 0.56 }),
      sprite(190, 190, { name: 'spriteIcon', x: 55, y: 12 }),
    ]),
    label('新的美甲部件，快去试试吧！', 'body', 390, { height: 40 }),
  ],
  buttons: [button('太棒了', { name: 'buttonYes', width: 200 })],
});
