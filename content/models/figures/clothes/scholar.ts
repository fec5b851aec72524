/** A young scholar of old times: a long robe with wide sleeves and a sash with a jade. */
import { each } from '../../../art/svg';
import { bodyWeights, trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, satin } from '../../sewing/materials';
import { hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { sole, upper } from '../../sewing/shoes';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, motifs, scattered } from '../../sewing/swatches';
import { blouse, crossedCollar, necklines } from '../../sewing/tops';
import { ball, ribbon } from '../../shape/forms';
import { curve } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds a long robe from a blouse, a skirt, sleeves and a sash, and paints its swatches. The
 * height of the hem is shared by the skirt's bones and the skirt itself; if the two differed, the
 * bones would no longer fit the cloth. The remaining pieces are joined over or under the robe, and
 * `picture` draws each swatch that `shapes` has put on them.
 */
const HEM = 0.075;
const cloth = new Swatches({
  robe: [512, 512],
  top: [512, 200],
  sleeve: [256, 256],
  band: solid,
  tie: [64, 128],
  jade: solid,
  shoe: solid,
});
/**
 * The points are [way down, radius]: 0.1 at the waist, 0.118 at three tenths of the way and 0.165
 * at the hem.
 */
const radius = curve([0, 0.1], [0.3, 0.118], [1, 0.165]);

export default {
  bones: skirtBones(HEM, 0.15),
  shapes: async () => {
    const knot = onChest(0.035, 0.95, 0.018);
    // The tie starts at the knot on the chest and then hangs through fixed points. Their z grows
    // from 0.115 to 0.134 because the robe widens downwards and would otherwise swallow the tie.
    const tie = ribbon(
      [knot, v(0.046, 0.88, 0.115), v(0.05, 0.78, 0.126), v(0.052, 0.68, 0.134)],
      v(0, 0, 1),
      () => 0.009,
      { rows: 10, picture: cloth.on('tie') },
    );
    const shoe = Shape.join(
      await upper({ picture: cloth.on('shoe'), back: 0.07, front: 0.05, toes: 0.07, off: 0.007 }),
      await sole({ picture: cloth.on('jade'), heel: 0.01, thick: 0.007 }),
    );
    // The skirt begins at 0.945, above the blouse's end at 0.93. The sash runs from 0.985 to 0.93
    // with a larger `off` than the blouse, so it hides the place where they overlap.
    return {
      cloth: Shape.join(
        blouse({ neck: necklines.deep, bottom: 0.93, picture: cloth.on('top'), off: 0.009 }),
        sleeves({ to: 0.3, off: 0.0095, flare: 0.05, droop: 0.13, picture: cloth.on('sleeve') }),
        crossedCollar({ width: 0.02, low: 0.975, off: 0.009, picture: cloth.on('band') }),
        skirt({
          top: 0.945,
          bottom: HEM,
          radius,
          folds: 10,
          // Folds are 0.004 deep at the waist and 0.012 at the hem.
          depth: (down) => 0.004 + 0.008 * down,
          picture: cloth.on('robe'),
          columns: 72,
          rows: 14,
          lining: 0.15,
        }),
        hug({ top: 0.985, bottom: 0.93, off: 0.0155, full: 0.002, rows: 3, picture: cloth.on('band') }),
        Shape.join(tie, ball(v(0.0465, 0.87, 0.121), v(0.013, 0.013, 0.004), { picture: cloth.on('jade') })).lead(
          trunkWeights,
        ),
        shoe.withTwin().lead(bodyWeights),
      ),
    };
  },
  // The order is the order of painting: blossoms and sparks first, then the borders over them. On
  // the robe the deep band fills 486 to 512, the very edge, and the accent line ends at 484, which
  // leaves a thin gap of 2 between them.
  picture: ({ deep, main, light, accent }) =>
    cloth.draw(
      {
        robe:
          fade(512, '#ffffff', light, main) +
          scattered(512, 500, 'blossom', 12, [20, 44], main, '#fff') +
          each([60, 170, 300, 420], (x) => motifs.spark(x, 440, 40)) +
          bands(512, deep, [486, 26]) +
          bands(512, accent, [478, 6]),
        top: fade(200, '#ffffff', '#ffffff', light),
        sleeve: fade(256, '#ffffff', light, main) + bands(256, deep, [236, 20]) + bands(256, accent, [229, 6]),
        band: satin(deep),
        tie: fade(128, deep, main) + bands(64, accent, [116, 12]),
        jade: lacquer('#8fe0b8'),
        shoe: lacquer(deep),
      },
      1024,
    ),
} satisfies Design;
