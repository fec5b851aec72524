/** A short dress with a round collar and a pleated skirt. */
import { trunkWeights } from '../../doll/weights';
import { all, edges, hem, holes, slit } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { collar, hug, skirt, sleeves } from '../../sewing/pieces';
import { blouse, buttonPlaces, fromFront, necklines } from '../../sewing/tops';
import { ball } from '../../shape/forms';
import { mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';

const HEM = 0.56;

export default garment({
  hem: [HEM, 0.18],
  trunk: () =>
    Shape.join(
      blouse({ neck: necklines.round }),
      skirt({
        top: 0.95,
        bottom: HEM,
        radius: (down) => mix(0.088, 0.2, down ** 0.75),
        folds: 20,
        depth: (down) => 0.014 * smooth(0.02, 0.5, down),
        columns: 120,
        rows: 12,
        lining: 0,
      }),
    ),
  sleeves: () => sleeves({ to: 0.095, off: 0.009, flare: 0.012 }),
  trimmings: () =>
    Shape.join(
      collar({
        top: necklines.round,
        bottom: (angle) => mix(27, 40, smooth(0, 0.5, fromFront(angle))),
        off: 0.0115,
        flare: 0.002,
        rows: 4,
      }),
      hug({ top: 0.957, bottom: 0.938, off: 0.01, rows: 2 }),
      Shape.join(...buttonPlaces(0.975, 1.075, 3).map((place) => ball(place, 0.0062))).lead(trunkWeights),
    ),
  cuts: [
    hem(0.58, edges.points(16, 0.06)),
    all(slit(0.55, 0.8, 0.16), slit(-0.55, 0.8, 0.16), slit(Math.PI, 0.8, 0.16)),
    all(holes('blossom', 8, 0.66, 0.036), holes('dot', 16, 0.74, 0.01)),
  ],
});
