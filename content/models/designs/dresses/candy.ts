/** A balloon skirt in stripes, like a sweet in its paper. */
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, satin } from '../../sewing/materials';
import { backBow, collar, hug, onChest, puffs, skirt } from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { bands, fade, hollow, lace, openLace, printed, stripes } from '../../sewing/swatches';
import { ball, bow } from '../../shape/forms';
import { curve, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.6;
const cloth = new Swatches({
  skirt: [256, 256],
  top: [512, 200],
  frill: [128, 128],
  lace: [128, 128],
  puff: [256, 128],
  bow: solid,
  drop: solid,
});
const balloon = curve([0, 0.07], [0.1, 0.13], [0.3, 0.198], [0.55, 0.226], [0.8, 0.208], [1, 0.15]);

export default {
  bones: skirtBones(HEM, 0.21),
  triangles: 7000,
  shapes: () => ({
    cloth: Shape.join(
      hug({ top: 1.098, bottom: 0.935, picture: cloth.on('top') }),
      puffs({ radius: 0.056, from: 0.02, to: 0.094, picture: cloth.on('puff') }),
      skirt({
        top: 0.945,
        bottom: HEM,
        radius: balloon,
        folds: 14,
        depth: (down) => 0.008 * Math.sin(Math.PI * down) + 0.006 * smooth(0.7, 1, down),
        picture: cloth.on('skirt'),
        repeats: 14,
        columns: 98,
        rows: 14,
        lining: 0.1,
      }),
      skirt({
        top: HEM + 0.02,
        bottom: HEM - 0.045,
        isTier: true,
        radius: (down) => 0.146 + 0.05 * down,
        folds: 18,
        depth: (down) => 0.01 * down,
        picture: cloth.on('frill'),
        repeats: 18,
        columns: 90,
        rows: 3,
        lining: 0.8,
        hem: HEM,
      }),
      hangFromHips(
        Shape.join(
          bow(onChest(0, 0.948, 0.018), v(0, 0.1, 1), 0.062, { tails: 0.9, picture: cloth.on('bow') }),
          backBow(0.085, 1.2, { picture: cloth.on('bow') }),
          ...[1.065, 1.035, 1.005].map((y) => ball(onChest(0, y, 0.01), 0.0058, { picture: cloth.on('drop') })),
        ),
        HEM,
      ),
    ),
    lace: collar({
      top: 12,
      bottom: -8,
      off: 0.013,
      flare: 0.026,
      folds: 16,
      picture: cloth.on('lace'),
      repeats: 16,
      columns: 96,
      rows: 3,
    }),
  }),
  picture: ({ deep, main, light, under, underDeep, accent }) =>
    cloth.drawLayer({
      skirt: fade(256, main, light) + stripes(256, 256, 2, 64, '#ffffff') + stripes(256, 256, 2, 9, deep),
      top: fade(200, light, main) + printed(512, 200, 'dot', 13, 36, '#fff'),
      frill:
        fade(128, '#fff', under) +
        bands(128, accent, [104, 9]) +
        lace(128, 124, 32, main) +
        hollow(128, 128, underDeep),
      puff: fade(128, main, light, main) + stripes(256, 128, 8, 16, '#ffffff'),
      bow: satin(deep),
      drop: lacquer(accent),
      lace: openLace(128, 128, 2, underDeep),
    }),
} satisfies Design;
