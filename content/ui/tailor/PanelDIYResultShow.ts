/** The customer shows her dress behind these nodes. */
import { box, button, group, image, label, middle, middleRow, otherGamesPlace, panel, root } from '../../kit';

/**
 * The box and its picture share this size and must stay equal. The text takes 300 - 48 = 252, with
 * 24 free on each side, and ends at y 102, so the lowest 48 of the bubble stay empty.
 */
const BUBBLE = { width: 300, height: 150 };

/**
 * The scene is first, because anything listed before it would be covered. The group labelSuitWDRQ
 * is empty and stands at 66, half the card's width, for code to fill.
 */
export default root([
  group({ name: 'nodeScene' }),
  group({ centerX: 0, top: 34 }, [
    box({ name: 'nodeBubble', ...BUBBLE, x: 116, y: 76, ...middle }, [
      image('res/ui/pnl_making_clothes/bubble.png', BUBBLE),
      label('', 'body', BUBBLE.width - 48, {
        name: 'labelBubble',
        x: 24,
        y: 16,
        height: 86,
        fontSize: 24,
        wordWrap: true,
      }),
    ]),
  ]),
  group({ left: 0, top: 0 }, [
    panel('card_mint', { name: 'nodeSuits', width: 132, height: 150, x: 14, y: 40 }, [
      image('res/icon/suit/43.png', { x: 31, y: 10, width: 70, height: 100 }),
      group({ name: 'labelSuitWDRQ', x: 66, y: 112 }),
    ]),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    middleRow({ name: 'layoutButtons', gap: 22, y: -120 }, [
      button('继续制作', { name: 'buttonMake', tone: 'lilac', size: 'large', width: 226 }),
      button('放入衣柜', { name: 'buttonSave', size: 'large', width: 226, flag: 'spriteAdFlag' }),
    ]),
  ]),
  otherGamesPlace({ left: 0, centerY: -60 }),
]);
