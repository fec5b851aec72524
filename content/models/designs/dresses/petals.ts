/** A flower's dress: petals over two layers of tulle. */
import { trunkWeights } from '../../doll/weights';
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { dipped, hug, onChest, petal, puffs, skirt, sweetheart } from '../../sewing/pieces';
import { hangFromHips, skirtBones } from '../../sewing/skirtBones';
import { bodice, flat, petalCloth, sleeve, tulle } from '../../sewing/swatches';
import { bow, flower } from '../../shape/forms';
import { curve, smooth, TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const HEM = 0.505;
const cloth = new Swatches({
  bodice: [512, 256],
  tulle: [256, 512],
  petal: [256, 256],
  sleeve: [256, 128],
  ribbon: [64, 64],
  flower: [64, 64],
  heart: [64, 64],
});

const radius = curve([0, 0.062], [0.08, 0.088], [0.25, 0.142], [0.5, 0.194], [0.75, 0.232], [1, 0.262]);

function petals(): Shape {
  const row = (
    count: number,
    shift: number,
    options: Pick<Parameters<typeof petal>[0], 'top' | 'length' | 'width' | 'lift' | 'radius'>,
  ) =>
    Array.from({ length: count }, (_, i) =>
      petal({ angle: ((i + shift) / count) * TURN, picture: cloth.on('petal'), ...options }),
    );
  return Shape.join(
    ...row(8, 0.5, {
      top: 0.95,
      length: 0.345,
      width: 0.105,
      lift: 0.006,
      radius: (down) => radius(down * 0.86) + 0.008,
    }),
    ...row(8, 0, {
      top: 0.952,
      length: 0.27,
      width: 0.088,
      lift: 0.008,
      radius: (down) => radius(down * 0.68) + 0.018,
    }),
  );
}

function trimmings(): Shape {
  const blossom = (x: number, y: number, size: number, aside = 0) =>
    flower(onChest(x, y), v(aside, 0.1, 1), size, { picture: cloth.on('flower'), heart: cloth.on('heart') });
  const ribbon = cloth.on('ribbon');
  return Shape.join(
    hug({ top: dipped(0.955, 0.01), bottom: dipped(0.934), off: 0.01, full: 0.004, rows: 3, picture: ribbon }),
    bow(v(0, 0.95, -0.066), v(0, 0.15, -1), 0.075, { tails: 1.15, picture: ribbon }),
    blossom(0, 1.092, 0.021),
    blossom(0.03, 1.099, 0.014, 0.3),
    blossom(-0.03, 1.099, 0.014, -0.3),
    blossom(0.028, 0.942, 0.024, 0.4),
    blossom(0.054, 0.946, 0.016, 0.9),
    blossom(0.006, 0.934, 0.015, 0.1),
  ).lead(trunkWeights);
}

export default {
  bones: skirtBones(HEM, 0.24),
  shapes: () => ({
    cloth: Shape.join(
      hug({ top: sweetheart(), bottom: dipped(0.935), picture: cloth.on('bodice') }),
      puffs({ picture: cloth.on('sleeve') }),
      skirt({
        top: 0.945,
        bottom: 0.56,
        radius: (down) => radius(down) * 0.98,
        folds: 12,
        depth: (down) => 0.021 * smooth(0.15, 1, down),
        picture: cloth.on('tulle'),
        repeats: 12,
        hem: HEM,
      }),
      skirt({
        top: 0.935,
        bottom: HEM,
        radius: (down) => radius(down) * 0.95,
        folds: 12,
        turn: 1,
        depth: (down) => 0.022 * smooth(0.15, 1, down),
        picture: cloth.on('tulle'),
        repeats: 12,
      }),
      hangFromHips(petals(), HEM),
      trimmings(),
    ),
  }),
  picture: (colours) =>
    cloth.draw({
      bodice: bodice(colours),
      tulle: tulle(colours),
      petal: petalCloth(colours),
      sleeve: sleeve(colours),
      ribbon: flat(colours.deep),
      flower: flat(colours.trim),
      heart: flat(colours.accent),
    }),
} satisfies Design;
