/** A dress on a tailor's stand, plain or painted, and the bottle that paints it. */
import type { ToneName } from '../../kit/theme/color';
import { ball, bow, flower, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import type { Profile } from '../../rooms/build/shapes';
import { build, type Paint, type Thing } from '../language/things';
import { bold, turned } from './forms';

/** From the neck down to the hem. */
const BODICE: Profile = [
  [0.07, 1.2],
  [0.125, 1.14],
  [0.13, 1.02],
  [0.085, 0.9],
];
const SKIRT: Profile = [
  [0.085, 0.92],
  [0.17, 0.82],
  [0.27, 0.62],
  [0.36, 0.4],
  [0.37, 0.36],
];
const UNDERSKIRT: Profile = [
  [0.25, 0.6],
  [0.35, 0.36],
  [0.385, 0.29],
];

/** The skirt falls in folds. */
const folded = (profile: Profile, folds: number, depth: number) =>
  turned(profile, 72, 16).move((place) => {
    const share = Math.min(1, Math.max(0, (0.92 - place.y) / 0.5));
    const size = 1 + depth * share * Math.cos(Math.atan2(place.x, place.z) * folds);
    return v(place.x * size, place.y, place.z * size);
  });

const stand = (ramps: Paint) => [
  bold(2, ramps.paint('wood', ball(v(0, 1.25, 0), v(0.035, 0.045, 0.035)))),
  bold(2, ramps.paint('gold', tube([v(0, 0.05, 0), v(0, 0.6, 0), v(0, 1.22, 0)], 0.018, { sides: 10 }))),
  ...[0, 1, 2].map((leg) => {
    const angle = ((leg + 0.25) / 3) * TURN;
    const foot = v(Math.sin(angle) * 0.24, 0.02, Math.cos(angle) * 0.24);
    return bold(
      2,
      ramps.paint('gold', tube([v(0, 0.16, 0), foot.clone().multiplyScalar(0.5).setY(0.13), foot], 0.018)),
    );
  }),
];

const blossoms = [
  [0.1, 0.76, 0.05],
  [0.9, 0.62, 0.065],
  [-0.7, 0.58, 0.06],
  [0.25, 0.5, 0.07],
  [-0.25, 0.42, 0.055],
  [1.5, 0.46, 0.06],
  [-1.4, 0.48, 0.065],
  [0.75, 0.42, 0.05],
] as const;

export const dressForm = (tone: ToneName, isPainted: boolean): Thing =>
  build(tone, { height: 1.3, middle: 0.65 }, (ramps) => {
    const cloth = isPainted ? 'body' : 'white';
    const sleeves = [1, -1].map((side) => ball(v(side * 0.135, 1.12, 0), v(0.06, 0.055, 0.06)));
    return [
      ...stand(ramps),
      bold(2, ramps.paint(cloth, turned(BODICE, 36, 14))),
      bold(2, ramps.paint(cloth, folded(SKIRT, 9, 0.07))),
      bold(2, ramps.paint(isPainted ? 'white' : 'lilac', folded(UNDERSKIRT, 12, 0.06))),
      ...sleeves.map((sleeve) => bold(2, ramps.paint(cloth, sleeve))),
      bold(2, ramps.paint(isPainted ? 'gold' : 'lilac', bow(v(0, 0.92, 0.1), v(0, 0.1, 1), 0.09, { tails: 1.3 }))),
      ...(isPainted
        ? blossoms.map(([angle, height, size], i) => {
            const reach = 0.085 + (0.92 - height) * 0.56;
            const out = v(Math.sin(angle), 0.25, Math.cos(angle));
            const place = v(Math.sin(angle) * reach, height, Math.cos(angle) * reach);
            return ramps.paint((['gold', 'rose', 'sky'] as const)[i % 3]!, flower(place, out, size));
          })
        : []),
    ];
  });

/** It is held at its neck, and its mist leaves at the top. */
export const sprayBottle = (tone: ToneName): Thing =>
  build(tone, { height: 0.3, middle: 0.05, tip: 0.16 }, (ramps) => [
    bold(
      2,
      ramps.paint(
        'body',
        turned(
          [
            [0.02, 0.06],
            [0.05, 0.02],
            [0.062, -0.06],
            [0.05, -0.12],
            [0, -0.125],
          ],
          20,
          14,
        ),
      ),
    ),
    bold(2, ramps.paint('gold', tube([v(0, 0.05, 0), v(0, 0.12, 0)], 0.022, { rings: 2, sides: 10 }))),
    bold(2, ramps.paint('white', tube([v(0, 0.13, -0.03), v(0, 0.135, 0.06)], 0.017, { rings: 2, sides: 10 }))),
    ramps.paint('white', flower(v(0, -0.05, 0.06), v(0, 0, 1), 0.03)),
  ]);
