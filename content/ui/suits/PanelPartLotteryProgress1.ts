/** Some parts of a suit for each ad. */
import { list } from '../../kit';
import { lotteryOffer } from './lotteryOffer';

const CELL = 104;

export default lotteryOffer({
  origin: 270,
  refuseX: -114,
  adX: 102,
  adText: '免费领取',
  banner: [0, 92],
  parts: list('scrollView', CELL, 4 * CELL, { cell: { width: CELL, height: CELL }, x: 378, y: 20 }),
});
