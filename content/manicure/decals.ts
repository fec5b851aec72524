/** What is put on varnish: patterns that cover the nail, and small pictures on it. 0, 0 is the nail's middle. */
import { staggered } from '../art/arranged';
import { emoji } from '../art/items/emoji';
import { bow, flower, HEART, heart, star } from '../art/motifs';
import { at, disc, each, group, line, oval, path, times } from '../art/svg';
import { tones } from '../kit/theme/color';

const { pink, lilac, gold, mint, sky, rose, peach } = tones;

// Patterns.

const french = () =>
  path('M-34,24 Q0,6 34,24 V80 H-34Z', { fill: '#fffdfb' }) + line('M-34,24 Q0,6 34,24', gold.main, 2.4);
/**
 * The discs are 13 apart and 14 wide, so they overlap slightly and form an edge without gaps, from
 * -33 to 33.
 */
const scallops = () =>
  path('M-34,20 V80 H34 V20Z', { fill: pink.main }) +
  times(5, (i) => disc(-26 + 13 * i, 20, 7, { fill: '#fff' })) +
  times(5, (i) => disc(-26 + 13 * i, 20, 2.4, { fill: rose.main }));
const dots = () => staggered(-34, -40, 13, 12, 6, 9, (x, y) => disc(x, y, 2.9, { fill: '#fff' }));
const stripes = () => times(8, (i) => line(`M-40,${-30 + 16 * i} L40,${-58 + 16 * i}`, '#fff', 5));
/**
 * The opacity belongs to the group and not to the lines. Otherwise the white would be denser where
 * two lines cross.
 */
const gingham = () =>
  group(
    { opacity: 0.62 },
    times(6, (i) => line(`M${-30 + 12 * i},-60 V90`, '#fff', 5.5)),
    times(12, (i) => line(`M-40,${-42 + 12 * i} H40`, '#fff', 5.5)),
  );
const hearts = () =>
  each(
    [
      [-13, -18, 15, -12],
      [12, -4, 18, 10],
      [-11, 15, 17, 8],
      [11, 34, 15, -10],
      [-6, 52, 14, 4],
    ],
    ([x, y, size, turn]) => heart(x, y, size, { fill: '#fff' }, turn),
  );
/**
 * The ovals go from large to small, and each covers the middle of the one before, which leaves a
 * band 6 wide. In reverse order the rose one would hide the rest.
 */
const rainbow = () =>
  each(
    [
      [34, rose.main],
      [28, peach.main],
      [22, gold.main],
      [16, mint.main],
      [10, sky.main],
    ],
    ([r, color]) => oval(0, 44, r, r + 6, { fill: color }),
  ) + oval(0, 46, 5, 8, { fill: '#fff' });
const spots = () =>
  each(
    [
      [-14, -22, 0],
      [10, -16, 50],
      [-6, -2, 120],
      [15, 6, 20],
      [-16, 16, 80],
      [3, 24, 150],
      [16, 36, 70],
      [-10, 42, 10],
      [4, 58, 40],
    ],
    ([x, y, turn]) =>
      at(x, y, 1, turn, oval(0, 0, 4.5, 3.4, { fill: '#e2a06a' }), line('M-6,2 C-7,-5 1,-7 5,-4', '#6b3b2c', 3.2)),
  );
/**
 * The hearts are shifted by half a step: with ovals at -26, -13 and so on, they sit at -19.5,
 * -6.5, 6.5 and 19.5, above the gaps.
 */
const lace = () =>
  path('M-34,-2 V-60 H34 V-2Z', { fill: '#fff', opacity: 0.55 }) +
  times(5, (i) => oval(-26 + 13 * i, -2, 7.4, 8, { fill: '#fff', opacity: 0.9 })) +
  times(5, (i) => oval(-26 + 13 * i, -2, 2.8, 3.2, { fill: lilac.main })) +
  times(4, (i) => at(-19.5 + 13 * i, -17, 0.12, 0, path(HEART, { fill: lilac.main })));
/**
 * Each wave is filled down to 90, so the list must run from the top one to the lowest. T mirrors
 * the last control point, so crests and troughs alternate: the wave at 14 first rises to 9.5, then
 * dips to 18.5.
 */
const waves = () =>
  each(
    [
      [14, sky.light],
      [28, sky.main],
      [42, sky.deep],
    ],
    ([y, color]) =>
      path(`M-40,${y} Q-30,${y - 9} -20,${y} T0,${y} T20,${y} T40,${y} V90 H-40Z`, {
        fill: color,
        stroke: '#fff',
        'stroke-width': 2,
      }),
  );

/**
 * The list holds functions, so a pattern is drawn when its entry is called.
 */
export const patterns: readonly (() => string)[] = [
  french,
  dots,
  hearts,
  stripes,
  gingham,
  scallops,
  lace,
  rainbow,
  spots,
  waves,
];

// Small pictures, each in a box of 100.

export const motifs: readonly (() => string)[] = [
  () => heart(0, 0, 92, { fill: rose.main }),
  () => flower(0, 0, 100),
  emoji('cherries'),
  () => bow(0, 0, 104, pink),
  emoji('strawberry'),
  () => star(0, 0, 96, { fill: gold.main }),
  emoji('butterfly'),
  emoji('cat-face'),
  emoji('rabbit-face'),
  emoji('four-leaf-clover'),
  emoji('panda'),
  emoji('snowflake', { grey: 210 }),
  emoji('crescent-moon'),
  emoji('unicorn'),
];
