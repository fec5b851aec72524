/** Some parts of a suit for each ad. */
import { list, sizeOf } from '../../kit';
import partItem from '../../prefab/suits/vPartLotteryItem';
import { lotteryOffer } from './lotteryOffer';

const CELL = sizeOf(partItem);

export default lotteryOffer({
  origin: 270,
  refuseX: -114,
  adX: 102,
  adText: '免费领取',
  banner: [0, 92],
  parts: list('scrollView', 4 * CELL.height, { cell: CELL, x: 378, y: 20 }),
});
