/** Two high tails of ringlets. */
import { fromHead, onSkull } from '../../doll/head';
import { clamp } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { wound } from '../braid';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { scalp, usualHairline } from '../scalp';
import { twoTails } from '../sway';
import { gatheredOnBothSides, type Root } from '../ties';

const tie = v(0.4, 0.36, -0.13).normalize();
const roots: readonly Root[] = [
  [4, 62, 0.03],
  [16, 50, 0.036],
  [34, 42, 0.036],
  [52, 32, 0.036],
  [68, 20, 0.034],
  [84, 10, 0.034],
  [100, 0, 0.034],
  [114, -16, 0.036],
  [130, -33, 0.04],
  [147, -43, 0.042],
  [166, -46, 0.046],
  [186, -40, 0.046],
  [190, -14, 0.044],
  [190, 14, 0.042],
  [190, 40, 0.038],
  [192, 62, 0.034],
];
const curve = [
  onSkull(tie, 0.09),
  fromHead(0.6, 0.93, -0.16),
  fromHead(0.74, 0.74, -0.15),
  fromHead(0.79, 0.42, -0.1),
  fromHead(0.77, 0.05, -0.03),
  fromHead(0.73, -0.3, 0.03),
  fromHead(0.74, -0.54, 0.07),
  fromHead(0.82, -0.7, 0.08),
];
const chains = twoTails([curve[1]!, curve[3]!, curve[5]!]);

const ringlets = () =>
  wound(curve, {
    strands: 5,
    width: 0.036,
    thickness: 0.026,
    turns: 1.55,
    reach: (along) => (0.01 + 0.03 * Math.sin(Math.PI * along ** 0.7)) * (1 - 0.75 * along ** 2),
  });

export default {
  bones: chains.bones,
  shape: () =>
    Shape.join(
      Shape.join(
        scalp(0.016, (x, z) => usualHairline(x, z) + 0.05 * clamp(0.5 - z * 5)),
        gatheredOnBothSides(roots, tie),
        fringe('full'),
      ).on('Bip001 Head'),
      chains.lead(ringlets()),
    ),
} satisfies Hairstyle;
