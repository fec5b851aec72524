/** A sailor suit with a pleated skirt. */
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin } from '../../sewing/materials';
import { collar, hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, flat, stripes } from '../../sewing/swatches';
import { blouse, fromFront, necklines } from '../../sewing/tops';
import { bow } from '../../shape/forms';
import { mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.64;
const cloth = new Swatches({
  blouse: [512, 200],
  skirt: [512, 256],
  collar: [512, 128],
  sleeve: [128, 128],
  bow: solid,
});

/** A square flap behind, two ends that meet under the bow in front. */
const flap = (angle: number) => {
  const away = fromFront(angle);
  return away > 1.9 ? mix(24, -6, smooth(1.9, 2.2, away)) : mix(9, 26, smooth(0, 0.7, away));
};

export default {
  bones: skirtBones(HEM, 0.17),
  triangles: 6500,
  shapes: () => ({
    cloth: Shape.join(
      blouse({ neck: necklines.deep, picture: cloth.on('blouse') }),
      sleeves({ to: 0.1, off: 0.009, flare: 0.012, picture: cloth.on('sleeve') }),
      collar({ top: necklines.deep, bottom: flap, off: 0.011, picture: cloth.on('collar'), rows: 6 }),
      bow(onChest(0, 1.103, 0.018), v(0, 0.2, 1), 0.036, { tails: 1.2, picture: cloth.on('bow') }).lead(trunkWeights),
      skirt({
        top: 0.95,
        bottom: HEM,
        radius: (down) => mix(0.088, 0.172, down ** 0.75),
        folds: 18,
        depth: (down) => 0.009 * smooth(0.05, 0.7, down),
        picture: cloth.on('skirt'),
        repeats: 3,
        columns: 108,
        rows: 7,
      }),
      hug({ top: 0.957, bottom: 0.938, off: 0.01, rows: 2, picture: cloth.on('bow') }),
    ),
  }),
  picture: ({ deep, main, light, accent }) =>
    cloth.draw({
      blouse: fade(200, '#ffffff', '#fdf6ff') + bands(512, main, [186, 6]),
      skirt: fade(256, deep, main) + stripes(512, 256, 12, 4, light) + bands(512, '#fff', [204, 8], [222, 8]),
      collar: flat(deep) + bands(512, '#fff', [88, 7], [104, 7]),
      sleeve: fade(128, '#ffffff', '#fdf6ff') + bands(128, deep, [92, 36]) + bands(128, '#fff', [102, 6]),
      bow: satin(accent),
    }),
} satisfies Design;
