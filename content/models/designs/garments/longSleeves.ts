/** A flowing dress with wide, long sleeves. */
import { trunkWeights } from '../../doll/weights';
import { all, cuff, edges, hem, holes, slit } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { blouse, crossedCollar, necklines } from '../../sewing/tops';
import { bow } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.1;

export default garment({
  hem: [HEM, 0.2],
  trunk: () =>
    Shape.join(
      blouse({ neck: necklines.deep }),
      skirt({
        top: 0.95,
        bottom: HEM,
        radius: curve([0, 0.075], [0.12, 0.108], [0.4, 0.15], [0.75, 0.192], [1, 0.22]),
        folds: 11,
        depth: (down) => 0.012 * smooth(0.1, 1, down),
        columns: 88,
        rows: 22,
        lining: 0,
      }),
    ),
  sleeves: () => sleeves({ to: 0.3, off: 0.009, flare: 0.062, droop: 0.07, rows: 16 }),
  trimmings: () =>
    Shape.join(
      crossedCollar({ width: 0.02, low: 0.955 }),
      hug({ top: 0.968, bottom: 0.928, off: 0.0115, full: 0.003, rows: 4 }),
      bow(onChest(0.03, 0.95, 0.016), v(0.2, 0.1, 1), 0.038, { tails: 2.4 }).lead(trunkWeights),
    ),
  cuts: [
    all(hem(0.16, edges.scallops(9, 0.08)), cuff(0.24)),
    all(slit(0.45, 0.6, 0.14), slit(-0.45, 0.6, 0.14)),
    all(holes('blossom', 8, 0.26, 0.046), holes('blossom', 8, 0.4, 0.03, 0.5)),
  ],
});
