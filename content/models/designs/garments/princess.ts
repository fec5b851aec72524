/** A long princess dress with puffed sleeves. */
import { all, cuff, edges, hem, holes } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { backBow, dipped, hug, onChest, puffs, skirt, sweetheart } from '../../sewing/pieces';
import { hangFromHips } from '../../sewing/skirtBones';
import { ball, bow } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.14;

export default garment({
  hem: [HEM, 0.27],
  trunk: () =>
    Shape.join(
      hug({ top: sweetheart(1.098), bottom: dipped(0.935) }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius: curve([0, 0.066], [0.06, 0.118], [0.2, 0.195], [0.45, 0.262], [0.75, 0.305], [1, 0.325]),
        depth: (down) => 0.02 * smooth(0.06, 0.8, down),
        columns: 96,
        rows: 22,
        lining: 0,
      }),
    ),
  sleeves: () => puffs({ from: 0.008, to: 0.078, radius: 0.058, drop: 0.01 }),
  trimmings: () =>
    Shape.join(
      hug({ top: dipped(0.957, 0.016), bottom: dipped(0.936, 0.02), off: 0.01, full: 0.004, rows: 3 }),
      hangFromHips(
        Shape.join(
          backBow(0.085, 1.6, { off: 0.07 }),
          bow(onChest(0, 1.09, 0.014), v(0, 0.2, 1), 0.026, { tails: 0.7 }),
          ...[1.055, 1.02, 0.985].map((y) => ball(onChest(0, y, 0.009), 0.0052)),
        ),
        HEM,
      ),
    ),
  cuts: [
    hem(0.2, edges.scallops(12, 0.09)),
    all(hem(0.18, edges.tail(0.36)), cuff(0.06)),
    all(holes('star', 9, 0.32, 0.05), holes('star', 9, 0.5, 0.032, 0.5)),
  ],
});
