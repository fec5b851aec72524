/** A character who can walk in a show. */
import { adPill, box, hidden, image, kit, panel, sprite } from '../../kit';

/**
 * The chosen frame has the size of the card and comes before the head, so it covers the card but
 * not the picture. It starts hidden, as does the lock.
 */
export default box({ width: 130, height: 146 }, [
  panel('card', { name: 'spriteBtn', width: 118, height: 134, x: 6, y: 6 }, [
    hidden(panel('card_on', { name: 'spriteFocus', width: 118, height: 134 })),
    sprite(104, 104, { name: 'spriteHead', x: 7, y: 12 }),
    hidden(image(kit('card_lock'), { name: 'spriteLock', x: 82, y: 2, width: 36, height: 36 })),
    adPill('spriteBtnFairy', '试用', 7, 94, 'spriteAdFlag'),
  ]),
]);
