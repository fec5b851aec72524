/** The hall of the dances. */
import { tones } from '../../kit/theme/color';
import { FULL_SCREEN, type Picture } from '../picture';
import { ballroom } from '../scenes/ballroom';

export default [
  {
    path: 'res/ui/pnl_dance/bg.jpg',
    ...FULL_SCREEN,
    draw: () =>
      ballroom({
        wall: ['#bfb0f6', '#dcc6fa', '#f8dcf2'],
        night: ['#4a3fa8', '#7b62d2', '#d99be6'],
        floor: ['#e9cdf6', '#cdb6f4', '#b09cec'],
        cloth: tones.pink,
      }),
  },
] satisfies Picture[];
