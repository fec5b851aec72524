/** The halls of the dances. */
import { tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import type { Picture } from '../picture';
import { type BallroomLook, ballroom } from '../scenes/ballroom';

const hall = (path: string, look: BallroomLook): Picture => ({
  path,
  width: screen.maxWidth,
  height: screen.maxHeight,
  draw: () => ballroom(look),
});

export default [
  hall('res/ui/pnl_dance/bg.jpg', {
    wall: ['#bfb0f6', '#dcc6fa', '#f8dcf2'],
    night: ['#4a3fa8', '#7b62d2', '#d99be6'],
    floor: ['#e9cdf6', '#cdb6f4', '#b09cec'],
    cloth: tones.pink,
  }),
] satisfies Picture[];
