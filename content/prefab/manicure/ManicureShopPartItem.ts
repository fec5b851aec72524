/** A part of the nail shop. Lists show it smaller. */
import { adFlag, box, group, hidden, icon, image, kit, label, middle, panel, sprite, TICK } from '../../kit';

const CARD = { width: 172, height: 184 };
/**
 * The ad, the tick and the lock share this corner, so one at most should be visible. It reaches 2
 * beyond the card's right edge: 114 + 60 = 174.
 */
const corner = { x: 114, y: 124, width: 60, height: 60 };

/**
 * The card turns and scales about its middle, yet its corner is still at 4, 6, since half its size
 * is added to both. The plate with the price runs under the corner marks, which come later and lie
 * over it.
 */
export default group({}, [
  panel('card', { name: 'nodeBox', ...CARD, ...middle, x: CARD.width / 2 + 4, y: CARD.height / 2 + 6 }, [
    image(kit('doily'), { x: 10, y: 14, width: 152, height: 152 }),
    image(icon('heart'), { name: 'imageIcon', x: 12, y: 14, width: 148, height: 148 }),
    hidden(
      panel('pill', { name: 'nodeCost', x: 12, y: 136, width: 148, height: 46 }, [
        sprite(40, 40, { name: 'costIcon', x: 10, y: 3 }),
        label('', 'count', 88, { name: 'labelCost', x: 52, y: 4, height: 38, fontSize: 30 }),
      ]),
    ),
    hidden(box({ name: 'nodeAd', ...corner }, [adFlag(60)])),
    hidden(image(TICK, { name: 'nodeOwend', ...corner })),
    hidden(image(kit('flag_fresh'), { name: 'newFlag', x: -8, y: -10, scale: 1.4 })),
    hidden(image(kit('card_lock'), { name: 'nodeLocked', ...corner })),
  ]),
]);
