/** A party dress with three frilled tiers. */
import { all, edges, hem, holes } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { backBow, hug, onChest, skirt, straps, sweetheart } from '../../sewing/pieces';
import { hangFromHips } from '../../sewing/skirtBones';
import { flower } from '../../shape/forms';
import { curve, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.42;
const radius = curve([0, 0.07], [0.12, 0.13], [0.35, 0.18], [0.7, 0.215], [1, 0.24]);
const heights = [0.945, 0.77, 0.6, HEM] as const;
const shareAt = (y: number) => (heights[0] - y) / (heights[0] - HEM);

const tier = (i: 0 | 1 | 2) =>
  skirt({
    top: heights[i] + (i ? 0.02 : 0),
    bottom: heights[i + 1]!,
    radius: (down) => {
      const from = shareAt(heights[i]);
      const to = shareAt(heights[i + 1]!);
      return radius(mix(from, to, down)) - (i ? 0.014 * (1 - down) : 0) + 0.012 * down;
    },
    folds: 14 + 2 * i,
    turn: i,
    depth: (down) => 0.012 * smooth(0.1, 1, down),
    isTier: i > 0,
    columns: 84,
    rows: 7,
    lining: 0,
    hem: HEM,
  });

export default garment({
  hem: [HEM, 0.22],
  trunk: () => Shape.join(hug({ top: sweetheart(1.094), bottom: 0.935 }), tier(0)),
  layers: () => [tier(1), tier(2)],
  trimmings: () =>
    Shape.join(
      straps({ width: 0.016 }),
      hug({ top: 0.957, bottom: 0.936, off: 0.0105, full: 0.003, rows: 3 }),
      hangFromHips(
        Shape.join(
          backBow(0.075, 1.4, { off: 0.07 }),
          ...[-0.03, 0, 0.03].map((x) => flower(onChest(x, 0.947, 0.014), v(x * 4, 0.1, 1), 0.0125)),
        ),
        HEM,
      ),
    ),
  cuts: [
    hem(0.45, edges.points(18, 0.06)),
    all(holes('heart', 10, 0.5, 0.034), holes('heart', 10, 0.68, 0.028, 0.5)),
    hem(0.44, edges.tail(0.2)),
  ],
});
