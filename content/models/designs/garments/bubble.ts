/** A dress with a skirt like a paper lantern, and sleeves to match. */
import { all, cuff, hem, holes } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { backBow, hug, onChest, puffs, skirt } from '../../sewing/pieces';
import { hangFromHips } from '../../sewing/skirtBones';
import { blouse, necklines } from '../../sewing/tops';
import { bow } from '../../shape/forms';
import { curve } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.58;

export default garment({
  hem: [HEM, 0.17],
  trunk: () =>
    Shape.join(
      blouse({ neck: necklines.boat }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius: curve([0, 0.07], [0.1, 0.14], [0.35, 0.21], [0.62, 0.222], [0.85, 0.195], [1, 0.155]),
        depth: (down) => 0.011 * Math.sin(Math.PI * down),
        columns: 84,
        rows: 16,
        lining: 0,
      }),
    ),
  sleeves: () => puffs({ from: 0.01, to: 0.1, radius: 0.062, pleats: 9 }),
  trimmings: () =>
    Shape.join(
      hug({ top: 0.958, bottom: 0.934, off: 0.011, full: 0.004, rows: 3 }),
      hangFromHips(
        Shape.join(bow(onChest(0, 1.1, 0.016), v(0, 0.2, 1), 0.05, { tails: 0.9 }), backBow(0.06, 1, { off: 0.07 })),
        HEM,
      ),
    ),
  cuts: [
    all(holes('dot', 12, 0.7, 0.03), holes('dot', 12, 0.78, 0.02, 0.5)),
    all(hem(0.66), cuff(0.075)),
    holes('heart', 7, 0.73, 0.052),
  ],
});
