/** A letter with which the family name can begin. */
import { box, image, kit, label, middle, panel } from '../../kit';

const CARD = 66;
const frame = { width: CARD, height: CARD, x: 3, y: 3 };

export default box({ width: CARD + 6, height: CARD + 6 }, [
  panel('card', { width: CARD, height: CARD, ...middle, x: CARD / 2 + 3, y: CARD / 2 + 3, name: 'bg' }),
  image(kit('card_on'), { ...frame, name: 'focus' }),
  label('', 'name', CARD, { name: 'letter', x: 3, y: 10, height: 48, fontSize: 34 }),
]);
