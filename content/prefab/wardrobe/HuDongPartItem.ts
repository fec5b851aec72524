/** A part that the champion wears, or one that fits a customer's order. The coin is in front of its price. */
import { adFlag, hidden, icon, image, partCard } from '../../kit';

export default partCard({
  width: 127,
  height: 160,
  stars: 'stars',
  words: { tipText: '已拥有' },
  ticked: 'select',
  lock: 'lockNode',
  over: [
    hidden(image(icon('coin'), { name: 'spriteCoin', x: 10, y: 125, width: 26, height: 26 })),
    hidden(adFlag(36, { name: 'adv', x: 4, y: 4 })),
  ],
});
