/** An evening dress like the night sky, with a veil around the arms. */
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal } from '../../sewing/materials';
import { collar, dipped, hug, onChest, skirt, sleeves, sweetheart } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, scattered } from '../../sewing/swatches';
import { fromFront } from '../../sewing/tops';
import { ball, strip } from '../../shape/forms';
import { curve, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';

const HEM = 0.02;
const cloth = new Swatches({ sky: [1024, 768], veil: [256, 256], gold: solid });
const radius = curve([0, 0.07], [0.1, 0.1], [0.3, 0.14], [0.6, 0.2], [1, 0.29]);

export default {
  bones: skirtBones(HEM, 0.27),
  triangles: 7000,
  shapes: () => ({
    satin: Shape.join(
      hug({ top: sweetheart(1.1), bottom: 0.935, picture: strip(cloth.on('sky'), 0, 0.2) }),
      skirt({
        top: 0.945,
        bottom: (angle) => HEM + 0.12 * smooth(0.9, 0, fromFront(angle)),
        radius,
        folds: 11,
        depth: (down) => 0.024 * smooth(0.1, 1, down),
        picture: strip(cloth.on('sky'), 0.2, 1),
        columns: 84,
        rows: 18,
        hem: HEM,
      }),
      skirt({
        // The petticoat starts at the knees: there is no room for it at the hips.
        top: 0.45,
        isTier: true,
        bottom: HEM,
        radius: (down) => radius(mix(0.5, 1, down)) * 0.9,
        folds: 11,
        depth: (down) => 0.02 * smooth(0.1, 1, down),
        picture: cloth.on('veil'),
        repeats: 11,
        columns: 66,
        rows: 8,
        lining: 0,
      }),
      hug({
        top: dipped(0.957, 0.016),
        bottom: dipped(0.938, 0.02),
        off: 0.01,
        full: 0.003,
        rows: 2,
        picture: cloth.on('gold'),
      }),
      Shape.join(
        ...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
          ball(onChest(i * 0.012, 0.944 - 0.02 * Math.max(0, 1 - Math.abs(i) / 3), 0.015), i ? 0.0038 : 0.0064, {
            picture: cloth.on('gold'),
            columns: 7,
            rows: 5,
          }),
        ),
      ).lead(trunkWeights),
    ),
    sheer: Shape.join(
      collar({
        top: (angle) => mix(20, 30, smooth(0.4, 1.2, fromFront(angle))),
        bottom: 2,
        off: 0.014,
        flare: 0.02,
        folds: 9,
        picture: cloth.on('veil'),
        repeats: 6,
        columns: 60,
      }),
      sleeves({ from: 0.05, to: 0.25, off: 0.012, flare: 0.04, droop: 0.07, picture: cloth.on('veil') }),
    ),
  }),
  picture: ({ deep, main, light, under, underDeep, accent }) =>
    cloth.drawLayer(
      {
        sky:
          fade(768, deep, deep, main, light) +
          scattered(1024, 760, 'spark', 170, [6, 26], '#fff', accent, '#fff') +
          scattered(1024, 760, 'star', 26, [12, 24], accent),
        veil:
          fade(256, `${under}/.75`, `${underDeep}/.55`) +
          scattered(256, 250, 'spark', 16, [10, 26], '#fff') +
          bands(256, '#fff', [246, 10]),
        gold: metal(accent),
      },
      1024,
    ),
} satisfies Design;
