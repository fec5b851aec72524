/** Somebody who can go on duty. */
import { adFlag, box, group, image, kit, label, panel, sprite } from '../../kit';

const CARD = { width: 146, height: 168 };

/**
 * Nothing here hides the selection frame, the lock or the ad flag, so whoever fills the cell must
 * set each of them. The lock and the flag share the spot 92, 76 and would cover each other.
 */
export default box({ width: CARD.width + 8, height: CARD.height + 8 }, [
  panel('card', { ...CARD, x: 4, y: 4 }),
  panel('card_on', { ...CARD, x: 4, y: 4, name: 'select' }),
  sprite(108, 108, { name: 'imageIcon', x: 23, y: 12 }),
  label('', 'name', CARD.width - 12, { name: 'labelName', x: 10, y: 126, height: 34, fontSize: 20 }),
  image(kit('card_lock'), { name: 'lockNode', x: 92, y: 76, width: 44, height: 44 }),
  group({ name: 'nodeAdv', x: 92, y: 76 }, [adFlag(44)]),
]);
