/** A short jacket with a zip over a frilly skirt. */

import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal, soft } from '../../sewing/materials';
import { collar, hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, flat, motifs, scattered } from '../../sewing/swatches';
import { blouse, fromFront, necklines } from '../../sewing/tops';
import { ball, tube } from '../../shape/forms';
import { mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';

const HEM = 0.64;
const cloth = new Swatches({
  jacket: [512, 200],
  shirt: [512, 200],
  sleeve: [128, 256],
  frill: [256, 256],
  silver: solid,
  lapel: solid,
  edge: solid,
});

const tier = (i: number) =>
  skirt({
    top: 0.93 - i * 0.075,
    bottom: 0.8 - i * 0.08,
    isTier: i > 0,
    // Each tier ends outside the next one, and their folds fit into each other.
    radius: (down) => mix(0.09 + i * 0.028, 0.174 + i * 0.026, down ** 0.8),
    folds: 16,
    depth: (down) => 0.012 * smooth(0.1, 1, down),
    picture: cloth.on('frill'),
    repeats: 16,
    columns: 96,
    rows: 4,
    lining: 0.4,
    hem: HEM,
  });

export default {
  bones: skirtBones(HEM, 0.19),
  triangles: 7000,
  shapes: () => {
    const edge = (side: number) =>
      [1.13, 1.09, 1.04, 0.99].map((y) => onChest(side * mix(0.018, 0.03, (1.13 - y) / 0.14), y, 0.0125));
    return {
      cloth: Shape.join(
        blouse({ neck: necklines.round, picture: cloth.on('shirt') }),
        // Open in front: there the jacket lies under the shirt.
        hug({ top: () => 1.112, bottom: () => 0.975, off: 0.0115, lip: 0, picture: cloth.on('jacket') }),
        collar({
          top: necklines.deep,
          bottom: () => -4,
          off: 0.0133,
          picture: cloth.on('lapel'),
          rows: 6,
          isLined: false,
        }),
        collar({
          top: necklines.deep,
          bottom: (angle) => mix(4, 38, smooth(0.1, 1, fromFront(angle))),
          off: 0.0175,
          flare: 0.004,
          picture: cloth.on('edge'),
          rows: 3,
        }),
        sleeves({ to: 0.29, off: 0.01, picture: cloth.on('sleeve') }),
        Shape.join(
          ...[1, -1].map((side) => tube(edge(side), 0.0022, { rings: 10, sides: 4, picture: cloth.on('silver') })),
          ball(onChest(0.052, 1.09, 0.014), 0.006, { picture: cloth.on('silver') }),
        ).lead(trunkWeights),
        ...[0, 1, 2].map(tier),
        hug({ top: () => 0.952, bottom: () => 0.932, off: 0.011, rows: 2, picture: cloth.on('lapel') }),
      ),
    };
  },
  picture: ({ deep, main, under, underDeep, accent }) =>
    cloth.draw({
      jacket:
        fade(200, '#5a4a86', '#43386e') +
        [0, 484].map((x) => `<rect x="${x}" width="28" height="200" fill="#fff"/>`).join('') +
        motifs.star(108, 96, 44, accent) +
        bands(512, '#6d5c9c', [184, 16]),
      shirt: flat('#ffffff'),
      sleeve:
        fade(256, '#5a4a86', '#43386e') + bands(128, accent, [200, 6], [214, 6]) + bands(128, '#6d5c9c', [236, 20]),
      frill:
        fade(256, main, deep) +
        scattered(256, 220, 'spark', 8, [14, 28], '#fff') +
        bands(256, under, [232, 10]) +
        bands(256, underDeep, [242, 14]),
      silver: metal('#e4e4f4', '#9c9cd8'),
      lapel: soft('#5a4a86'),
      edge: soft('#7a68ac'),
    }),
} satisfies Design;
