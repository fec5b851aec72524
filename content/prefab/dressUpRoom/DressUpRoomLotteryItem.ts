/** A prize on the wheel of the doll's room. */
import { box, image, kit, label, middle, panel, sprite } from '../../kit';

const SIZE = 84;
/**
 * A margin of 2 on each side: 84 - 4 = 80.
 */
const card = { x: 2, y: 2, width: SIZE - 4, height: SIZE - 4 };

/**
 * The focus is built visible. It lies over the plain card but under the icon and the count, so the
 * prize stays readable on gold.
 */
export default box({ width: SIZE, height: SIZE, ...middle }, [
  panel('card', card),
  box({ name: 'focus', width: SIZE, height: SIZE }, [panel('card_gold', card), image(kit('card_ring'), card)]),
  sprite(56, 56, { name: 'icon', x: 14, y: 4 }),
  label('', 'count', SIZE - 8, { name: 'count', x: 4, y: 54, height: 26, fontSize: 20 }),
]);
