/** The pages of the staves. */
import { screen } from '../../kit/theme/metrics';
import type { Picture } from '../picture';
import { staffHall } from '../scenes/staffHall';

export default [
  {
    path: 'res/ui/pnl_collect_staff/hall.jpg',
    width: screen.maxWidth,
    height: screen.maxHeight,
    draw: staffHall,
  },
] satisfies Picture[];
