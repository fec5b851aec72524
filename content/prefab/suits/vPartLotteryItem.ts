/** A part that an ad gives. */
import { box, slot } from '../../kit';

export default box({ width: 104, height: 104 }, [slot('spriteIcon', 98, 'card_gold', { x: 3, y: 3 })]);
