/** A winter dress with a little cape. */
import { scaled, shares, trunkWeights } from '../../doll/weights';
import { all, edges, hem, holes } from '../../sewing/cuts';
import { garment } from '../../sewing/garment';
import { collar, hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { blouse, buttonPlaces, necklines } from '../../sewing/tops';
import { ball, bow, sheet } from '../../shape/forms';
import { bell, curve, mix, smooth, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { type Vector3, v } from '../../shape/vectors';

const HEM = 0.5;

/** The cape rises with her upper arms. It is one cloth, so her forearms must not tear it. */
function capeWeights(place: Vector3) {
  const arm = 0.85 * smooth(0.05, 0.17, Math.abs(place.x));
  return shares([[`Bip001 ${place.x >= 0 ? 'L' : 'R'} UpperArm`, arm], ...scaled(trunkWeights(place), 1 - arm)]);
}

/** Half the width and half the depth of the cape, by height. It lies on her arms, too. */
const width = curve([1.02, 0.284], [1.1, 0.214], [1.15, 0.158], [1.178, 0.112], [1.196, 0.054]);
const depth = curve([1.02, 0.152], [1.1, 0.112], [1.15, 0.078], [1.178, 0.06], [1.196, 0.05]);
const FOLDS = 12;
const cape = () =>
  sheet(
    (u, down) => {
      const angle = u * TURN;
      const y = mix(1.196, 1.02, down);
      const fold = 0.015 * down * Math.cos(FOLDS * angle);
      return v(Math.sin(angle) * (width(y) + fold), y, Math.cos(angle) * (depth(y) + fold));
    },
    { columns: 84, rows: 9 },
  ).lead(capeWeights);
/** It hangs straight down from her chest, her back and her arms, so that hair falls over it, not into it. */
const hang = ({ x, y, z }: Vector3) => v(x, y, z * Math.min(1, (0.068 + 0.024 * bell(x, 0.06)) / depth(y)) - 0.006);

export default garment({
  hem: [HEM, 0.18],
  trunk: () =>
    Shape.join(
      blouse({ neck: necklines.high }),
      skirt({
        top: 0.95,
        bottom: HEM,
        radius: (down) => mix(0.088, 0.205, down ** 0.85),
        folds: 8,
        depth: (down) => 0.012 * smooth(0.15, 1, down),
        columns: 72,
        rows: 14,
        lining: 0,
      }),
    ),
  sleeves: () => sleeves({ to: 0.28, off: 0.008, flare: 0.012, rows: 14 }),
  layers: () => [cape()],
  hang,
  trimmings: () =>
    Shape.join(
      collar({
        top: 66,
        bottom: 50,
        off: 0.016,
        flare: 0.004,
        folds: 16,
        columns: 64,
        rows: 3,
      }),
      hug({ top: 0.957, bottom: 0.937, off: 0.011, rows: 2 }),
      Shape.join(
        bow(onChest(0, 1.146, 0.026), v(0, 0.35, 1), 0.038, { tails: 1.3 }),
        ...buttonPlaces(0.965, 1.02, 2, 0.014).map((place) => ball(place, 0.0075)),
      ).lead(trunkWeights),
    ),
  cuts: [
    hem(0.54, edges.scallops(10, 0.07)),
    all(holes('star', 8, 0.62, 0.036), holes('dot', 16, 0.54, 0.012)),
    hem(0.52, edges.slant(0.16)),
  ],
});
