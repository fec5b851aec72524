/** Two round buns with a few strands that fall from them. */
import { fromHead, onSkull } from '../../doll/head';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { along, axesOf, sum, v } from '../../shape/vectors';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { lock } from '../lock';
import { scalp } from '../scalp';
import { twoTails } from '../sway';
import { gatheredOnBothSides, type Root } from '../ties';

const tie = v(0.32, 0.42, -0.04).normalize();
const roots: readonly Root[] = [
  [2, 60, 0.036],
  [20, 44, 0.04],
  [44, 32, 0.042],
  [68, 18, 0.042],
  [90, 4, 0.042],
  [112, -14, 0.044],
  [134, -34, 0.046],
  [158, -44, 0.048],
  [180, -42, 0.05],
  [180, -14, 0.048],
  [180, 16, 0.046],
  [180, 46, 0.042],
];

/** Locks in the form of a ball. */
function bun(): Shape {
  const middle = onSkull(tie, 0.17);
  const axes = axesOf(tie, v(0, 0, 1));
  const size = 0.05;
  return Shape.join(
    ...ringOf(7, (turn, i) => {
      const points = [-0.42, -0.2, 0.05, 0.3, 0.56].map((rise) => {
        const angle = turn + rise * 2.4;
        const ring = Math.cos(rise * Math.PI * 0.92);
        return along(
          middle,
          axes,
          Math.cos(angle) * ring * size,
          Math.sin(angle) * ring * size,
          Math.sin(rise * Math.PI * 0.92) * size * 0.92,
        );
      });
      return lock(points, {
        width: 0.031,
        thickness: 0.02,
        rings: 20,
        isDark: i % 2 === 1,
        from: middle,
        inside: 0.8,
        profile: (at) => Math.sin(Math.PI * (0.06 + 0.94 * at)) ** 0.5,
      });
    }),
  );
}
const curve = [
  onSkull(tie, 0.1),
  fromHead(0.52, 0.72, -0.2),
  fromHead(0.56, 0.4, -0.18),
  fromHead(0.52, 0.05, -0.1),
  fromHead(0.5, -0.3, 0),
  fromHead(0.54, -0.6, 0.05),
];
const chains = twoTails([curve[1]!, curve[3]!, curve[4]!]);
const strand = () =>
  Shape.join(
    lock(curve, { width: 0.02, thickness: 0.012, rings: 42, tip: 2 }),
    lock(
      curve.map((place) => sum(place, v(-0.014, 0.012, 0.008))),
      { width: 0.014, thickness: 0.01, rings: 38, tip: 2, isDark: true },
    ),
  );

export default {
  bones: chains.bones,
  shape: () =>
    Shape.join(
      Shape.join(scalp(0.022), gatheredOnBothSides(roots, tie), bun().withTwin(), fringe('full')).on('Bip001 Head'),
      chains.lead(strand()),
    ),
} satisfies Hairstyle;
