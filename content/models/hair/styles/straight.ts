/** Long and straight, with a blunt fringe and shorter sides. */
import { Shape } from '../../shape/Shape';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { cheekLock, curtain } from '../hanging';
import { scalp } from '../scalp';
import { hangingBones, hangingWeights } from '../sway';

export default {
  triangles: 8000,
  bones: hangingBones,
  shape: () =>
    Shape.join(
      scalp(0.034),
      ...curtain(80, 280, 10, () => ({
        end: 0.8,
        near: 0.142,
        far: 0.138,
        width: 0.044,
        off: 0.03,
        tip: 9,
        rings: 38,
      })),
      ...curtain(88, 272, 12, () => ({
        end: 0.795,
        near: 0.16,
        far: 0.152,
        width: 0.042,
        off: 0.06,
        tip: 9,
        rings: 38,
        isDark: true,
      })),
      ...[1, -1].flatMap((side) => [64, 75].map((turn, i) => cheekLock(side * turn, 1.205, i === 1))),
      fringe('blunt'),
    ).lead(hangingWeights),
} satisfies Hairstyle;
