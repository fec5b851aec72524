/** Instruments, fine furniture and things with a little magic. */
import type { Point } from '../../../src/tables/types';
import { around } from '../../art/arranged';
import { bow, crown, edged, flower, heart, star, star4 } from '../../art/motifs';
import { at, contour, disc, down, each, line, moved, onBothSides, oval, path, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import type { Theme } from '../themes';
import {
  beforeAndAfter,
  berth,
  block,
  DARK,
  gleam,
  hollow,
  inlaid,
  knob,
  lit,
  outlined,
  type Plaything,
  RAINBOW,
  seat,
  slot,
  smile,
  top,
} from './plaything';

/**
 * Parts painted with these tones look the same in every theme. Cloth, trim and wood come in with
 * the theme each time a look is drawn.
 */
const { gold, mint, pearl, peach, pink, rose, sky, lilac } = tones;
/**
 * A tone of its own with the usual four shades, so it can stand in for pink: crystalBall passes
 * one or the other to lit, depending on whether it tells.
 */
const NIGHT = { light: '#b9a6ff', main: '#8d76ea', deep: '#6650cf', line: '#46348f' };

/**
 * The tube is drawn level, with its parts evenly above and below y 0, and then tilted as a whole
 * by -32, which lifts the wide end on the right. A block's x is its middle, so the parts overlap:
 * the one at -6 spans -36 to 24 and the next 19 to 73, and no gap shows between them. The legs
 * start at 0,-84, and the knob is painted there last to cover the joint.
 */
export const telescope: Plaything = {
  width: 150,
  height: 176,
  looks: [
    ({ cloth, trim, wood }) =>
      each([-46, 46, 4], (x) => outlined(`M0,-84 L${x},-4`, wood, 11, 7)) +
      at(
        0,
        -98,
        1,
        -32,
        block(-44, -11, 34, 22, 6, lit(gold)),
        block(-6, -17, 60, 34, 8, lit(cloth)),
        block(46, -23, 54, 46, 10, lit(cloth)),
        block(72, -26, 12, 52, 6, lit(gold)),
        block(24, -19, 9, 38, 4, lit(trim)),
        star(46, 0, 24, { fill: '#fff' }),
        gleam(-30, -12, 90, 5),
      ) +
      knob(0, -84, 11, trim) +
      star4(62, -160, 22, gold.light),
  ],
};

/** The crescent rocks the friend who lies in it. */
export const moonCradle: Plaything = {
  width: 200,
  height: 172,
  places: { pillow: berth(0, -52, 170) },
  looks: [
    ({ cloth }) =>
      path(
        'M-94,-120 C-96,-20 -50,0 0,0 C50,0 96,-20 94,-120 C76,-72 48,-56 0,-56 C-48,-56 -76,-72 -94,-120Z',
        lit(gold),
      ) +
      path('M-62,-66 C-30,-92 30,-92 62,-66 C40,-50 -40,-50 -62,-66Z', lit(cloth)) +
      each(
        [
          [-30, -68],
          [0, -74],
          [30, -68],
        ],
        ([x, y]) => star(x, y, 15, { fill: '#fff', opacity: 0.9 }),
      ) +
      gleam(-52, -26, 60, 7) +
      smile(0, -28, 30) +
      each([-94, 94], (x) => line(`M${x},-116 v-26`, gold.deep, 3) + star(x, -150, 28, lit(x < 0 ? pink : sky))),
  ],
};

/**
 * Both looks use this, so the lamp stays still when it is switched on. The globe comes after the
 * foot and covers its neck, as it reaches down to -26 and the foot goes up to -34. The beams of
 * the second look turn around the same centre, 0,-68, and begin 44 away from it, just outside the
 * radius of 42. A globe that is moved or resized needs its beams changed too.
 */
const lampBody = ({ cloth }: Theme) =>
  path('M-46,0 C-42,-20 -16,-18 -14,-34 H14 C16,-18 42,-20 46,0Z', lit(gold)) + disc(0, -68, 42, lit(cloth));
/**
 * The places are fixed, and only size and fill differ between the looks: 18 and the cloth's deep
 * shade when dark, 20 and pale yellow when lit. They are painted after lampBody, or the globe
 * would hide them.
 */
const lampStars = (size: number, fill: string) =>
  each(
    [
      [-20, -78],
      [10, -90],
      [20, -58],
      [-8, -50],
    ],
    ([x, y]) => star(x, y, size, { fill }),
  );
/** Dark, then throwing stars on the wall. */
export const starLamp: Plaything = {
  width: 190,
  height: 176,
  looks: [
    (theme) => lampBody(theme) + lampStars(18, theme.cloth.deep) + gleam(-26, -98, 26),
    (theme) =>
      times(7, (i) => at(0, -68, 1, -90 + i * 30, path('M-5,-44 L0,-66 L5,-44Z', { fill: '#ffe58a' }))) +
      each(
        [
          [-76, -100, rose],
          [-52, -146, sky],
          [0, -162, gold],
          [54, -146, mint],
          [78, -98, lilac],
        ],
        ([x, y, tone]) => star(x, y, 27, lit(tone)),
      ) +
      lampBody(theme) +
      lampStars(20, '#fff8c0'),
  ],
};

/** Misty, then showing a heart. */
export const crystalBall: Plaything = {
  width: 104,
  height: 116,
  looks: beforeAndAfter(
    (tells, { trim }) =>
      path('M-40,0 C-40,-18 -24,-20 -26,-32 H26 C24,-20 40,-18 40,0Z', lit(gold)) +
      disc(0, -66, 44, lit(tells ? pink : NIGHT)) +
      (tells
        ? heart(0, -64, 42, { fill: '#fff' })
        : path('M-26,-56 q14,-18 28,0 q12,12 24,-2 M-22,-40 q16,-10 26,2', contour('#fff', 5, { opacity: 0.55 }))) +
      each(
        [
          [-20, -90],
          [22, -84],
        ],
        ([x, y]) => star4(x, y, 20),
      ) +
      gleam(-28, -94, 24, 8) +
      heart(0, -12, 16, { fill: trim.main }),
  ),
};

/** The little door is closed, then the bird looks out. */
export const cuckooClock: Plaything = {
  width: 130,
  height: 176,
  looks: beforeAndAfter(
    (sings, { cloth, trim, wood }) =>
      each(
        [-22, 22],
        (x) =>
          line(`M${x},-44 V-16`, gold.deep, 3) +
          moved(x, -10, path('M0,-12 C10,-6 8,10 0,10 C-8,10 -10,-6 0,-12Z', lit(peach))),
      ) +
      block(0, -122, 92, 82, 10, lit(wood)) +
      path('M-64,-114 L0,-172 L64,-114 L52,-102 L0,-148 L-52,-102Z', lit(cloth)) +
      disc(0, -72, 25, lit(pearl)) +
      around(0, -72, 4, disc(0, -18, 2.6, { fill: cloth.deep })) +
      line('M0,-72 V-86 M0,-72 L9,-66', cloth.line, 4) +
      path('M-13,-104 V-120 C-13,-134 13,-134 13,-120 V-104Z', hollow(wood)) +
      (sings
        ? oval(2, -114, 13, 12, lit(sky)) +
          path('M14,-118 L28,-113 L14,-108Z', lit(gold)) +
          oval(6, -118, 2.6, 3, { fill: DARK })
        : path('M-13,-104 V-120 C-13,-134 13,-134 13,-120 V-104Z', lit(trim)) + heart(0, -115, 13, { fill: '#fff' })) +
      each([-44, 44], (x) => flower(x, -48, 24, x)),
  ),
};

/**
 * The rim is at y and the bowl hangs 36 below it, with its curves in proportion to the width. The
 * lower basin, at -46 and 184 wide, goes from -92 to 92 and down to -10. The water is an oval
 * painted over the rim, and its outline serves as the edge. In the fountain the column is painted
 * between the two basins: its foot stands in the lower water, and the upper bowl, which reaches
 * down to -68, hides its head.
 */
const basin = (y: number, width: number, tone: Tone) =>
  path(
    `M${-width / 2},${y} H${width / 2} C${width * 0.42},${y + 32} ${width * 0.2},${y + 36} 0,${y + 36} C${-width * 0.2},${y + 36} ${-width * 0.42},${y + 32} ${-width / 2},${y}Z`,
    lit(tone),
  ) + oval(0, y, width / 2, width * 0.07, { fill: down('#e9f8ff', '#a5d4ff'), ...edged(tone) });
/** Still, then running. */
export const moonFountain: Plaything = {
  width: 190,
  height: 196,
  places: { rim: top(-42, 170, 26) },
  looks: beforeAndAfter(
    (runs, { cloth, wood }) =>
      path('M-60,0 C-54,-14 54,-14 60,0Z', lit(wood)) +
      basin(-46, 184, wood) +
      block(0, -98, 22, 56, 8, lit(wood)) +
      basin(-104, 100, cloth) +
      (runs
        ? onBothSides(inlaid('M40,-104 C62,-108 66,-80 66,-48', '#a5d4ff', 8, '#fff', 3)) +
          each(
            [
              [-70, -54],
              [70, -54],
              [-30, -50],
              [30, -50],
            ],
            ([x, y]) => oval(x, y, 12, 4, { fill: '#fff', opacity: 0.8 }),
          )
        : '') +
      at(-4, -146, 0.74, 0, path('M18,-50 C-34,-54 -58,6 -18,38 C-2,52 30,50 44,32 C8,38 -14,-12 18,-50Z', lit(gold))) +
      star(34, -152, 24, lit(runs ? gold : pearl)) +
      each([-50, 0, 50], (x) => star(x, -24, 18, { fill: gold.main })),
  ),
};

/**
 * The first two looks share this outline, so the shell does not jump when the crack appears. It
 * reaches from -122 to about -15. The third look leaves it out and draws only the broken lower
 * part.
 */
const EGG = 'M0,-122 C38,-118 54,-70 50,-42 C46,-6 -46,-6 -50,-42 C-54,-70 -38,-118 0,-122Z';
/**
 * Only the jagged edge, from left to right, and left open on purpose of use: the third look adds a
 * curve from its end at 46,-40 back to its start at -46,-44. If either end moves, that curve must
 * follow. The shell is painted after the dragon's body, so the dragon seems to sit in it.
 */
const shard = 'M-46,-44 L-26,-30 L-10,-46 L8,-28 L26,-46 L46,-40';
/** An egg that cracks, and the dragon that was in it. */
export const dragonEgg: Plaything = {
  width: 130,
  height: 140,
  looks: [
    ({ cloth }) =>
      path(EGG, lit(cloth)) +
      each(
        [
          [-24, -76, 26],
          [18, -94, 22],
          [26, -48, 28],
          [-12, -38, 22],
        ],
        ([x, y, size]) => heart(x, y, size, { fill: gold.main }),
      ) +
      gleam(-22, -104, 20, 9),
    ({ cloth }) =>
      path(EGG, lit(cloth)) +
      each(
        [
          [-24, -76, 26],
          [18, -94, 22],
          [26, -38, 26],
        ],
        ([x, y, size]) => heart(x, y, size, { fill: gold.main }),
      ) +
      line('M-48,-62 L-28,-50 L-12,-66 L8,-48 L26,-66 L48,-56', DARK, 5) +
      star4(-6, -60, 30, '#fff8c0'),
    ({ cloth }) =>
      onBothSides(path('M30,-58 C46,-88 64,-78 62,-56 C54,-62 48,-54 36,-46Z', lit(lilac))) +
      path('M-34,-30 V-66 C-34,-74 34,-74 34,-66 V-30Z', lit(mint)) +
      path('M-40,-84 C-42,-118 42,-118 40,-84 C38,-62 -38,-62 -40,-84Z', lit(mint)) +
      each([-18, 0, 18], (x) => path(`M${x - 8},-106 L${x},-124 L${x + 8},-106Z`, lit(gold))) +
      each([-17, 17], (x) => oval(x, -88, 6, 8, { fill: DARK }) + oval(x - 2, -91, 2.4, 3, { fill: '#fff' })) +
      each([-27, 27], (x) => oval(x, -78, 6, 4, { fill: '#ff7fa8', opacity: 0.6 })) +
      line('M-6,-77 q6,6 12,0', DARK, 3) +
      path(`${shard} C46,-2 -46,-2 -46,-44Z`, lit(cloth)) +
      each(
        [
          [-22, -20],
          [16, -18],
        ],
        ([x, y]) => heart(x, y, 22, { fill: gold.main }),
      ),
  ],
};

/** Waiting, then with post. */
export const owlMailbox: Plaything = {
  width: 110,
  height: 164,
  looks: beforeAndAfter(
    (hasPost, { wood }) =>
      block(0, -62, 17, 62, 5, lit(wood)) +
      path('M-30,0 C-26,-12 26,-12 30,0Z', lit(mint)) +
      path('M-46,-62 V-116 C-46,-166 46,-166 46,-116 V-62 C46,-52 -46,-52 -46,-62Z', lit(peach)) +
      onBothSides(path('M18,-146 L42,-162 L42,-132Z', lit(peach))) +
      each(
        [-19, 19],
        (x) =>
          disc(x, -118, 18, lit(pearl)) +
          oval(x, -118, 8, 10, { fill: DARK }) +
          oval(x - 3, -122, 3, 4, { fill: '#fff' }),
      ) +
      path('M-7,-108 H7 L0,-96Z', lit(gold)) +
      block(0, -88, 60, 13, 6, hollow(rose)) +
      (hasPost
        ? block(0, -96, 46, 24, 3, lit(pearl)) +
          line('M-22,-94 L0,-82 L22,-94', rose.main, 3) +
          heart(0, -82, 13, { fill: rose.main })
        : '') +
      line('M-30,-66 q8,8 15,0 q8,8 15,0 q8,8 15,0 q8,8 15,0', peach.deep, 3),
  ),
};

/**
 * Each string is 10 further right, starts 7 lower and ends 3 higher than the one before, so it is
 * 10 shorter. The first runs from -118 to -28 and is 90 long, the seventh from -76 to -46 and is
 * 30 long. They are painted before the frame, which then covers their ends where it crosses them.
 * Odd strings are white and even ones take the trim, so neighbours can be told apart.
 */
export const harp: Plaything = {
  width: 110,
  height: 156,
  looks: [
    ({ trim }) =>
      times(7, (i) => line(`M${-24 + i * 10},${-118 + i * 7} V${-28 - i * 3}`, i % 2 ? '#fff' : trim.main, 2.5)) +
      outlined('M-38,-10 C-40,-60 -42,-120 -22,-142 C-2,-152 10,-104 46,-100', gold, 15, 10) +
      inlaid('M46,-98 C34,-60 4,-30 -34,-14', gold.line, 18, gold.light, 13) +
      block(-22, -14, 62, 14, 7, lit(gold)) +
      flower(-34, -124, 30) +
      heart(44, -102, 20, lit(rose, { 'stroke-width': 5 })),
  ],
};

/**
 * The two ends of the rim are at y. A curve like this rises three quarters of the way to its
 * control points, so the dome is 0.27 of the width high, not 0.36. The underside sags by 9 in the
 * middle for the same reason. Paint it after the stalk, whose upper end has to disappear behind
 * it.
 */
const cap = (y: number, width: number, tone: Tone) =>
  path(
    `M${-width / 2},${y} C${-width / 2},${y - width * 0.36} ${width / 2},${y - width * 0.36} ${width / 2},${y} C${width * 0.3},${y + 12} ${-width * 0.3},${y + 12} ${-width / 2},${y}Z`,
    lit(tone),
  );
/**
 * Stands on 0 and narrows from half the width on each side to 0.36 of it: a width of 44 gives 22
 * at the foot and about 16 at the top. The height must be positive, as the minus sign is written
 * in the path itself, and a negative one would give two minus signs and a broken path.
 */
const stalk = (width: number, height: number) =>
  path(
    `M${-width / 2},0 C${-width * 0.3},-${height * 0.4} ${-width * 0.3},-${height * 0.7} ${-width * 0.36},-${height} H${width * 0.36} C${width * 0.3},-${height * 0.7} ${width * 0.3},-${height * 0.4} ${width / 2},0Z`,
    lit(pearl),
  );
/**
 * The stalk goes up to -60 and the cap's underside sags to about -49 in the middle, so the join is
 * hidden. Rose and pearl are fixed here, and the look takes nothing from the theme. The spots are
 * flattened to 0.62 of their width to lie on the slope, and the outer ones are the largest.
 */
export const mushroomTable: Plaything = {
  width: 180,
  height: 96,
  places: { top: top(-76, 160, 36) },
  looks: [
    () =>
      stalk(70, 60) +
      cap(-58, 176, rose) +
      oval(0, -84, 64, 9, { fill: '#fff', opacity: 0.4 }) +
      each(
        [
          [-62, -64, 11],
          [-28, -66, 8],
          [30, -66, 9],
          [60, -64, 11],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.62, { fill: '#fff' }),
      ) +
      smile(0, -32, 28),
  ],
};
/**
 * The same two helpers as for the table, but with the cap in the theme's trim. A width of 80 lifts
 * the dome by 21.6 from -32 to about -54, so the seat at -50 lies just below its highest point.
 * With another width or y the seat has to move as well. The stalk ends at -34, inside the cap.
 */
export const mushroomStool: Plaything = {
  width: 84,
  height: 62,
  places: { seat: seat(0, -50) },
  looks: [
    ({ trim }) =>
      stalk(44, 34) +
      cap(-32, 80, trim) +
      each(
        [
          [-24, -38, 7],
          [4, -44, 8],
          [26, -36, 6],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.7, { fill: '#fff' }),
      ),
  ],
};

/**
 * The order hides the joints. The bristles cover the left end of the stick at -40, and the cloth
 * band, which spans -38.5 to -25.5, covers the edge of the bristles at -34. It runs from -48 to
 * -16, a little beyond the bristles there on both sides. The star is centred on the stick's right
 * end at 90,-34, so the two move together.
 */
export const broom: Plaything = {
  width: 190,
  height: 66,
  places: { seat: seat(20, -30, 80) },
  looks: [
    ({ cloth, wood }) =>
      outlined('M-40,-30 C0,-42 50,-20 90,-34', wood, 13, 8) +
      path(
        'M-34,-46 C-60,-58 -84,-56 -94,-60 C-90,-44 -94,-38 -94,-30 C-92,-20 -92,-12 -94,-4 C-76,-6 -52,-8 -34,-18Z',
        lit(gold),
      ) +
      line('M-40,-40 L-86,-50 M-40,-34 L-88,-34 M-40,-26 L-86,-14', gold.deep, 4) +
      block(-32, -48, 13, 32, 6, lit(cloth)) +
      bow(-26, -48, 34, cloth) +
      star(90, -34, 26, lit(pink)),
  ],
};

/** Closed, then with its dancer. */
export const musicBox: Plaything = {
  width: 124,
  height: 144,
  looks: beforeAndAfter(
    (plays, { cloth, trim }) =>
      (plays
        ? path('M-52,-52 L-46,-116 H46 L52,-52Z', hollow(cloth)) +
          oval(0, -84, 28, 30, { fill: down('#ffffff', '#dff1ff') }) +
          path('M-24,-64 C-16,-82 16,-82 24,-64 C12,-58 -12,-58 -24,-64Z', lit(pink)) +
          line('M0,-62 V-50 M-4,-82 L-18,-98 M4,-82 L18,-98', '#ffd9c2', 4) +
          oval(0, -96, 9, 10, { fill: '#ffe3d0', stroke: DARK, 'stroke-width': 1.5 }) +
          path('M-10,-98 C-10,-112 10,-112 10,-98 C4,-104 -4,-104 -10,-98Z', { fill: peach.deep }) +
          each(
            [
              [-40, -126],
              [40, -130],
            ],
            ([x, y]) => star4(x, y, 24, gold.light),
          )
        : path('M-56,-48 C-56,-84 56,-84 56,-48Z', lit(cloth)) + heart(0, -62, 20, { fill: '#fff' })) +
      block(0, -52, 112, 46, 10, lit(cloth)) +
      line('M-54,-26 H54', trim.light, 6) +
      line('M56,-28 h8 v-14', gold.deep, 5) +
      each([-42, 42], (x) => oval(x, -6, 8, 6, lit(gold))) +
      block(0, -44, 24, 20, 6, lit(gold)),
  ),
};

/** Blank, then painted. */
export const easel: Plaything = {
  width: 140,
  height: 178,
  looks: beforeAndAfter(
    (isPainted, { wood }) =>
      line('M0,-168 L0,-10', wood.deep, 9) +
      each([-50, 50], (x) => outlined(`M${x * 0.14},-172 L${x},-4`, wood, 12, 8)) +
      block(0, -144, 118, 92, 5, lit(pearl)) +
      (isPainted
        ? block(0, -138, 104, 80, 3, { fill: down('#a9d6ff', '#e9f8ff') }) +
          disc(-30, -118, 11, { fill: gold.main }) +
          path('M-52,-58 V-76 Q-26,-100 0,-78 Q26,-98 52,-80 V-58Z', { fill: mint.main }) +
          flower(22, -92, 32) +
          heart(-12, -84, 20, { fill: rose.main })
        : gleam(-46, -134, 40, 5, 0.9)) +
      block(0, -54, 128, 13, 6, lit(wood)) +
      each(
        [
          [-30, rose],
          [-14, gold],
          [2, sky],
        ],
        ([x, tone]) => block(x, -62, 9, 11, 3, lit(tone, { 'stroke-width': 1 })),
      ),
  ),
};
/**
 * The hole is an oval in the wood's line colour, not a real opening, so nothing behind the palette
 * shows through it. The brush is painted last and starts at 16,-22, inside that oval, so it seems
 * to be stuck through the hole. The blobs of paint keep their colours in every theme.
 */
export const palette: Plaything = {
  width: 84,
  height: 56,
  looks: [
    ({ wood }) =>
      path('M-38,-24 C-40,-54 20,-60 36,-36 C44,-18 24,-18 20,-12 C16,-2 -34,2 -38,-24Z', lit(wood)) +
      oval(12, -24, 6, 5, { fill: wood.line }) +
      each(
        [
          [-26, -30, rose],
          [-16, -42, gold],
          [0, -46, mint],
          [16, -42, sky],
          [-20, -14, lilac],
        ],
        ([x, y, tone]) => oval(x, y, 7, 5.5, lit(tone, { 'stroke-width': 1 })),
      ) +
      line('M16,-22 L40,-50', peach.deep, 4),
  ],
};

/** Dark, then with lights around the mirror. */
export const vanity: Plaything = {
  width: 180,
  height: 196,
  places: { top: top(-82, 160, 28) },
  looks: beforeAndAfter(
    (isLit, { cloth, trim, wood }) =>
      each([-70, 70], (x) => path(`M${x - 9},-70 h18 l-4,70 h-10Z`, lit(wood))) +
      path(
        'M0,-190 C-44,-192 -60,-156 -54,-120 C-50,-100 -40,-88 -34,-84 H34 C40,-88 50,-100 54,-120 C60,-156 44,-192 0,-190Z',
        lit(cloth),
      ) +
      path(
        'M0,-178 C-34,-178 -46,-150 -42,-122 C-40,-106 -32,-92 -28,-88 H28 C32,-92 40,-106 42,-122 C46,-150 34,-178 0,-178Z',
        { fill: down('#ffffff', '#dff1ff', '#bcdcff') },
      ) +
      line('M-20,-150 L-28,-120 M-6,-158 L-18,-112', '#fff', 7) +
      each(
        [
          [-52, -128],
          [-44, -160],
          [-20, -184],
          [20, -184],
          [44, -160],
          [52, -128],
        ],
        ([x, y]) => knob(x, y, isLit ? 10 : 7, isLit ? gold : pearl),
      ) +
      crown(0, -190, 34) +
      block(0, -84, 174, 17, 8, lit(cloth)) +
      block(0, -68, 158, 36, 8, lit(wood)) +
      each([-40, 40], (x) => block(x, -62, 62, 24, 6, lit(cloth)) + knob(x, -50, 5, gold)) +
      line('M-78,-76 H78', trim.light, 4),
  ),
};

/**
 * Seventeen flowers follow the pipe in one row: three up the left post, eleven over the bend and
 * three down the right post. The bow and the ring on the ground come after them.
 */
export const flowerArch: Plaything = {
  width: 220,
  height: 238,
  places: { below: slot(0, -8, 90) },
  looks: [
    ({ cloth }) => {
      // Points from the ground upwards. The right post is reversed below so that the row goes on
      // downwards from the bend. The order matters, because a flower's number decides its size,
      // turn and colour, and which neighbour it overlaps.
      const post = (x: number): Point[] => [-22, -56, -90].map((y) => [x, y]);
      // Eleven points make ten equal steps of the angle. The return type keeps each pair a Point,
      // as it would otherwise widen to a list of numbers.
      const bend = Array.from({ length: 11 }, (_, i): Point => {
        // Goes from half a turn down to 0, so the bend runs from left to right and joins the end
        // of the left post.
        const angle = Math.PI * (1 - i / 10);
        // Half an ellipse, 92 to each side and 98 high. The first point is -92,-122, the sixth
        // 0,-220 and the last 92,-122. The sine is subtracted because upwards is negative. The
        // pipe below is a separate curve that peaks at about -218, so the two have to be changed
        // together.
        return [Math.cos(angle) * 92, -122 - Math.sin(angle) * 98];
      });
      // Each leaf is painted just before its flower and so lies under it. Odd flowers are 34 in
      // size and even ones 27. Every third, from the first on, is pink, and undefined leaves the
      // colour of the others to flower. The bow comes last, since it has to cover the flowers at
      // the top.
      return (
        outlined('M-92,-4 V-118 C-92,-252 92,-252 92,-118 V-4', pearl, 19, 14) +
        each(
          [...post(-92), ...bend, ...post(92).toReversed()],
          ([x, y], i) =>
            oval(x - 9, y + 6, 10, 6, lit(mint, { 'stroke-width': 1 })) +
            flower(x, y, i % 2 ? 34 : 27, i * 25, i % 3 ? undefined : pink),
        ) +
        bow(0, -206, 64, cloth) +
        oval(0, -6, 70, 8, { fill: cloth.light, stroke: cloth.deep, 'stroke-width': 2 })
      );
    },
  ],
};

/**
 * The tier stands on y and its top is at y - height, which is the y for the next one: -14 - 46 =
 * -60, then -60 - 42 = -102. The icing has a drop for each 18 of width, so 126 gives seven,
 * centred from -54 to 54. Widths close to a multiple of 18 fill the edge evenly. The strip is
 * painted last and hides the upper part of the drops, so only their round ends hang out.
 */
const tier = (y: number, width: number, height: number, tone: Tone) =>
  block(0, y - height, width, height, 9, lit(pearl)) +
  times(Math.round(width / 18), (i) =>
    oval(-width / 2 + 9 + i * 18, y - height + 7, 9.5, 9, lit(tone, { 'stroke-width': 1 })),
  ) +
  block(0, y - height - 3, width + 2, 9, 5, lit(tone, { 'stroke-width': 1 }));
/** Whole, then with a slice gone. */
export const cakeTower: Plaything = {
  width: 150,
  height: 190,
  looks: beforeAndAfter(
    (isCut, { cloth, trim }) =>
      path('M-30,0 C-26,-12 26,-12 30,0Z', lit(gold)) +
      oval(0, -14, 74, 9, lit(gold)) +
      tier(-14, 126, 46, cloth) +
      tier(-60, 92, 42, trim) +
      tier(-102, 56, 36, cloth) +
      each(
        [
          [-40, -30],
          [0, -26],
          [40, -30],
        ],
        ([x, y]) => heart(x, y, 18, { fill: rose.main }),
      ) +
      (isCut
        ? path('M22,-14 V-52 L50,-58 V-14Z', { fill: peach.light, stroke: peach.deep, 'stroke-width': 2 }) +
          line('M24,-34 L49,-38', rose.main, 5)
        : '') +
      each(
        [
          [-30, -108],
          [30, -106],
        ],
        ([x, y]) => flower(x, y, 24, x),
      ) +
      heart(-9, -158, 30, lit(rose)) +
      heart(11, -156, 30, lit(pink)),
  ),
};

/** A toy for playing doctor. */
export const syringe: Plaything = {
  width: 130,
  height: 56,
  looks: [
    ({ cloth }) =>
      at(
        0,
        -26,
        1,
        -8,
        inlaid('M42,0 H62', pearl.line, 5, '#fff', 2),
        block(34, -8, 16, 16, 4, lit(gold)),
        block(-4, -15, 68, 30, 9, { fill: '#f2fbff', ...edged(sky) }),
        block(6, -10, 46, 20, 6, lit(pink)),
        line('M-16,-13 v7 M-4,-13 v7 M8,-13 v7 M20,-13 v7', sky.line, 2),
        line('M-38,0 H-56', pearl.deep, 9),
        block(-58, -16, 11, 32, 5, lit(cloth)),
        block(-38, -19, 9, 38, 4, lit(cloth)),
        heart(6, 1, 15, { fill: '#fff' }),
      ),
  ],
};

/**
 * The bucket is painted over the brush and hides the end that stands in it. Each stripe of paint
 * is 12 wide and starts where the last one ended, from -36 on. The straight part is 16, 25 or 34
 * long in turn, so that neighbours differ, and a curve rounds off the end. The stripes begin at
 * -56, and the oval of the rim comes after them to cover their flat upper ends.
 */
export const rainbowPaint: Plaything = {
  width: 100,
  height: 100,
  looks: [
    ({ wood }) =>
      line('M28,-50 L44,-92', wood.main, 8) +
      path('M38,-86 C36,-100 52,-104 52,-92 L46,-80Z', lit(sky)) +
      line('M-36,-52 C-34,-92 34,-92 36,-52', gold.deep, 4) +
      path('M-38,-54 H38 L32,0 H-32Z', lit(pearl)) +
      each(RAINBOW, (tone, i) =>
        path(`M${-36 + i * 12},-56 h12 v${16 + (i % 3) * 9} q-6,9 -12,0Z`, { fill: tone.main }),
      ) +
      oval(0, -55, 39, 9, lit(rose)) +
      oval(-6, -56, 18, 4, { fill: '#fff', opacity: 0.6 }) +
      smile(0, -16, 20),
  ],
};

/** The machine that makes a toy from two things. */
export const mergingMachine: Plaything = {
  width: 190,
  height: 190,
  looks: [
    ({ cloth, trim, wood }) =>
      onBothSides(path('M22,-40 L62,-56 L58,-2 H40Z', lit(trim))) +
      path('M-78,-96 C-86,-8 86,-8 78,-96Z', lit(cloth)) +
      oval(0, -96, 79, 15, hollow(lilac)) +
      oval(0, -97, 62, 9, { fill: '#fff3c4' }) +
      onBothSides(path('M26,-124 L76,-150 L86,-128 L40,-102Z', lit(wood)) + oval(81, -139, 8, 14, hollow(trim))) +
      heart(0, -52, 46, lit(gold)) +
      smile(0, -54, 22) +
      each(
        [
          [-24, -122, 26],
          [14, -142, 34],
          [0, -172, 20],
        ],
        ([x, y, size]) => star4(x, y, size, '#fff0a8'),
      ) +
      each([-56, 56], (x) => knob(x, -70, 8, pearl)),
  ],
};
