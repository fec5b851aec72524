/** A small cloud to sit on. It hangs on the bone "cloud", and is only visible in clips that say so. */
import { ball } from '../shape/forms';
import { seeded } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { v } from '../shape/vectors';
import { CLOUD } from './acting';
import type { Thing } from './creature';

const WIDTH = 0.17;
/** The top of the cloud is at the height of the animal's feet. */
export const cloudSeat = (shade = '#c9c4f4'): Thing => ({
  coat: { color: '#ffffff', shade },
  shape: () => {
    const chance = seeded(9);
    const puffs = ringOf(11, (angle) => {
      const size = WIDTH * (0.26 + 0.1 * chance());
      return ball(v(Math.sin(angle) * WIDTH * 0.68, -size * 0.75, Math.cos(angle) * WIDTH * 0.52), size, {
        columns: 14,
        rows: 10,
      });
    });
    const middle = ball(v(0, -WIDTH * 0.24, 0), v(WIDTH * 0.8, WIDTH * 0.25, WIDTH * 0.62), { columns: 18, rows: 10 });
    return Shape.join(middle, ...puffs).on(CLOUD);
  },
});
