/** A dress on a tailor's stand, stained or painted, and the bottle for painting it. */
import type { ToneName } from '../../kit/theme/color';
import { ball, bow, flower, tube } from '../../models/shape/forms';
import { clamp, degrees, TURN } from '../../models/shape/numbers';
import type { Shape } from '../../models/shape/Shape';
import { times, type Vector3, v } from '../../models/shape/vectors';
import type { Profile } from '../../rooms/build/shapes';
import { stone } from '../../rooms/props/stones';
import { build, type Paint, type Thing } from '../language/things';
import { moved, turned, turnedAbout } from './forms';

const UP = v(0, 1, 0);

/** From the neck down to the hem. */
const BODICE: Profile = [
  [0.07, 1.2],
  [0.125, 1.14],
  [0.13, 1.02],
  [0.085, 0.9],
];
/**
 * Each point is a radius and a height. The skirt begins at 0.92 with the radius that the bodice
 * has at its end, 0.9, so the two overlap at the waist and leave no gap.
 */
const SKIRT: Profile = [
  [0.085, 0.92],
  [0.17, 0.82],
  [0.27, 0.62],
  [0.36, 0.4],
  [0.37, 0.36],
];
/**
 * It starts inside the skirt, with radius 0.25 at height 0.6, and shows below the skirt's hem,
 * from 0.36 down to 0.29.
 */
const UNDERSKIRT: Profile = [
  [0.25, 0.6],
  [0.35, 0.36],
  [0.385, 0.29],
];

/** The skirt falls in folds. */
const folded = (profile: Profile, folds: number, depth: number) =>
  turned(profile, 72, 16).move((place) => {
    // The folds fade in from nothing at the waist to full depth at height 0.42. At 0.62 the share
    // is 0.3 / 0.5 = 0.6, so a depth of 0.07 changes the radius by at most 4.2 percent.
    const share = clamp((0.92 - place.y) / 0.5);
    // The angle is measured from +z, so a fold stands out at the front. A whole number of folds
    // keeps the waves even at the back, where the angle jumps from half a turn to minus half a
    // turn.
    const size = 1 + depth * share * Math.cos(Math.atan2(place.x, place.z) * folds);
    return v(place.x * size, place.y, place.z * size);
  });

const stand = (ramps: Paint) => [
  ramps.paint('wood', ball(v(0, 1.25, 0), v(0.035, 0.045, 0.035))).bold(2),
  ramps.paint('gold', tube([v(0, 0.05, 0), v(0, 1.22, 0)], 0.018, { sides: 10 })).bold(2),
  ...[0, 1, 2].map((leg) => {
    // The quarter step puts the three feet at 30, 150 and 270 degrees, measured from the front.
    const angle = ((leg + 0.25) / 3) * TURN;
    const foot = v(Math.sin(angle) * 0.24, 0.02, Math.cos(angle) * 0.24);
    // The middle point is halfway out but at height 0.13, above the straight line between the
    // ends, so the leg arches.
    return ramps.paint('gold', tube([v(0, 0.16, 0), times(foot, 0.5).setY(0.13), foot], 0.018)).bold(2);
  }),
];

/** Where something is on the skirt: its angle seen from above, in degrees, and its height. Then comes its size. */
const SPOTS = [
  [6, 0.76, 0.05],
  [52, 0.62, 0.065],
  [-40, 0.58, 0.06],
  [14, 0.5, 0.07],
  [-14, 0.42, 0.055],
  [86, 0.46, 0.06],
  [-80, 0.48, 0.065],
  [43, 0.42, 0.05],
] as const;

/**
 * The cloth colours the bodice, skirt and sleeves, and the ribbon colours the underskirt and the
 * bow. dressForm calls spot once for each entry of SPOTS.
 */
