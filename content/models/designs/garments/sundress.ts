/** A summer dress with thin straps. */
import { trunkWeights } from '../../doll/weights';
import { all, edges, hem, holes } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { hug, onChest, skirt, straps, sweetheart } from '../../sewing/pieces';
import { bow } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.52;

export default garment({
  hem: [HEM, 0.21],
  trunk: () =>
    Shape.join(
      hug({ top: sweetheart(1.094), bottom: 0.935 }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius: curve([0, 0.07], [0.1, 0.1], [0.3, 0.134], [0.6, 0.17], [1, 0.21]),
        folds: 10,
        depth: (down) => 0.012 * smooth(0.1, 1, down),
        columns: 80,
        rows: 16,
        lining: 0,
      }),
    ),
  trimmings: () =>
    Shape.join(
      straps({ width: 0.015 }),
      hug({ top: 0.956, bottom: 0.936, off: 0.0105, rows: 2 }),
      Shape.join(
        bow(onChest(0, 0.947, 0.016), v(0, 0.1, 1), 0.036),
        ...[-0.05, 0.05].map((x) => bow(onChest(x, 1.108, 0.012), v(x, 0.3, 1), 0.022, { tails: 0.8 })),
      ).lead(trunkWeights),
    ),
  cuts: [
    hem(0.56, edges.scallops(14, 0.05)),
    holes('heart', 9, 0.62, 0.036),
    all(hem(0.54, edges.tail(0.16)), holes('dot', 22, 0.76, 0.011)),
  ],
});
