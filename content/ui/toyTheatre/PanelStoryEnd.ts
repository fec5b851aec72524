/** The choice of the friend whom the kitten helps. */
import { button, group, image, label, ofCard, panel, paper, ribbon } from '../../kit';

/**
 * The cards need 26 + 222 on each side of the 520 wide paper, which leaves a gap of 24 between
 * them. A wider card soon makes them overlap.
 */
const PAPER = { width: 520, height: 470 };
const CARD = { width: 222, height: 330 };

/**
 * The number picks both the picture and the button's name, so `button1` belongs to `dizzy1`.
 */
const friend = (number: 1 | 2, frame: 'card_mint' | 'card_pink', x: number) =>
  group({ x, y: 92 }, [
    panel(frame, CARD),
    image(`res/ui/pnl_story/dizzy${number}.png`, { x: 11, y: 14 }),
    ofCard(CARD, button('救治', { name: `button${number}`, width: 178, x: CARD.width / 2, y: CARD.height - 44 })),
  ]);

export default paper(PAPER, [
  ribbon('先帮谁呢？', { width: 330, y: -32 }),
  label('医疗箱只够帮一位朋友', 'note', 420, { x: 50, y: 50, height: 32, fontSize: 21 }),
  friend(1, 'card_mint', 26),
  friend(2, 'card_pink', PAPER.width - 26 - CARD.width),
]);
