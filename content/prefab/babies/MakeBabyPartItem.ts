/** An ornament in the list. */
import { adFlag, box, panel, sprite } from '../../kit';

/**
 * The cell adds 8 to this, which leaves a margin of 4 on each side of the card.
 */
const CARD = 98;

export default box({ width: CARD + 8, height: CARD + 8 }, [
  panel('card', { width: CARD, height: CARD, x: 4, y: 4 }, [sprite(82, 82, { name: 'spriteIcon', x: 8, y: 6 })]),
  adFlag(38, { name: 'adv', x: 64 }),
]);
