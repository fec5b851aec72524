/** A pose or a frame for the greeting card. */
import { adPill, box, hidden, middle, panel, sprite } from '../../kit';

const CARD = { width: 134, height: 168 };

/**
 * The card is placed by its middle, 73 and 91 being half of the cell, so a change of scale keeps
 * it centred. The active frame lies under the picture.
 */
export default box({ width: 146, height: 182 }, [
  panel('card', { name: 'spriteClick', ...CARD, x: 73, y: 91, ...middle }, [
    hidden(panel('card_on', { name: 'spriteActive', ...CARD })),
    sprite(118, 148, { name: 'spriteAnim', x: 8, y: 9 }),
    hidden(sprite(116, 148, { name: 'spriteFrame', x: 9, y: 9 })),
    adPill('nodeAd', '免费', 15, 126),
  ]),
]);
