/** The client's chat on the phone, whose case grows with the screen. */
import { backButton, backdrop, box, button, list, panel, ribbon, root } from '../../kit';

const width = 540;
const height = 770;

export default root([
  backdrop('res/ui/scene/page.jpg'),
  box({ width, height, centerX: 0, top: 100 }, [
    panel('phone', { name: 'imageTalkBg', width, height }, [
      ribbon('', { textName: 'title', width: 320, top: -20 }),
      box({ name: 'spriteTalkBg', width: 488, height: height - 170, x: 26, y: 72 }),
      list('dialogScroll', height - 170, { cell: { width: 484, height: 122 }, x: 28, y: 72 }),
    ]),
  ]),
  button('开始化妆', { name: 'buttonStart', size: 'large', width: 280, centerX: 0, bottom: 46 }),
  backButton({ y: 48 }),
]);
