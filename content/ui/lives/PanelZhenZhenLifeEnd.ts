/** The card with the ending, under a cover that the finger rubs away. */
import { button, group, hidden, image, mask, middle, rays, root, sprite } from '../../kit';
import { CARD } from '../../lives/scenes';
import { picture } from './garden';

/**
 * The upper left corner of the card, counted from its middle. The cover and touchMask both start
 * here, so a touch matches the spot under the finger.
 */
const corner = { x: -CARD.width / 2, y: -CARD.height / 2 };

/**
 * The ending lies below the cover. touchMask comes after the cover and the hand, and buttonBack
 * after touchMask, so the button isn't covered once it is shown.
 */
export default root([
  mask(),
  group({ name: 'bg', centerX: 0, centerY: -40 }, [
    rays({ name: 'imageLight', width: 860, height: 860 }),
    hidden(image(picture('unseen'), { name: 'spriteEnd', ...middle })),
    group({ name: 'spriteMaskGua' }, [image(picture('cover'), { name: 'spriteMask', ...corner })]),
    image(picture('hand'), { name: 'spriteTips', y: 170, ...middle }),
    hidden(image(picture('new'), { name: 'spriteNew', width: 154, height: 149, x: -172, y: -226, ...middle })),
    sprite(CARD.width, CARD.height, { name: 'touchMask', ...corner }),
    hidden(button('返 回', { name: 'buttonBack', size: 'large', width: 240, y: 336 })),
  ]),
]);
