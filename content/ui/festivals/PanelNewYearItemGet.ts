/** The gift from a quest of the new year. */
import { box, button, dialog, image, label, middle, sprite } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [
    label('恭喜获得新春专属动作', 'body', 390, { height: 40 }),
    box({ width: 390, height: 190 }, [
      image('res/ui/kit/shine.png', { x: 195, y: 95, width: 260, height: 220, ...middle }),
      sprite(150, 150, { name: 'spriteIcon', x: 120, y: 20 }),
    ]),
    label('', 'name', 390, { name: 'labelName', height: 40 }),
  ],
  buttons: [button('确 定', { name: 'buttonYes' })],
});
