/** Offers to open a house. */
import { button, dialog, group, panel, sprite } from '../../kit';

export default dialog({
  title: '看视频解锁藤苔堡',
  close: 'buttonClose',
  body: [
    panel('well', { width: 420, height: 310 }, [
      sprite(390, 280, { name: 'spriteIcon', x: 15, y: 14 }),
      group({ name: 'nodeSpine', x: 210, y: 292, scale: 0.9 }),
    ]),
  ],
  buttons: [
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', textName: 'cancelLabel' }),
    button('确 定', { name: 'buttonYes' }),
  ],
});
