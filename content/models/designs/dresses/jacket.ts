/** A short jacket with a zip over a frilly skirt. */
import { box, each, path } from '../../../art/svg';
import { onBust } from '../../doll/figure';
import { trunkWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { metal, soft } from '../../sewing/materials';
import { collar, hug, onChest, skirt, sleeves } from '../../sewing/pieces';
import { skirtBones } from '../../sewing/skirtBones';
import { bands, fade, flat, scattered } from '../../sewing/swatches';
import { blouse, fromFront, necklines } from '../../sewing/tops';
import { ball, partOf, tube } from '../../shape/forms';
import { degrees, mix, smooth } from '../../shape/numbers';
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

/** The jacket is open down to its hem. */
const opening = (angle: number) => mix(-4, 62, smooth(0.2, 0.8, fromFront(angle)));
/** The collar ends beside the opening. */
const lapels = (angle: number) => smooth(0.16, 0.4, fromFront(angle));
const lightning = (fill: string) => path('M112,50 l-30,50 h20 l-14,44 l42,-56 h-22 l18,-38z', { fill });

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
      [1.1, 1.065, 1.03, 0.99].map((y) => onChest(side * mix(0.024, 0.03, (1.1 - y) / 0.11), y, 0.0125));
    // Around the belt, and on the shoulders.
    const studs = [
      ...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => onChest(i * 0.016, 0.942, 0.0135)),
      ...[1, -1].flatMap((side) => [40, 54, 68].map((up) => onBust(side * 1.25, degrees(up), 0.0165))),
    ];
    return {
      cloth: Shape.join(
        blouse({ neck: necklines.round, picture: cloth.on('shirt') }),
        // Open in front: there the jacket lies under the shirt.
        hug({ top: 1.112, bottom: 0.975, off: 0.0115, lip: 0, picture: cloth.on('jacket') }),
        collar({
          top: opening,
          bottom: -4,
          off: 0.0133,
          picture: partOf(cloth.on('jacket'), () => [0.5, 0.04]),
          rows: 6,
          isLined: false,
        }),
        // A narrow collar that stands up.
        collar({
          top: (angle) => opening(angle) + 5 * lapels(angle),
          bottom: (angle) => opening(angle) - 11 * lapels(angle),
          off: 0.019,
          flare: -0.004,
          picture: cloth.on('edge'),
          rows: 3,
        }),
        sleeves({ to: 0.29, off: 0.01, picture: cloth.on('sleeve') }),
        Shape.join(
          ...[1, -1].map((side) => tube(edge(side), 0.0022, { rings: 10, sides: 4, picture: cloth.on('silver') })),
          ...studs.map((place) => ball(place, 0.0052, { columns: 6, rows: 4, picture: cloth.on('silver') })),
        ).lead(trunkWeights),
        ...[0, 1, 2].map(tier),
        hug({ top: 0.952, bottom: 0.932, off: 0.011, rows: 2, picture: cloth.on('lapel') }),
      ),
    };
  },
  picture: ({ deep, main, light, under, underDeep, accent }) =>
    cloth.draw({
      jacket:
        fade(200, '#5a4a86', '#382d5c') +
        each([0, 484], (x) => box(x, 0, 28, 200, 0, { fill: light })) +
        lightning(accent) +
        bands(512, '#6d5c9c', [184, 16]),
      shirt: flat(light),
      // Shiny like leather, with a zip at the wrist.
      sleeve:
        fade(256, '#5a4a86', '#382d5c') +
        path('M40,0 V256', { stroke: '#8474b8', 'stroke-width': 12, opacity: 0.7 }) +
        bands(128, '#dcdcf2', [206, 7]),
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
