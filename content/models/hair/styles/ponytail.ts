/** One high tail and a swept fringe. */
import { fromHead, onSkull } from '../../doll/head';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, axesOf, v } from '../../shape/vectors';
import { wound } from '../braid';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { lock } from '../lock';
import { scalp } from '../scalp';
import { tail } from '../sway';
import { gathered, otherSide, type Root } from '../ties';

const tie = v(0, 0.36, -0.36).normalize();
const roots: readonly Root[] = [
  [14, 58, 0.04],
  [36, 44, 0.044],
  [58, 28, 0.044],
  [78, 12, 0.042],
  [96, -6, 0.044],
  [116, -24, 0.046],
  [138, -40, 0.048],
  [162, -46, 0.05],
];
const curve = [
  onSkull(tie, 0.07),
  fromHead(0, 1.08, -0.66),
  fromHead(0, 0.98, -0.88),
  fromHead(0, 0.6, -0.92),
  fromHead(0, 0.1, -0.76),
  fromHead(0, -0.4, -0.64),
  fromHead(0, -0.85, -0.66),
];
const chain = tail('b', [curve[1]!, curve[3]!, curve[5]!]);

/** A lock laid round the tie. */
const knot = () => {
  const middle = onSkull(tie, 0.1);
  const axes = axesOf(tie, v(0, 1, 0));
  const ring = Array.from({ length: 9 }, (_, i) =>
    along(middle, axes, Math.cos((i / 8) * TURN) * 0.026, Math.sin((i / 8) * TURN) * 0.026, 0),
  );
  return lock(ring, { width: 0.022, thickness: 0.018, rings: 18, inside: 0.9, from: middle, profile: () => 1 });
};

export default {
  bones: chain.bones,
  shape: () =>
    Shape.join(
      Shape.join(
        scalp(0.022),
        gathered(roots, tie),
        gathered(otherSide(roots), tie),
        gathered([[180, -46, 0.05]], tie),
        knot(),
        fringe('sweep'),
      ).on('Bip001 Head'),
      chain.lead(
        wound(curve, {
          strands: 7,
          width: 0.042,
          thickness: 0.03,
          turns: 0.7,
          rings: 34,
          tip: 2.4,
          reach: (along) => 0.012 + 0.036 * Math.sin(Math.PI * along ** 0.6),
        }),
      ),
    ),
} satisfies Hairstyle;
