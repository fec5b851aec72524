/** Long waves with a side parting. */
import { degrees, mix, seeded, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { type Vector3, v } from '../../shape/vectors';
import { fringe } from '../fringe';
import { above, lock, over } from '../lock';
import { scalp } from '../scalp';
import { waved } from '../waves';

const PARTING = 0.09;

/** Straight down beside the head, then a little inwards or outwards. */
function hanging(turn: number, from: number, to: number, near: number, far: number): Vector3[] {
  const [x, z] = [Math.sin(degrees(turn)), Math.cos(degrees(turn))];
  return Array.from({ length: 7 }, (_, i) => {
    const radius = mix(near, far, smooth(0, 1, i / 6));
    return v(x * radius, mix(from, to, i / 6), -0.014 + z * radius * 0.86);
  });
}

export default function long(): Shape {
  const random = seeded(7);
  const behind = (turn: number, width: number, end: number, off: number, isDark: boolean, near: number, far: number) =>
    lock(
      [
        above(PARTING * 0.8, -0.1 - 0.1 * Math.abs(Math.cos(degrees(turn))), off + 0.035),
        over(turn, 60, off + 0.045),
        over(turn, 34, off + 0.045),
        over(turn, 8, off + 0.038),
        ...hanging(turn, 1.29, end, near, far),
      ],
      { width, thickness: width * 0.5, rings: 26, isDark, tip: 1.9, dense: 1.3 },
    );
  const under = Array.from({ length: 7 }, (_, i) =>
    behind(106 + (i * 148) / 6, 0.052, 0.73 + 0.016 * Math.abs(i - 3) + random() * 0.05, 0.02, false, 0.12, 0.138),
  );
  const upper = Array.from({ length: 9 }, (_, i) =>
    behind(100 + i * 20, 0.045, 0.76 + 0.016 * Math.abs(i - 4) + random() * 0.09, 0.05, true, 0.136, 0.158),
  );
  const sides = ([1, -1] as const).flatMap((side) => [
    ...[0, 1, 2].map((i) => sideLock(side, i)),
    templeLock(side),
    ...[0, 1, 2].map((i) => looseStrand(side, i)),
  ]);
  return Shape.join(scalp(0.035), waved(Shape.join(...under, ...upper, ...sides)), fringe('curtain'));
}

/** In front of the shoulder. */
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
  return lock(way, { width: 0.04 - 0.003 * i, thickness: 0.022, rings: 26, isDark: i % 2 === 1, tip: 2.8, dense: 1.3 });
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
  return lock(way, { width: 0.042, thickness: 0.018, rings: 20, isDark: true, tip: 2.8 });
}

/** Thin ones make the large shapes read as hair. */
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
  return lock(way, { width: 0.0085, thickness: 0.006, rings: 22, isDark: i % 2 === 1, tip: 2, dense: 1.2 });
}