interface Look {
  readonly cloth: 'white' | 'lilac';
  readonly ribbon: 'sky' | 'mint' | 'gold';
  /** What is in the place, turned by this many degrees to face outwards. */
  readonly spot: (ramps: Paint, place: Vector3, angle: number, size: number, index: number) => Shape;
}

/** The same dresses as in the pictures of the talk during the film. */
const LOOKS = {
  stained: {
    cloth: 'white',
    ribbon: 'sky',
    // The flat disc is made at the origin, turned there and only then moved. In the other order
    // the turn would swing it around the stand and away from its place.
    spot: (ramps, { x, y, z }, angle, size) => {
      const spot = ball(v(0, 0, 0), v(size, size * 0.9, 0.02), { columns: 16 });
      const juice = () => 0.3;
      return ramps.paint('gold', moved(turnedAbout(spot, UP, angle), x, y, z), juice).unlined();
    },
  },
  flowers: {
    cloth: 'white',
    ribbon: 'mint',
    spot: (ramps, place, angle, size, index) => {
      // The direction leans up a little because the skirt widens downwards. It is turned by the
      // same angle as the place, so the flower faces away from the stand.
      const out = v(0, 0.25, 1).applyAxisAngle(UP, degrees(angle));
      return ramps.paint((['rose', 'gold', 'pink'] as const)[index % 3]!, flower(place, out, size * 1.25));
    },
  },
  stars: {
    cloth: 'lilac',
    ribbon: 'gold',
    spot: (ramps, { x, y, z }, angle, size) => {
      const { shape, light } = stone('star', size);
      // The light comes with the star and belongs to its corners, so turning and moving must keep
      // their number and order.
      return ramps.paint('gold', moved(turnedAbout(shape, UP, angle), x, y, z), light);
    },
  },
} satisfies Record<string, Look>;

export const dressForm = (look: keyof typeof LOOKS): Thing =>
  build('pink', { height: 1.3, middle: 0.65 }, (ramps) => {
    const { cloth, ribbon, spot }: Look = LOOKS[look];
    const sleeves = [1, -1].map((side) => ball(v(side * 0.135, 1.12, 0), v(0.06, 0.055, 0.06)));
    return [
      ...stand(ramps),
      ramps.paint(cloth, turned(BODICE, 36, 14)).bold(2),
      ramps.paint(cloth, folded(SKIRT, 9, 0.07)).bold(2),
      ramps.paint(ribbon, folded(UNDERSKIRT, 12, 0.06)).bold(2),
      ...sleeves.map((sleeve) => ramps.paint(cloth, sleeve).bold(2)),
      ramps.paint(ribbon, bow(v(0, 0.92, 0.1), v(0, 0.1, 1), 0.09, { tails: 1.3 })).bold(2),
      ...SPOTS.map(([angle, height, size], i) => {
        // This straight cone follows SKIRT without its folds, so it must change with that profile.
        // At height 0.5 it gives 0.085 + 0.42 * 0.56 = 0.32, close to the skirt's own radius
        // there.
        const reach = 0.085 + (0.92 - height) * 0.56;
        // The place is first set at the front and then swung around the upright axis.
        return spot(ramps, v(0, height, reach).applyAxisAngle(UP, degrees(angle)), angle, size, i);
      }),
    ];
  });

/** It is held at its neck, and its mist comes out at the top. */
export const sprayBottle = (tone: ToneName): Thing =>
  build(tone, { height: 0.3, middle: 0.05, tip: 0.16 }, (ramps) => [
    ramps
      .paint(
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
      )
      .bold(2),
    ramps.paint('gold', tube([v(0, 0.05, 0), v(0, 0.12, 0)], 0.022, { rings: 2, sides: 10 })).bold(2),
    ramps.paint('white', tube([v(0, 0.13, -0.03), v(0, 0.135, 0.06)], 0.017, { rings: 2, sides: 10 })).bold(2),
    ramps.paint('white', flower(v(0, -0.05, 0.06), v(0, 0, 1), 0.03)),
  ]);
