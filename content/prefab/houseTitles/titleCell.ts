/** A title in the list of a wardrobe. */
import { box, hidden, image, kit, panel, sprite, TICK, type ViewNode } from '../../kit';

const card = { width: 174, height: 108, x: 4, y: 4 };

/**
 * Two prefabs export this same node, so a change here reaches both lists. The lock and the tick
 * share the top right corner and must not be shown together; the star has the left one.
 */
export const titleCell: ViewNode = box({ width: 182, height: 118 }, [
  panel('card', { name: 'bg', ...card }),
  hidden(panel('card_on', { name: 'focus', ...card })),
  sprite(156, 42, { name: 'imageIcon', x: 13, y: 38 }),
  hidden(image(kit('card_lock'), { name: 'lockNode', x: 142, y: 6 })),
  hidden(image(TICK, { name: 'selected', x: 142, y: 6 })),
  hidden(image(kit('star_on'), { name: 'flagSpecial', x: 6, y: 6 })),
]);
