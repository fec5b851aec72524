/** Long waves with a side parting. */
import { mix, seeded, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { crest, curtain, overShoulder } from '../hanging';
import { above, lock, over } from '../lock';
import { scalp } from '../scalp';
import { hangingBones, hangingWeights } from '../sway';
import { waved } from '../waves';

const PARTING = 0.09;

function shape(): Shape {
  const random = seeded(7);
  const under = curtain(106, 254, 7, (i) => ({
    end: 0.8 + 0.012 * Math.abs(i - 3) + random() * 0.04,
    width: 0.052,
    off: 0.02,
    near: 0.12,
    far: 0.138,
    parting: PARTING,
    rings: 52,
  }));
  const upper = curtain(116, 244, 8, (i) => ({
    end: 0.8 + 0.014 * Math.abs(i - 3.5) + random() * 0.07,
    far: 0.158,
    parting: PARTING,
    rings: 52,
    isDark: true,
  }));
  const sides = ([1, -1] as const).flatMap((side) => [
    ...[0, 1, 2].map((i) => sideLock(side, i)),
    templeLock(side),
    ...[0, 1, 2].map((i) => looseStrand(side, i)),
  ]);
  return Shape.join(
    scalp(0.035),
    crest(PARTING),
    waved(Shape.join(...under, ...upper, ...sides)),
    fringe('curtain'),
  ).lead(hangingWeights);
}
// The doll comes with this hair, so it loads before the hub.
export default { shape, bones: hangingBones, triangles: 9250 } satisfies Hairstyle;

/** A lock in front of the shoulder. */
function sideLock(side: 1 | -1, i: number): Shape {
  const turn = [112, 97, 83][i]!;
  const end = [0.9, 0.95, 1][i]!;
  const root = PARTING + side * 0.015;
  const down = Array.from({ length: 7 }, (_, k) => {
    const share = (k + 1) / 7;
    return v(
      side * mix(0.158, 0.128 - 0.014 * i, smooth(0, 1, share)),
      mix(1.3, end, share),
      mix(-0.004 + 0.018 * i, 0.064 + 0.006 * i, smooth(0, 0.5, share)),
    );
  });
  const way = [
    above(root, [-0.16, -0.04, 0.08][i]!, 0.07),
    above(root + side * 0.17, [-0.15, -0.03, 0.09][i]!, 0.088),
    over(side * turn, 46, 0.086),
    over(side * turn, 20, 0.084),
    over(side * [110, 96, 83][i]!, -6, 0.078),
    ...down,
  ];
  return lock(overShoulder(way), {
    width: 0.04 - 0.003 * i,
    thickness: 0.022,
    rings: 52,
    isDark: i % 2 === 1,
    tip: 2.8,
    dense: 1.3,
  });
}

function templeLock(side: 1 | -1): Shape {
  const way = [
    above(PARTING + side * 0.02, 0.2, 0.066),
    above(PARTING + side * 0.19, 0.2, 0.084),
    over(side * 63, 48, 0.08),
    over(side * 71, 24, 0.076),
    over(side * 76, 2, 0.07),
    over(side * 78, -15, 0.066),
    v(side * 0.146, 1.265, 0.034),
    v(side * 0.139, 1.2, 0.046),
    v(side * 0.136, 1.13, 0.058),
  ];
  return lock(overShoulder(way), { width: 0.042, thickness: 0.018, rings: 36, isDark: true, tip: 2.8, dense: 1.2 });
}

/** A thin strand. These make the large shapes look like hair. */
function looseStrand(side: 1 | -1, i: number): Shape {
  const turn = side * [72, 88, 108][i]!;
  const end = [1.04, 0.93, 0.9][i]!;
  const down = Array.from({ length: 6 }, (_, k) => {
    const share = (k + 1) / 6;
    return v(
      side * mix(0.17, 0.14 + 0.006 * i, smooth(0, 1, share)),
      mix(1.29, end, share),
      mix(0.036 - 0.024 * i, 0.08 - 0.018 * i, smooth(0, 0.5, share)),
    );
  });
  const way = [
    above(PARTING + side * 0.1, 0.14 - 0.1 * i, 0.085),
    over(turn * 0.96, 48, 0.106),
    over(turn, 22, 0.104),
    over(turn, -4, 0.098),
    ...down,
  ];
  return lock(overShoulder(way), {
    width: 0.0085,
    thickness: 0.006,
    rings: 44,
    isDark: i % 2 === 1,
    tip: 2,
    dense: 1.2,
  });
}
