/** Long and straight, with a blunt fringe and shorter sides. */
import { Shape } from '../../shape/Shape';
import { behindEars } from '../behindEars';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { curtain, hangingLock } from '../hanging';
import { scalp } from '../scalp';
import { hangingBones, hangingWeights } from '../sway';

export default {
  triangles: 8000,
  bones: hangingBones,
  shape: () =>
    Shape.join(
      scalp(0.034),
      behindEars(
        ...curtain(104, 256, 8, () => ({
          end: 0.8,
          near: 0.124,
          far: 0.13,
          width: 0.05,
          off: 0.03,
          tip: 9,
          rings: 38,
        })),
        ...curtain(96, 264, 11, () => ({
          end: 0.795,
          near: 0.142,
          far: 0.148,
          width: 0.042,
          off: 0.06,
          tip: 9,
          rings: 38,
          isDark: true,
        })),
        ...[1, -1].flatMap((side) =>
          [62, 75, 88].map((turn, i) =>
            hangingLock(side * turn, {
              end: 1.22,
              near: 0.166,
              far: 0.162 - i * 0.003,
              width: 0.034,
              off: 0.08,
              tip: 10,
              rings: 36,
              isDark: i === 1,
            }),
          ),
        ),
      ),
      fringe('blunt'),
    ).lead(hangingWeights),
} satisfies Hairstyle;
