/** A flower's dress: petals over two layers of tulle. */
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin, soft } from '../../sewing/materials';
import {
  backBow,
  dipped,
  hemLace,
  hug,
  onChest,
  type Petal,
  petal,
  puffs,
  type Skirt,
  skirt,
  sweetheart,
} from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { bodice, openLace, petalCloth, sleeve, tulle } from '../../sewing/swatches';
import { flower } from '../../shape/forms';
import { curve, smooth, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.505;
const cloth = new Swatches({
  bodice: [512, 256],
  tulle: [256, 512],
  petal: [256, 256],
  lace: [256, 128],
  sleeve: [256, 128],
  ribbon: solid,
  flower: solid,
  heart: solid,
});

const radius = curve([0, 0.062], [0.08, 0.088], [0.25, 0.142], [0.5, 0.194], [0.75, 0.232], [1, 0.262]);

const tulleTier = { folds: 12, picture: cloth.on('tulle'), repeats: 12, hem: HEM };
const tiers: readonly Skirt[] = [
  {
    ...tulleTier,
    top: 0.945,
    bottom: 0.576,
    radius: (down) => radius(down) * 0.98,
    depth: (down) => 0.021 * smooth(0.15, 1, down),
  },
  {
    ...tulleTier,
    top: 0.935,
    bottom: HEM + 0.016,
    radius: (down) => radius(down) * 0.95,
    turn: 1,
    depth: (down) => 0.022 * smooth(0.15, 1, down),
  },
];

function petals(): Shape {
  const COUNT = 8;
  const row = (shift: number, options: Omit<Petal, 'angle' | 'picture'>) =>
    Array.from({ length: COUNT }, (_, i) =>
      petal({ angle: ((i + shift) / COUNT) * TURN, picture: cloth.on('petal'), ...options }),
    );
  return Shape.join(
    ...row(0.5, {
      top: 0.95,
      length: 0.345,
      width: 0.105,
      lift: 0.006,
      radius: (down) => radius(down * 0.86) + 0.008,
    }),
    ...row(0, {
      top: 0.952,
      length: 0.27,
      width: 0.088,
      lift: 0.008,
      radius: (down) => radius(down * 0.68) + 0.018,
    }),
  );
}

function trimmings(): Shape {
  const blossom = (x: number, y: number, size: number, aside = 0, off = 0.009) =>
    flower(onChest(x, y, off), v(aside, 0.1, 1), size, { picture: cloth.on('flower'), heart: cloth.on('heart') });
  const ribbon = cloth.on('ribbon');
  return hangFromHips(
    Shape.join(
      hug({ top: dipped(0.955, 0.01), bottom: dipped(0.934), off: 0.01, full: 0.004, rows: 3, picture: ribbon }),
      backBow(0.075, 1.15, { picture: ribbon }),
      blossom(0, 1.092, 0.021),
      blossom(0.03, 1.099, 0.014, 0.3),
      blossom(-0.03, 1.099, 0.014, -0.3),
      // The next flowers are on the belt, in front of the petals of the skirt.
      blossom(0.026, 0.942, 0.024, 0.35, 0.021),
      blossom(0.052, 0.946, 0.016, 0.9, 0.021),
      blossom(0.002, 0.936, 0.015, 0, 0.021),
    ),
    HEM,
  );
}

export default {
  bones: skirtBones(HEM, 0.24),
  shapes: () => ({
    cloth: Shape.join(
      hug({ top: sweetheart(), bottom: dipped(0.935), picture: cloth.on('bodice') }),
      puffs({ picture: cloth.on('sleeve') }),
      ...tiers.map(skirt),
      hangFromHips(petals(), HEM),
      trimmings(),
    ),
    lace: Shape.join(...tiers.map((tier) => hemLace(tier, cloth.on('lace')))),
  }),
  picture: (colors) =>
    cloth.drawLayer({
      bodice: bodice(colors),
      tulle: tulle(colors),
      petal: petalCloth(colors),
      sleeve: sleeve(colors),
      ribbon: satin(colors.deep),
      flower: soft(colors.trim),
      heart: soft(colors.accent),
      lace: openLace(256, 128, 4, colors.underDeep),
    }),
} satisfies Design;
