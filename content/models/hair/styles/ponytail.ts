/** One high tail and a swept fringe. */
import { fromHead, onSkull } from '../../doll/head';
import { smooth, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, axesOf, v } from '../../shape/vectors';
import { wound } from '../braid';
import { fringe } from '../fringe';
import type { Hairstyle } from '../hair';
import { lock } from '../lock';
import { scalp } from '../scalp';
import { tail } from '../sway';
import { gathered, gatheredOnBothSides, type Root } from '../ties';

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
/** The tail rises in an arch around this place, and hangs down behind it. */
const axis = fromHead(0, 0.62, -0.6);
const chain = tail('b', [curve[1]!, curve[3]!, curve[5]!]);

/** A lock around the tie. */
const knot = () => {
  const middle = onSkull(tie, 0.1);
  const axes = axesOf(tie);
  const ring = Array.from({ length: 9 }, (_, i) =>
    along(middle, axes, Math.cos((i / 8) * TURN) * 0.026, Math.sin((i / 8) * TURN) * 0.026, 0),
  );
  return lock(ring, { width: 0.022, thickness: 0.018, rings: 28, inside: 0.9, from: middle, profile: () => 1 });
};

/** Where the tail rises from the tie its strands are joined, so that there is no gap from the front. */
const rise = () =>
  lock(curve.slice(0, 5), {
    width: 0.062,
    thickness: 0.046,
    rings: 38,
    inside: 0.95,
    axis,
    profile: (along) => (0.62 + 0.38 * smooth(0, 0.25, along)) * Math.max(1 - along ** 3, 0) ** 0.7,
  });

export default {
  bones: chain.bones,
  shape: () =>
    Shape.join(
      Shape.join(
        scalp(0.022),
        gatheredOnBothSides(roots, tie),
        gathered([[180, -46, 0.05]], tie),
        knot(),
        fringe('sweep'),
      ).on('Bip001 Head'),
      chain.lead(
        Shape.join(
          rise(),
          wound(curve, {
            strands: 7,
            width: 0.042,
            thickness: 0.03,
            turns: 0.7,
            rings: 34,
            tip: 2.4,
            axis,
            reach: (along) => 0.012 + 0.036 * Math.sin(Math.PI * along ** 0.6),
          }),
        ),
      ),
    ),
} satisfies Hairstyle;
