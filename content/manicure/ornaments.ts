/** What lies on the back of the hand and at the wrist, and the pets that watch. */
import type { Point } from '../../src/tables/types';
import { around } from '../art/arranged';
import { bow, flower, HEART, heart, rimmed, shaded, star, star4 } from '../art/motifs';
import { across, at, disc, down, each, group, line, onBothSides, oval, path, times, turned } from '../art/svg';
import * as critters from '../houses/playthings/critters';
import { themes } from '../houses/themes';
import { type Tone, tones } from '../kit/theme/color';
import { bead, butterflyJewel, heartStone, roundStone, starStone } from './jewels';

const { pink, lilac, gold, mint, sky, rose, peach, pearl } = tones;

// The back of the hand: 0, 0 is its middle, the fingers are below.

/** A golden chain along a curve from one point to another, which a third one pulls down. */
const chain = (from: Point, low: Point, to: Point, count: number) =>
  times(count, (i) => {
    // The count must be at least 2, or this divides by zero. It runs from 0 to 1 inclusive, so a
    // bead sits on each end point.
    const t = i / (count - 1);
    // A quadratic curve, which is pulled towards the low point without reaching it. For the chain
    // from the wrist, the middle bead has t = 0.5 and lies at 1.5, -81, while the low point is 3,
    // -80. The name hides the imported function of the same name inside this callback only.
    const at = (axis: 0 | 1) => (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * low[axis] + t ** 2 * to[axis];
    return disc(at(0), at(1), 3.3, rimmed(gold, 0.9));
  });
/** One chain comes from the wrist, and one leads to each knuckle. */
const harness = () =>
  chain([0, -124], [3, -80], [0, -40], 11) +
  at(2, -80, 0.2, 0, roundStone(pink)) +
  each(
    [
      [-86, 58, 15],
      [-31, 104, 16],
      [40, 98, 16],
      [88, 36, 14],
    ],
    ([x, y, count]) => chain([0, -20], [0.55 * x, 0.35 * y], [x, y], count) + at(x, y, 0.2, 0, roundStone(sky)),
  ) +
  at(0, -24, 0.5, 0, heartStone(rose));

const painted = { opacity: 0.92 };
/**
 * The stem comes first, so that leaves and flowers cover it. Each leaf is drawn with its foot at
 * 0, 0, so its x and y say where it grows from the stem, and the turn swings it around that foot.
 */
const vine = () =>
  group(
    painted,
    line('M-62,62 C-20,50 -40,0 -6,-10 C26,-20 22,-66 58,-80', mint.deep, 4),
    each(
      [
        [-48, 42, 40],
        [-22, 30, -50],
        [-26, 4, 60],
        [14, -26, -30],
        [26, -50, 70],
        [46, -66, -20],
      ],
      ([x, y, turn]) =>
        at(x, y, 0.34, turn, path('M0,0 C-22,-16 -18,-44 0,-58 C18,-44 22,-16 0,0Z', { fill: shaded(mint) })),
    ),
    flower(-58, 66, 40, 0, pink),
    flower(-4, -10, 58, 20, pink),
    flower(60, -82, 44, 40, lilac),
    flower(-38, 14, 24),
    flower(34, -44, 26),
  );
const butterflies = () =>
  at(-26, 28, 0.72, -24, butterflyJewel(pink, lilac)) +
  at(36, -30, 0.54, 26, butterflyJewel(sky, lilac)) +
  at(-30, -66, 0.36, 10, butterflyJewel(lilac, pink)) +
  each(
    [
      [4, -4],
      [-2, 68],
      [58, 22],
      [12, -78],
    ],
    ([x, y]) => star4(x, y, 20, gold.main),
  );
/**
 * The order builds the pattern from the outside in: the petals start 20 from the middle, and the
 * white disc of 21 covers their inner ends. The last discs form a tail towards the fingers, at
 * heights 90, 102, 114 and 126, with radii that shrink from 4.4 to 2.3.
 */
const mandala = () =>
  group(
    { opacity: 0.85 },
    times(8, (i) =>
      turned(
        i * 45,
        path('M0,-20 C-13,-34 -11,-54 0,-66 C11,-54 13,-34 0,-20Z', {
          fill: i % 2 ? lilac.main : rose.main,
          stroke: '#fff',
          'stroke-width': 2.5,
        }),
      ),
    ),
    around(0, 0, 16, disc(0, -74, 3.6, { fill: rose.deep })),
    disc(0, 0, 21, { fill: '#fff', stroke: rose.main, 'stroke-width': 4 }),
    heart(0, 1, 24, { fill: rose.main }),
    times(4, (i) => disc(0, 90 + 12 * i, 4.4 - i * 0.7, { fill: rose.deep })),
  );
/**
 * The stars follow the line from its lower left end to the upper right and grow from 26 to 60 on
 * the way. The line is drawn first, so it passes behind them.
 */
const starTrail = () =>
  line('M-66,66 C-30,60 10,30 28,-16 C34,-34 44,-54 62,-76', gold.main, 3) +
  each(
    [
      [-60, 64, 26, sky],
      [-22, 48, 34, pink],
      [12, 16, 42, gold],
      [34, -28, 50, lilac],
      [60, -78, 60, gold],
    ],
    ([x, y, size, tone]) => star(x, y, size, { fill: shaded(tone), stroke: '#fff', 'stroke-width': 9 }, 12),
  ) +
  each(
    [
      [-40, 22],
      [-4, -18],
      [20, 56],
      [4, -62],
    ],
    ([x, y]) => star4(x, y, 18, gold.main),
  );
/**
 * The scallops are given for the left edge only, from -78, 20 to -3, 82.5. The bow is outside the
 * group, so the group's opacity does not make it paler.
 */
const laceMitt = () =>
  group(
    { opacity: 0.94 },
    path('M-62,-100 Q0,-116 62,-100 L92,6 Q50,34 0,86 Q-50,34 -92,6Z', {
      fill: '#ffffff',
      opacity: 0.72,
      stroke: pink.main,
      'stroke-width': 2.5,
    }),
    onBothSides(
      times(6, (i) => oval(-78 + 15 * i, 20 + 12.5 * i, 10, 9, { fill: '#fff', stroke: pink.main, 'stroke-width': 2 })),
    ),
    each(
      [
        [-40, -40],
        [40, -40],
        [-20, -76],
        [20, -76],
        [-54, -6],
        [54, -6],
        [0, 30],
      ],
      ([x, y]) => flower(x, y, 26, 0, { ...pink, light: '#fff', main: pink.light }),
    ),
  ) + bow(0, -8, 74, pink);

/**
 * The place in this list gives a piece its number and its price, so a new piece belongs at the
 * end; moving one would give its number to another drawing. The prices in parts.ts cover the first
 * five, and whatever follows falls back to the special price.
 */
export const handPieces: readonly (() => string)[] = [vine, starTrail, butterflies, harness, mandala, laceMitt];

// The wrist: 0, 0 is its middle; the hand is below, the arm goes up.

const pearls = () =>
  times(11, (i) => bead(-60 + 12 * i, 10 - 0.42 * (i - 5) ** 2, 7.4)) +
  times(11, (i) => bead(-61 + 12.2 * i, 26 - 0.42 * (i - 5) ** 2, 7.4, pink)) +
  at(0, 34, 0.36, 0, heartStone(rose));
/**
 * The band is drawn before the charms, so that they hang in front of it. The middle charm is 12
 * lower than its neighbours, which follows the sag of the band.
 */
const charms = () =>
  path('M-66,-8 Q0,16 66,-8 L66,5 Q0,30 -66,5Z', {
    fill: across(gold.main, gold.light, gold.main, gold.deep),
    stroke: gold.line,
    'stroke-width': 2,
  }) +
  at(-34, 22, 0.26, 8, starStone(sky)) +
  at(0, 34, 0.32, 0, heartStone(pink)) +
  at(34, 22, 0.26, -8, roundStone(mint));
const corsage = () =>
  path('M-66,-14 Q0,8 66,-14 L66,10 Q0,34 -66,10Z', rimmed(lilac, 2)) +
  onBothSides(path('M30,10 C60,14 68,34 60,52 C44,46 30,30 24,14Z', rimmed(mint, 1.6))) +
  flower(-30, 14, 50, 10, pink) +
  flower(30, 14, 50, -10, lilac) +
  flower(0, 18, 72);

/** A sleeve covers the arm up to the edge of the screen, and ends in a frill. An icon shows only that end. */
const sleeve = (isIcon: boolean, tone: Tone, frill: Tone, pattern: string, charm: string) =>
  path(
    isIcon ? 'M-88,6 L-94,-110 H100 L90,6Z' : 'M-88,6 C-92,-120 -112,-330 -122,-520 L144,-520 C128,-330 98,-120 90,6Z',
    {
      fill: across(tone.main, tone.light, tone.main, tone.deep),
      stroke: tone.line,
      'stroke-width': 2.6,
    },
  ) +
  (isIcon ? '' : line('M-46,-10 C-52,-90 -58,-160 -70,-240 M40,-10 C46,-90 54,-150 70,-230', tone.deep, 3) + pattern) +
  times(9, (i) => {
    // Nine pieces have their middles from -88 to 88. Each is 34 wide at its lower corners but only
    // 22 from the next, so they overlap without gaps.
    const x = -88 + 22 * i;
    // The frill bends with the wrist: y is 16 in the middle and 1.6 at both ends.
    const y = 16 - 0.9 * (i - 4) ** 2;
    return path(`M${x - 15},${y - 34} L${x - 17},${y + 6} Q${x},${y + 26} ${x + 17},${y + 6} L${x + 15},${y - 34}Z`, {
      fill: down(frill.deep, frill.main, frill.light),
      stroke: frill.line,
      'stroke-width': 1.8,
    });
  }) +
  path('M-98,-34 Q0,-2 98,-34 L97,-16 Q0,16 -97,-16Z', rimmed(tone, 2)) +
  charm;
/**
 * All places have a negative y, because the arm goes up from the wrist. The index lets a pattern
 * turn each copy differently, as the stars and flowers do.
 */
const scattered = (draw: (x: number, y: number, index: number) => string) =>
  each(
    [
      [-58, -80],
      [6, -110],
      [62, -74],
      [-76, -180],
      [-14, -210],
      [52, -174],
      [88, -250],
      [-60, -290],
      [20, -310],
      [-96, -380],
      [-26, -410],
      [60, -390],
    ],
    ([x, y], index) => draw(x, y, index),
  );
/**
 * The flag is false by default because the picture on the hand is drawn without arguments; only
 * the icon passes true. The icon then leaves out the pattern and the long folds, which would lie
 * beyond its short end of sleeve.
 */
const bowSleeve = (isIcon = false) =>
  sleeve(
    isIcon,
    pink,
    pearl,
    scattered((x, y) => at(x, y, 0.2, 0, path(HEART, { fill: '#fff' }))),
    bow(0, -6, 84, rose),
  );
const starSleeve = (isIcon = false) =>
  sleeve(
    isIcon,
    sky,
    pearl,
    scattered((x, y, i) => star(x, y, 24, { fill: '#fff' }, i * 25)),
    at(0, -6, 0.5, 0, starStone(gold)),
  );
/**
 * Only the light and main colours of the frill are made paler; its shade and outline remain those
 * of the peach tone.
 */
const gardenSleeve = (isIcon = false) =>
  sleeve(
    isIcon,
    lilac,
    { ...peach, light: '#fff4ea', main: '#ffe3cf' },
    scattered((x, y, i) => flower(x, y, 32, i * 20)),
    flower(0, -6, 70, 0, pink),
  );

/**
 * The wrist is at 530 of 600, which leaves 530 above it for a sleeve that reaches up to -520, and
 * 70 below it for frills and charms. The rise of the picture in parts.ts is derived from these
 * numbers, here 530 - 300 = 230.
 */
export const WRIST = { width: 290, height: 600, middle: 530 } as const;
/**
 * Sleeves must stay behind the first three pieces, since parts.ts picks the size of an icon by the
 * index. The first three take no flag and look the same in both cases.
 */
export const wristPieces: readonly ((isIcon?: boolean) => string)[] = [
  pearls,
  charms,
  corsage,
  bowSleeve,
  starSleeve,
  gardenSleeve,
];

// Pets sit with their feet at 0, 0.

export const pets: readonly (() => string)[] = (
  [
    [critters.kitten, 'candy'],
    [critters.bunny, 'moon'],
    [critters.puppy, 'sea'],
    [critters.panda, 'berry'],
    [critters.penguin, 'sun'],
    [critters.chick, 'peach'],
  ] as const
).map(
  ([critter, theme]) =>
    () =>
      critter.looks[1]!(themes[theme]),
);
