/** A dancer's dress: a close-fitting bodice and a stiff skirt of many frills. */
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin, stone } from '../../sewing/materials';
import { backBow, dipped, hemLace, hug, onChest, type Skirt, skirt, straps, sweetheart } from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { bands, fade, hollow, lace, openLace, scattered } from '../../sewing/swatches';
import { gem } from '../../shape/forms';
import { mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.76;
const cloth = new Swatches({ bodice: [512, 256], frill: [256, 256], lace: [256, 64], band: solid, gem: solid });

/** Each frill stands out a little lower than the one above. */
const frill = (i: number): Skirt => ({
  top: 0.918 - i * 0.012,
  bottom: 0.9 - i * 0.042,
  radius: (down) => mix(0.09, 0.258 - i * 0.012, down ** 0.85),
  folds: 16,
  turn: i * 1.9,
  depth: (down) => 0.013 * smooth(0.2, 1, down),
  picture: cloth.on('frill'),
  repeats: 16,
  columns: 96,
  rows: 5,
  lining: 0.6,
  hem: HEM,
});

export default {
  bones: skirtBones(HEM, 0.24),
  triangles: 8000,
  shapes: () => ({
    cloth: Shape.join(
      hug({ top: sweetheart(1.094), bottom: 0.885, rows: 12, picture: cloth.on('bodice') }),
      straps({ width: 0.008, picture: cloth.on('band') }),
      ...[0, 1, 2, 3].map((i) => skirt(frill(i))),
      hangFromHips(
        Shape.join(
          backBow(0.06, 1.2, { picture: cloth.on('band') }),
          gem(onChest(0, 1.082, 0.008), v(0, 0.1, 1), 0.01, { picture: cloth.on('gem') }),
        ),
        HEM,
      ),
      hug({ top: dipped(0.925, 0.014), bottom: dipped(0.91, 0.014), off: 0.0105, rows: 2, picture: cloth.on('band') }),
    ),
    lace: Shape.join(...[0, 1, 2, 3].map((i) => hemLace({ ...frill(i), columns: 64 }, cloth.on('lace'), 0.014))),
  }),
  picture: ({ deep, main, light, under, underDeep, accent }) =>
    cloth.drawLayer({
      bodice:
        fade(256, light, main, deep) + scattered(512, 230, 'spark', 40, [10, 26], '#fff') + lace(512, 4, 22, main),
      frill:
        fade(256, under, underDeep, light) +
        scattered(256, 200, 'spark', 8, [14, 30], '#fff') +
        bands(256, '#fff', [240, 16]) +
        hollow(256, 256, underDeep),
      band: satin(deep),
      gem: stone(accent),
      lace: openLace(256, 64, 6, underDeep),
    }),
} satisfies Design;
