/** The carousel of suits. Code turns its four places around the middle of the floor. */
import { backButton, backdrop, group, mask, ribbon, root } from '../../kit';

export default root([
  mask(),
  backdrop('res/ui/pnl_suit/carousel.jpg'),
  group({ name: 'centerNode', centerX: 0, centerY: 110 }),
  ribbon('套装旋转台', { width: 340, top: 30 }),
  backButton({ y: 60, slider: 'topLeftNode' }),
]);
