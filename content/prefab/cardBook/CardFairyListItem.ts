/** A character who can guard a card. */
import { box, hidden, image, kit, label, panel, sprite } from '../../kit';

const CELL = { width: 128, height: 152 };
const HEAD = 94;
/**
 * Centres the head in the cell: (128 - 94) / 2 = 17 on each side.
 */
const x = (CELL.width - HEAD) / 2;

/**
 * The focus ring has the card's own rectangle, so the two must change together. The lock starts at
 * 128 - 42 = 86 and ends at 124, the card's right edge.
 */
export default box(CELL, [
  panel('card', { x: 4, y: 4, width: CELL.width - 8, height: CELL.height - 10 }),
  sprite(HEAD, HEAD, { name: 'spriteIcon', x, y: 12 }),
  label('', 'count', CELL.width - 16, { name: 'labelPowerPromotionRate', x: 8, y: 110, height: 28, fontSize: 19 }),
  hidden(image(kit('card_ring'), { name: 'spriteFocus', x: 4, y: 4, width: CELL.width - 8, height: CELL.height - 10 })),
  hidden(image(kit('card_lock'), { name: 'spriteLock', x: CELL.width - 42, y: 2, width: 38, height: 38 })),
  hidden(image('res/ui/card/liked.png', { name: 'spriteRecommend', width: 46, height: 46 })),
]);
