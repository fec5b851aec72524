/** An old-style dress: a skirt from the chest to the floor, and a jacket with wide sleeves. */
import { box, each, filled, group } from '../../../art/svg';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin } from '../../sewing/materials';
import { collar, hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, printed, scattered } from '../../sewing/swatches';
import { blouse, necklines } from '../../sewing/tops';
import { bow, ribbon } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.02;
const cloth = new Swatches({
  skirt: [512, 512],
  jacket: [512, 200],
  sleeve: [256, 256],
  lining: solid,
  band: solid,
  tie: [64, 128],
});
const radius = curve([0, 0.085], [0.2, 0.105], [0.5, 0.145], [1, 0.215]);

export default {
  bones: skirtBones(HEM, 0.2),
  triangles: 7500,
  shapes: () => {
    const knot = onChest(0, 1.07, 0.02);
    const ends = [0.012, -0.012].map((x, i) =>
      ribbon(
        [knot, v(x * 1.5, 0.98, knot.z + 0.006), v(x * 2.2, 0.86, 0.108), v(x * 2.6, 0.72 - i * 0.06, 0.128)],
        v(0, 0, 1),
        (out) => 0.011 + 0.005 * out,
        { rows: 10, picture: cloth.on('tie') },
      ),
    );
    return {
      satin: Shape.join(
        blouse({ neck: necklines.deep, bottom: 1.04, picture: cloth.on('jacket') }),
        sleeves({
          to: 0.29,
          off: 0.008,
          flare: 0.05,
          droop: 0.07,
          picture: cloth.on('sleeve'),
          lining: cloth.on('lining'),
        }),
        // It covers the edge of the blouse all the way.
        collar({
          top: (angle) => necklines.deep(angle) + 2,
          bottom: (angle) => necklines.deep(angle) - 9,
          off: 0.0115,
          picture: cloth.on('band'),
          columns: 48,
          rows: 2,
          isLined: false,
        }),
        skirt({
          top: 1.085,
          bottom: HEM,
          radius,
          folds: 16,
          // The folds begin below the band.
          depth: (down) => 0.006 * smooth(0, 0.06, down) + 0.016 * smooth(0.1, 1, down),
          picture: cloth.on('skirt'),
          repeats: 2,
          columns: 96,
          rows: 16,
          lining: 0.12,
        }),
        hug({ top: 1.092, bottom: 1.064, off: 0.0135, full: 0.002, rows: 2, picture: cloth.on('band') }),
        Shape.join(bow(knot, v(0, 0.1, 1), 0.03, { tails: 0, picture: cloth.on('tie') }), ...ends).lead(trunkWeights),
      ),
    };
  },
  picture: ({ deep, main, light, under, underDeep, accent, trim }) =>
    cloth.draw(
      {
        skirt:
          fade(512, main, light, under) +
          // A skirt of this length stretches its flowers to twice their height.
          group(
            { transform: 'scale(1 0.5)' },
            printed(512, 600, 'blossom', 30, 84, '#fff', trim) +
              scattered(512, 1000, 'blossom', 40, [24, 54], deep, '#fff', main),
          ) +
          bands(512, accent, [494, 5]),
        jacket: fade(200, under, underDeep) + printed(512, 200, 'blossom', 16, 58, light),
        // Flowers would be stretched like flames where the sleeve gets wide.
        sleeve: fade(256, under, underDeep, light) + bands(256, main, [240, 16]) + bands(256, accent, [232, 5]),
        lining: satin(light),
        band: satin(deep),
        // Its golden edge keeps it visible on a skirt of its own colour.
        tie:
          filled(64, 128, deep) +
          bands(64, accent, [118, 10]) +
          each([0, 54], (x) => box(x, 0, 10, 128, 0, { fill: accent })),
      },
      1024,
    ),
} satisfies Design;
