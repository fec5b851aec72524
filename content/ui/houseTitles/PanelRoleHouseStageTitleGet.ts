/** A new title. */
import { box, button, celebration, halo, middle, pictureBox, ribbon, root, roundButton } from '../../kit';
import { TITLE } from './wardrobe';

export default root([
  celebration(18),
  box({ name: 'bg', width: 500, height: 560, ...middle, centerX: 0, centerY: 0 }, [
    halo({ name: 'spriteLight', x: 250, y: 262 }),
    ribbon('你有新的称号啦！', { y: 20, width: 400 }),
    pictureBox(TITLE.width * 1.6, TITLE.height * 1.6, { name: 'imageIcon', x: 250, y: 262, ...middle }),
    button('去佩戴', { name: 'buttonYes', size: 'large', width: 230, x: 250, y: 450 }),
    roundButton('close', { name: 'buttonClose', x: 474, y: 56 }),
  ]),
]);
