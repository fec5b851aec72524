/** The head of a detective. */
import { adFlag, box, hidden, image, kit, middle, panel, sprite, tappable } from '../../kit';

/**
 * The ring of the focus comes before the flag and the lock, so it never covers them. Those two
 * start at the same point, so only one should be shown.
 */
export default box({ width: 104, height: 112 }, [
  tappable(
    panel('card', { name: 'nodeHead', width: 96, height: 96, x: 52, y: 56, ...middle }, [
      sprite(82, 82, { name: 'spriteHead', x: 7, y: 6 }),
      hidden(box({ name: 'focus', width: 96, height: 96 }, [image(kit('card_ring'))])),
      hidden(adFlag(36, { name: 'spriteAdv', x: 62, y: 62 })),
      hidden(image(kit('card_lock'), { name: 'spriteLock', x: 62, y: 62 })),
    ]),
  ),
]);
