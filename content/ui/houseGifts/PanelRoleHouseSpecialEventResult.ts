/** A special quest is done. */
import { image, middle } from '../../kit';
import { errandPage } from './errandPage';

export default errandPage(670, [
  image('res/ui/pnl_house_gifts/stamp.png', { name: 'spriteFinished', x: 398, y: 280, ...middle }),
]);
