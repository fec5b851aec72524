/** A ball gown with a second skirt of petals. */
import { all, edges, hem, holes } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { backBow, dipped, hug, onChest, puffs, skirt, sweetheart } from '../../sewing/pieces';
import { hangFromHips } from '../../sewing/skirtBones';
import { flower } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.04;
const radius = curve([0, 0.064], [0.06, 0.11], [0.16, 0.17], [0.32, 0.222], [0.55, 0.268], [0.8, 0.3], [1, 0.318]);
const PETALS = 7;

export default garment({
  hem: [HEM, 0.3],
  trunk: () =>
    Shape.join(
      hug({ top: sweetheart(1.097), bottom: dipped(0.935, 0.02) }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius,
        folds: 14,
        depth: (down) => 0.016 * smooth(0.06, 1, down),
        columns: 98,
        rows: 22,
        lining: 0,
      }),
    ),
  sleeves: () => puffs({ from: 0.03, to: 0.09, radius: 0.05 }),
  layers: () => [
    skirt({
      top: 0.948,
      bottom: (angle) => 0.63 - 0.13 * Math.abs(Math.cos((PETALS * angle) / 2)),
      radius: (down) => radius(down * 0.48) + 0.018 + 0.012 * down,
      folds: PETALS,
      depth: (down) => 0.012 * down,
      columns: 98,
      lining: 0,
      hem: HEM,
    }),
  ],
  trimmings: () =>
    Shape.join(
      hug({ top: dipped(0.958, 0.016), bottom: dipped(0.934, 0.02), off: 0.014, full: 0.004, rows: 3 }),
      hangFromHips(
        Shape.join(
          backBow(0.1, 1.9, { off: 0.078 }),
          flower(onChest(0, 1.086, 0.013), v(0, 0.2, 1), 0.02),
          ...[-0.032, 0.032].map((x) => flower(onChest(x, 1.094, 0.011), v(x * 5, 0.2, 1), 0.0125)),
        ),
        HEM,
      ),
    ),
  cuts: [
    hem(0.1, edges.scallops(14, 0.1)),
    all(holes('star', 10, 0.2, 0.05), holes('star', 10, 0.36, 0.036, 0.5)),
    hem(0.06, edges.tail(0.44)),
  ],
});
