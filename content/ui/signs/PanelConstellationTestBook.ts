/** The book of the twelve star signs. */
import { backButton, backdrop, box, list, middle, ribbon, root } from '../../kit';

export default root([
  box({ name: 'mask', width: 1, height: 1 }),
  backdrop('res/ui/bg/stars_bg.jpg', { name: 'bg', ...middle }),
  list('scrollView', 760, { cell: { width: 174, height: 190 }, columns: 3, centerX: 0, centerY: 40 }),
  ribbon('选择你的星座', { width: 350, top: 30 }),
  backButton(),
]);
