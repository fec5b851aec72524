/** Parted in the middle, with two plaits over the shoulders. */
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { plait } from '../braid';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { scalp } from '../scalp';
import { twoTails } from '../sway';
import { gatheredOnBothSides, type Root } from '../ties';

const tie = v(0.4, -0.3, -0.17).normalize();
const roots: readonly Root[] = [
  [2, 72, 0.036],
  [16, 60, 0.04],
  [30, 68, 0.042],
  [52, 76, 0.044],
  [90, 80, 0.046],
  [128, 76, 0.046],
  [152, 64, 0.046],
  [172, 40, 0.046],
  [178, 14, 0.046],
  [178, -12, 0.046],
  [176, -36, 0.046],
];
const curve = [
  v(0.124, 1.286, -0.074),
  v(0.142, 1.2, 0.004),
  v(0.122, 1.12, 0.076),
  v(0.106, 1.03, 0.084),
  v(0.104, 0.94, 0.09),
  v(0.108, 0.87, 0.1),
];
const chains = twoTails([curve[0]!, curve[2]!, curve[4]!]);

export default {
  bones: chains.bones,
  shape: () =>
    Shape.join(
      Shape.join(scalp(0.028), gatheredOnBothSides(roots, tie), fringe('middle')).on('Bip001 Head'),
      chains.lead(plait(curve)),
    ),
} satisfies Hairstyle;
