/** The table on which the hand lies, seen from above. 0, 0 is the middle of the picture. */

import { around, onOval } from '../art/arranged';
import { emoji } from '../art/items/emoji';
import { stuck } from '../art/items/sticker';
import { flower, HEART, heart, softShadow, star, star4 } from '../art/motifs';
import { at, box, clipped, contour, disc, down, group, moved, oval, path, round, scaled, times } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { dice } from '../models/shape/numbers';

/** The cloth covers the widest and the tallest screen. */
export const CLOTH = { width: 840, height: 1320 };

const { pink, lilac, gold, mint, sky, rose, peach, pearl } = tones;

/** A small thing, repeated in rows that are shifted against each other. */
const sprinkled = (step: number, draw: (index: number) => string) =>
  times(Math.ceil(CLOTH.height / step) + 1, (row) =>
    times(Math.ceil(CLOTH.width / step) + 1, (column) =>
      moved(-CLOTH.width / 2 + step * (column + (row % 2) / 2), -CLOTH.height / 2 + step * row, draw(row * 3 + column)),
    ),
  );

/** A round cushion with a frill, on which the hand rests. */
const cushion = (tone: Tone) =>
  oval(0, 40, 318, 372, softShadow(0.22, 14, tone.line)) +
  onOval(0, 20, 296, 350, 40, (x, y) => disc(x, y, 31, { fill: pearl.light, stroke: tone.main, 'stroke-width': 2 })) +
  onOval(0, 20, 300, 354, 40, (x, y) => disc(x, y, 6, { fill: tone.light })) +
  oval(0, 20, 290, 344, {
    fill: round(['#ffffff', '#ffffff', tone.light], 0.45, 0.42, 0.8),
    stroke: tone.main,
    'stroke-width': 3,
  }) +
  oval(0, 20, 272, 326, contour('#fff', 3, { 'stroke-dasharray': '12 10' }));

const cloth =
  (top: string, bottom: string, pattern: string, ...things: string[]) =>
  () =>
    box(-CLOTH.width / 2, -CLOTH.height / 2, CLOTH.width, CLOTH.height, 0, { fill: down(top, bottom) }) +
    pattern +
    things.join('');

const BAND = 35;
/** Bands that cross make a checked cloth. */
const checks = () =>
  group(
    { opacity: 0.5 },
    times(14, (i) => box(-CLOTH.width / 2 + 2 * BAND * i, -CLOTH.height / 2, BAND, CLOTH.height, 0, { fill: '#fff' })),
    times(20, (i) => box(-CLOTH.width / 2, -CLOTH.height / 2 + 2 * BAND * i, CLOTH.width, BAND, 0, { fill: '#fff' })),
  );
const rays = () => group({ opacity: 0.5 }, around(0, 20, 14, path('M0,0 L-100,-900 H100Z', { fill: '#fff' })));
const stars = () => {
  const next = dice(7);
  return times(90, () =>
    star4(-410 + 820 * next(), -650 + 1300 * next(), 10 + 22 * next(), '#fff', 0.5 + 0.5 * next()),
  );
};

/** The shop's own table. */
export const shopTable = cloth(
  '#eadfff',
  '#ffdcec',
  sprinkled(92, (i) => (i % 2 ? heart(0, 0, 22, { fill: '#fff', opacity: 0.55 }) : star4(0, 0, 22, '#fff', 0.7))),
  cushion(pink),
);

/** The cloths that a customer may wish for, in the order of the list. */
export const tablecloths: readonly (() => string)[] = [
  cloth(
    '#ffe3ef',
    '#ffd3e4',
    checks(),
    cushion(rose),
    stuck(emoji('strawberry'), -166, -414, 74, -14),
    stuck(emoji('shortcake'), 238, 420, 110, 12),
  ),
  cloth(
    '#d6ecff',
    '#c5f0ea',
    sprinkled(110, (i) => disc(0, 0, 12 + (i % 3) * 5, { fill: '#fff', opacity: 0.45 })),
    cushion(sky),
    stuck(emoji('spiral-shell'), -166, -414, 74, -10),
    stuck(emoji('tropical-fish'), 238, 424, 110, 10),
  ),
  cloth(
    '#e2f7d8',
    '#fff3cf',
    sprinkled(104, (i) => flower(0, 0, 34, i * 30)),
    cushion(mint),
    stuck(emoji('tulip'), -166, -414, 74, -10),
    stuck(emoji('butterfly'), 240, 420, 100, 14),
  ),
  cloth(
    '#8f86e8',
    '#d9a5ea',
    stars(),
    cushion(lilac),
    stuck(emoji('crescent-moon'), -166, -414, 74, -14),
    stuck(() => star(0, 0, 90, { fill: gold.main }), 240, 420, 96, 14),
  ),
  cloth(
    '#fff1c9',
    '#ffdcc2',
    rays(),
    cushion(gold),
    stuck(emoji('lollipop'), -166, -414, 74, -10),
    stuck(emoji('cupcake'), 240, 420, 104, 14),
  ),
  cloth(
    '#ffe2d3',
    '#ffc9dc',
    sprinkled(84, (i) => at(0, 0, 0.22, i % 2 ? 180 : 0, path(HEART, { fill: '#fff', opacity: 0.7 }))),
    cushion(peach),
    stuck(emoji('bouquet'), -166, -414, 74, -10),
    stuck(emoji('wrapped-gift'), 240, 420, 96, 14),
  ),
];
const SIGNS = ['strawberry', 'spiral-shell', 'tulip', 'crescent-moon', 'lollipop', 'bouquet'];
/** The cloth as a small picture, with its pattern shown larger. */
export const swatch = (draw: () => string, index: number) => () =>
  clipped(box(-42, -42, 84, 84, 20), scaled(0.135, draw())) +
  box(-42, -42, 84, 84, 20, contour('#fff', 5)) +
  scaled(0.56, emoji(SIGNS[index]!)());
