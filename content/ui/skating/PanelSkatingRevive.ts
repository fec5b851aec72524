/** The time is over. */
import { icon, image } from '../../kit';
import { revive } from './revive';

/**
 * Both pictures share one stack, with the clock drawn over the window.
 */
export default revive(
  '还差一点\n就赢了',
  [image('res/ui/skating/window.png'), image(icon('clock'), { width: 176, height: 176 })],
  '继续比赛',
  '免费继续',
);
