/** Small flat things, single or in a ring around her. */
import type { Point } from '../../../src/tables/types';
import type { ToneName } from '../../kit/theme/color';
import { ball, tube } from '../../models/shape/forms';
import { TURN } from '../../models/shape/numbers';
import type { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { build, flyingRing, type Paint, RING, type Thing } from '../language/things';
import { biscuit, blossom, circle, moved, outline, tilted, turnedAbout } from './forms';

/**
 * Holds a maker of painted shapes for each small thing, all drawn about the origin. `trinket`
 * builds one of them and `trinketRing` repeats it in a ring, both by its name in this table. A
 * maker gets the ramps of the tone, so 'body' follows the tone that the caller chose. The brush
 * stands apart, since it is held and has a tip.
 */
const small = {
  bolt: (ramps) => [
    ramps
      .paint(
        'gold',
        biscuit(
          [
            [0.03, 0.2],
            [-0.11, -0.02],
            [-0.02, -0.02],
            [-0.06, -0.2],
            [0.12, 0.05],
            [0.02, 0.05],
            [0.12, 0.2],
          ],
          0.06,
          0.014,
        ),
      )
      .bold(2),
  ],
  // The head is tilted at the origin and moved afterwards, so that the turn does not carry it
  // away. Its right side then reaches x 0.033, which leaves the stem at 0.027 just inside it.
  note: (ramps) => [
    ramps
      .paint('body', moved(tilted(ball(v(0, 0, 0), v(0.075, 0.055, 0.035), { columns: 16 }), 20), -0.04, -0.11))
      .bold(2),
    ramps.paint('body', tube([v(0.027, -0.1, 0), v(0.027, 0.14, 0)], 0.013, { rings: 2, sides: 8 })).bold(2),
    ramps
      .paint(
        'body',
        biscuit(
          outline(
            [
              [0.027, 0.15],
              [0.05, 0.08],
              [0.12, 0.03],
              [0.11, -0.05],
              [0.085, 0],
              [0.027, 0.05],
            ],
            4,
          ),
          0.03,
          0.008,
        ),
      )
      .bold(2),
  ],
  // One upright arm with two side branches is made anew for each angle and tilted about the
  // origin, which gives 18 tubes in all. The fixed light of 0.9 keeps them equally bright,
  // whichever way they point.
  flake: (ramps) =>
    [0, 60, 120, 180, 240, 300].flatMap((angle) => {
      const arm = ([x, y]: Point, [toX, toY]: Point) => tube([v(x, y, 0), v(toX, toY, 0)], 0.011, { rings: 2 });
      const parts = [arm([0, 0], [0, 0.17]), arm([0, 0.09], [0.05, 0.145]), arm([0, 0.09], [-0.05, 0.145])];
      return parts.map((part) => ramps.paint('white', tilted(part, angle), () => 0.9).bold(1.5));
    }),
  // It swims towards -x: the eyes are at -0.075 and the tail starts at 0.1. There is an eye on
  // each side in z, half sunk into the body, while the white stripe runs over the front alone.
  fish: (ramps) => [
    ramps.paint('body', ball(v(0, 0, 0), v(0.13, 0.08, 0.05), { columns: 14 })).bold(2),
    ramps
      .paint(
        'gold',
        biscuit(
          outline(
            [
              [0.1, 0],
              [0.22, 0.09],
              [0.19, 0],
              [0.22, -0.09],
            ],
            4,
          ),
          0.03,
          0.008,
        ),
      )
      .bold(2),
    ramps.paint(
      'gold',
      biscuit(
        outline(
          [
            [-0.03, 0.07],
            [0.04, 0.14],
            [0.07, 0.05],
          ],
          4,
        ),
        0.024,
        0.006,
      ),
    ),
    ...[1, -1].map((side) => ramps.paint('dark', ball(v(-0.075, 0.015, side * 0.042), v(0.017, 0.021, 0.008)))),
    ramps.paint('white', tube([v(-0.035, 0.065, 0.03), v(-0.025, 0, 0.052), v(-0.035, -0.065, 0.03)], 0.012)),
  ],
  butterfly: (ramps) => [
    ...[1, -1].flatMap((side) => {
      // Just the right wing is drawn. Turns of -22 and 202 degrees about the upright axis are
      // mirror images, as 202 is 180 + 22, so both wings lean the same way in z.
      const wing = biscuit(
        outline(
          [
            [0.01, 0],
            [0.09, 0.13],
            [0.19, 0.12],
            [0.17, 0.01],
            [0.12, -0.02],
            [0.13, -0.12],
            [0.05, -0.12],
          ],
          4,
        ),
        0.014,
        0.005,
      );
      // The spot is thicker than the wing, 0.022 to 0.014, or it would vanish inside it. It is
      // turned together with the wing and so stays on it.
      const spot = moved(biscuit(circle(0.03, 14), 0.022, 0.005), 0.12, 0.06);
      return [ramps.paint('body', wing).bold(2), ramps.paint('white', spot)].map((shape) =>
        turnedAbout(shape, v(0, 1, 0), side > 0 ? -22 : 202),
      );
    }),
    ramps.paint('dark', ball(v(0, 0, 0.01), v(0.013, 0.075, 0.013))).bold(2),
  ],
  rose: (ramps) => {
    // A petal is a flattened ball on a circle about the stem. Its axes turn with it: 0.055 along
    // the circle, 0.05 upwards, and the thin 0.03 outwards.
    const curl = (radius: number, y: number, turn: number) =>
      ball(v(radius * Math.sin(turn), y, radius * Math.cos(turn)), v(0.055, 0.05, 0.03), {
        columns: 8,
        rows: 4,
        axes: [v(Math.cos(turn), 0, -Math.sin(turn)), v(0, 1, 0), v(Math.sin(turn), 0, Math.cos(turn))],
      });
    // Radius, height and number of petals, from the outer row to the inner. Each row further in is
    // higher and has fewer. Below, radius * 7 shifts the rows by 0.42, 0.28 and 0.105 of a turn,
    // so that their petals do not start in line.
    const rows = [
      [0.06, -0.01, 6],
      [0.04, 0.012, 5],
      [0.015, 0.03, 3],
    ] as const;
    return [
      ...rows.flatMap(([radius, y, count]) =>
        Array.from({ length: count }, (_, i) =>
          ramps.paint('body', curl(radius, y, (i / count + radius * 7) * TURN)).bold(1.5),
        ),
      ),
      ramps.paint('mint', tube([v(0, -0.04, 0), v(0.01, -0.2, 0)], 0.011)).bold(2),
      ramps.paint('mint', ball(v(0.05, -0.12, 0), v(0.05, 0.018, 0.025))),
    ];
  },
  /** Wrapped in paper that is twisted at both ends. */
  sweet: (ramps) => [
    ramps.paint('body', ball(v(0, 0, 0), v(0.09, 0.075, 0.06), { columns: 14 })).bold(2),
    ...[-0.035, 0.035].map((x) =>
      ramps.paint('white', tube([v(x - 0.02, 0.068, 0.02), v(x, 0, 0.058), v(x + 0.02, -0.068, 0.02)], 0.012)),
    ),
    ...[0, 180].map((angle) => {
      // Drawn for the right end. It is even about the x axis, so half a turn makes the left end
      // from the same points.
      const paper = outline(
        [
          [0.07, 0],
          [0.18, 0.085],
          [0.155, 0],
          [0.18, -0.085],
        ],
        3,
      );
      return tilted(ramps.paint('body', biscuit(paper, 0.03, 0.008)), angle).bold(2);
    }),
  ],
  blossom: (ramps) => [ramps.paint('body', blossom(v(0, 0, 0), v(0, 0, 1), 0.13)).bold(2)],
} satisfies Record<string, (ramps: Paint) => Shape[]>;
/**
 * `satisfies` checks the table but keeps its exact keys, so a new entry there becomes a valid name
 * here by itself.
 */
type SmallThing = keyof typeof small;

export const trinket = (name: SmallThing, tone: ToneName): Thing =>
  build(tone, { height: 0.35, floats: true }, small[name]);
/**
 * The ring gets a function and not finished shapes, because shapes are changed in place when they
 * are moved, and places that shared one would disturb each other.
 */
export const trinketRing = (name: SmallThing, tone: ToneName): Thing =>
  build(tone, RING, (ramps) => flyingRing(13, () => small[name](ramps)));

/** A brush, to be held. Its tip paints. */
export const brush = (tone: ToneName): Thing =>
  build(tone, { height: 0.6, middle: 0.1, tip: 0.36 }, (ramps) => [
    ramps
      .paint(
        'wood',
        tube([v(0, -0.22, 0), v(0, 0.2, 0)], (t) => 0.01 + 0.008 * t, { sides: 8 }),
      )
      .bold(2),
    ramps.paint('gold', tube([v(0, 0.19, 0), v(0, 0.26, 0)], 0.024, { rings: 2, sides: 10 })).bold(2),
    ramps
      .paint(
        'body',
        tube([v(0, 0.25, 0), v(0, 0.31, 0), v(0.01, 0.39, 0)], (t) => 0.032 * Math.sin(Math.PI * (0.25 + 0.74 * t)), {
          sides: 10,
        }),
      )
      .bold(2),
  ]);
