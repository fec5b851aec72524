/** An ornament in the list. */
import { adFlag, box, panel, sprite } from '../../kit';

const CARD = 108;

export default box({ width: CARD + 8, height: CARD + 8 }, [
  panel('card', { width: CARD, height: CARD, x: 4, y: 4 }, [sprite(88, 88, { name: 'spriteIcon', x: 10, y: 8 })]),
  adFlag(38, { name: 'adv', x: 72, y: 0 }),
]);
