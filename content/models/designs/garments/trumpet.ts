/** A narrow evening dress that opens like a flower. */
import { trunkWeights } from '../../doll/weights';
import { all, edges, hem, holes, slit } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { hug, onChest, skirt, sweetheart } from '../../sewing/pieces';
import { ball, flower } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.05;

export default garment({
  hem: [HEM, 0.12],
  trunk: () =>
    Shape.join(
      hug({ top: sweetheart(1.093), bottom: 0.935 }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius: curve([0, 0.075], [0.1, 0.1], [0.25, 0.11], [0.52, 0.106], [0.64, 0.122], [0.8, 0.21], [1, 0.33]),
        depth: (down) => 0.034 * smooth(0.56, 0.95, down),
        columns: 96,
        rows: 26,
        lining: 0,
        flat: 1,
      }),
    ),
  trimmings: () =>
    Shape.join(
      hug({ top: sweetheart(1.104), bottom: sweetheart(1.078), off: 0.0115, full: 0.004, rows: 3 }),
      Shape.join(
        flower(onChest(0.048, 0.93, 0.016), v(0.5, 0.1, 1), 0.03),
        flower(onChest(0.066, 0.965, 0.014), v(0.8, 0.1, 1), 0.018),
        ...[-0.03, 0, 0.03].map((x) => ball(onChest(x, 1.088, 0.018), 0.0058)),
      ).lead(trunkWeights),
    ),
  cuts: [
    hem(0.1, edges.scallops(10, 0.1)),
    slit(0.5, 0.5, 0.24),
    all(holes('diamond', 10, 0.24, 0.05), hem(0.08, edges.points(10, 0.05))),
  ],
});
