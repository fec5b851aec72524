/** The customer looks at the garment that was just drawn; it floats beside her, behind these nodes. */
import { box, button, group, image, label, middle, middleRow, root } from '../../kit';

const BUBBLE = { width: 230, height: 150 };

export default root([
  group({ centerX: 0, top: 60 }, [
    box({ name: 'nodeBubble', ...BUBBLE, x: -120, y: 76, ...middle }, [
      image('res/ui/pnl_making_clothes/bubble.png', BUBBLE),
      label('真漂亮，\n好想穿上呀！', 'body', BUBBLE.width - 40, { x: 20, y: 16, height: 84, wordWrap: true }),
    ]),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    middleRow({ name: 'layoutButtons', gap: 22, y: -134 }, [
      button('继续制作', { name: 'buttonMake', tone: 'lilac', size: 'large', width: 220 }),
      button('收藏并穿上', { name: 'buttonSave', size: 'large', width: 250, flag: true }),
    ]),
  ]),
]);
