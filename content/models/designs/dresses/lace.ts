/** A tea-party dress: a bell-shaped skirt with an apron and much lace. */
import { box, each, group } from '../../../art/svg';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { pearl, satin } from '../../sewing/materials';
import { backBow, collar, hemLace, hug, onChest, puffs, type Skirt, skirt } from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { bands, fade, flat, hollow, lace, openLace, printed } from '../../sewing/swatches';
import { blouse, fromFront, necklines } from '../../sewing/tops';
import { ball, bow, sheet } from '../../shape/forms';
import { curve, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.54;
const cloth = new Swatches({
  skirt: [512, 256],
  apron: [256, 256],
  top: [512, 160],
  frill: [128, 96],
  lace: [128, 128],
  puff: [256, 128],
  bow: solid,
  pearl: solid,
});
const bell = curve([0, 0.07], [0.08, 0.11], [0.25, 0.178], [0.5, 0.218], [0.8, 0.234], [1, 0.242]);

/** The part that is visible below the skirt. */
const frill: Skirt = {
  top: HEM + 0.035,
  bottom: HEM - 0.035,
  isTier: true,
  radius: (down) => 0.211 + 0.027 * down,
  folds: 20,
  depth: (down) => 0.009 * down,
  picture: cloth.on('frill'),
  repeats: 20,
  columns: 100,
  rows: 3,
  hem: HEM,
  lining: 0.5,
};

export default {
  bones: skirtBones(HEM, 0.23),
  triangles: 8000,
  shapes: () => {
    const apron = (off: number) => (u: number, down: number) => {
      const angle = (u - 0.5) * mix(1.1, 1.75, smooth(0, 0.5, down));
      const low = 0.95 - 0.26 * down * (1 - 0.16 * (2 * u - 1) ** 2);
      const far = bell((0.95 - low) / 0.41) + 0.014 - off + 0.004 * Math.cos(angle * 12) * down;
      return v(Math.sin(angle) * far, low, Math.cos(angle) * far * mix(1, 0.93, smooth(0, 0.3, down)));
    };
    const options = { columns: 20, rows: 10, picture: cloth.on('apron') };
    return {
      cloth: Shape.join(
        blouse({ neck: necklines.high, picture: cloth.on('top') }),
        puffs({ radius: 0.05, to: 0.09, picture: cloth.on('puff') }),
        skirt({
          top: 0.945,
          bottom: HEM,
          radius: bell,
          depth: (down) => 0.01 * smooth(0.1, 1, down),
          picture: cloth.on('skirt'),
          repeats: 4,
          columns: 84,
          rows: 11,
        }),
        skirt(frill),
        hangFromHips(
          Shape.join(
            sheet(apron(0), options),
            sheet((u, down) => apron(0.002)(1 - u, down), { ...options, rows: 4, line: 0 }),
          ),
          HEM,
        ),
        hug({ top: 0.957, bottom: 0.936, off: 0.0125, rows: 2, picture: cloth.on('pearl') }),
        hangFromHips(
          Shape.join(
            backBow(0.095, 1.4, { off: 0.072, picture: cloth.on('pearl') }),
            bow(onChest(0, 1.128, 0.016), v(0, 0.3, 1), 0.028, { tails: 0.8, picture: cloth.on('bow') }),
            ...[1.08, 1.05, 1.02, 0.99].map((y) =>
              ball(onChest(0, y, 0.009), 0.0046, { picture: cloth.on('pearl'), columns: 7, rows: 5 }),
            ),
          ),
          HEM,
        ),
      ),
      lace: Shape.join(
        hemLace(frill, cloth.on('lace'), 0.024),
        collar({
          top: 60,
          bottom: (angle) => mix(26, 38, smooth(0, 0.6, fromFront(angle))),
          off: 0.011,
          flare: 0.007,
          folds: 12,
          picture: cloth.on('lace'),
          repeats: 12,
          columns: 72,
          rows: 3,
        }),
      ),
    };
  },
  picture: ({ deep, main, light, underDeep, accent }) =>
    cloth.drawLayer({
      skirt:
        fade(256, deep, main) +
        // The picture is wide, and goes around her four times.
        group({ transform: 'scale(2 1)' }, printed(256, 190, 'cherry', 30, 64, light, accent)) +
        bands(512, '#fff', [226, 5]) +
        lace(512, 240, 22, main),
      apron:
        flat('#ffffff') +
        box(0, 0, 256, 256, 0, { fill: light, opacity: 0.25 }) +
        printed(256, 170, 'heart', 14, 46, light) +
        bands(256, main, [206, 6]) +
        lace(256, 232, 32, main),
      top:
        fade(160, main, deep) +
        bands(512, light, [0, 4]) +
        each([0, 452], (x) => box(x, 0, 60, 160, 0, { fill: '#fff' })),
      frill: flat('#ffffff') + bands(128, light, [58, 6]) + lace(128, 84, 32, main) + hollow(128, 96, underDeep),
      puff: fade(128, main, deep, main) + bands(256, '#fff', [110, 18]),
      bow: satin(accent),
      pearl: pearl('#ffffff'),
      lace: openLace(128, 128, 2, underDeep),
    }),
} satisfies Design;
