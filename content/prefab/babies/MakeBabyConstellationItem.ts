/** A star sign under which the baby can be born. */
import { box, image, kit, middle, panel, sprite } from '../../kit';

const CARD = 66;
const frame = { width: CARD, height: CARD, x: 3, y: 3 };

export default box({ width: CARD + 6, height: CARD + 6 }, [
  panel('card', { width: CARD, height: CARD, ...middle, x: CARD / 2 + 3, y: CARD / 2 + 3, name: 'bg' }),
  image(kit('card_on'), { ...frame, name: 'focus' }),
  sprite(54, 54, { name: 'spriteIcon', x: 9, y: 8 }),
]);
