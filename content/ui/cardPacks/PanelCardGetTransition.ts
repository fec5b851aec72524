/** The sky behind the packs that were won while they are torn open, and behind the card book when it opens. */
import { box, image, middle, root, tappable, wholeScreen } from '../../kit';
import { tearing } from './packs';

export default root([
  image('res/ui/pnl_card_get/sky.jpg', { name: 'mask' }),
  tappable(box({ name: 'buttonEmpty', ...wholeScreen })),
  box({ name: 'bg', width: 2, height: 2, ...middle, centerX: 0, centerY: 0 }),
  tearing(150, -130),
]);
