/** Everything is on "bg", which fades in and out. */
import { backdrop, box, group, holding, image, middle, root, screen, tappable, wholeScreen, wreath } from '../../kit';

/**
 * Half of the largest screen, because the pieces on "bg" are placed from its upper left corner.
 */
const x = screen.maxWidth / 2;
const y = screen.maxHeight / 2;

/**
 * The button stays outside "bg", so the fade doesn't touch it, and comes last to lie over
 * everything.
 */
export default root([
  holding(backdrop('res/ui/pnl_loading/loadin_bg1.jpg', { name: 'bg' }), [
    image('res/ui/pnl_loading/role0.png', { name: 'roleSprite', x: x - 202, y: y - 370 }),
    ...wreath(x, y + 330),
    image('res/ui/pnl_loading/art1.png', { name: 'superStar', x, y: y - 420, ...middle }),
    group({ name: 'animNode', x, y }),
  ]),
  tappable(box({ name: 'button', ...wholeScreen })),
]);
