/** A pet in the list of its page. */
import { box, hidden, image, kit, panel, sprite } from '../../kit';

const SIZE = { width: 122, height: 166 };
/**
 * It leaves 8 on both sides of the card: 122 - 16 = 106.
 */
const HEAD = 106;

/**
 * The bright frame comes first, so it lies under the doily and the pet and hides neither.
 */
export default box({ width: 130, height: 173 }, [
  panel('card', { ...SIZE, x: 4, y: 3 }, [
    hidden(panel('card_on', { name: 'spriteFocus', ...SIZE })),
    image(kit('doily'), { x: 8, y: 24, width: HEAD, height: HEAD }),
    sprite(HEAD, HEAD, { name: 'spriteIcon', x: 8, y: 26 }),
  ]),
]);
