/** A bob: hair to the chin, turned in at the tips. */
import { Shape } from '../../shape/Shape';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { cheekLock, curtain } from '../hanging';
import { scalp } from '../scalp';

export default {
  triangles: 8000,
  shape: () =>
    Shape.join(
      scalp(0.03),
      ...curtain(80, 280, 11, (i) => ({
        end: 1.205 + 0.004 * Math.abs(i - 5),
        near: 0.15,
        far: 0.112,
        width: 0.05,
        tip: 4,
        rings: 42,
      })),
      ...curtain(90, 270, 10, () => ({
        end: 1.222,
        near: 0.162,
        far: 0.126,
        width: 0.046,
        off: 0.075,
        tip: 3.6,
        rings: 42,
        isDark: true,
      })),
      ...[1, -1].flatMap((side) => [64, 75].map((turn, i) => cheekLock(side * turn, 1.235, i === 1))),
      fringe('blunt'),
    ).on('Bip001 Head'),
} satisfies Hairstyle;
