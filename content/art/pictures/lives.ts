/** The life story: its garden and its tree, what falls, the endings, and the card that hides them. */
import { type Tone, tones } from '../../kit/theme/color';
import { categories, choicePicture, choices } from '../../lives/choices';
import { endingPicture, endings } from '../../lives/endings';
import { CARD, endingCard, frameOf } from '../../lives/scenes';
import { inside } from '../../people/pen';
import { namesOf } from '../../pipeline/namesOf';
import { staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { letters } from '../letters';
import { eyeLights, flower, heart, pale, softShadow, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { pianoGarden } from '../scenes/pianoGarden';
import { at, disc, down, each, line, oval, path, round } from '../svg';

const pathOf = (name: string) => `res/ui/zhenzhen_life/${name}.png`;
const { gold, lilac, mint, pink, rose, sky } = tones;

// The choices: bubbles in the colour of their category, with its small sign on them.

const BUBBLE = 176;
function bubble({ category, thing }: (typeof choices)[number]): string {
  const { tone, sign } = categories[category];
  const { light, main, deep } = tones[tone];
  const middle = BUBBLE / 2;
  return (
    disc(middle, middle + 6, 78, softShadow(0.3, 5, deep)) +
    disc(middle, middle, 80, { fill: '#fff' }) +
    disc(middle, middle, 74, {
      fill: round(['#ffffff', light, main], 0.45, 0.4, 0.62),
      stroke: deep,
      'stroke-width': 3,
    }) +
    stuck(emoji(thing, { grey: 330 }), middle, middle - 4, 94) +
    eyeLights(40, 36, 40) +
    disc(140, 140, 29, { fill: '#fff', stroke: deep, 'stroke-width': 3 }) +
    at(140, 140, 0.38, 0, sign())
  );
}
const bubbles = choices.map(
  (choice, index): Picture => ({
    path: choicePicture(index),
    width: BUBBLE,
    height: BUBBLE,
    draw: () => bubble(choice),
  }),
);

// The tree. At the end, everything that was caught hangs on it.

const TRUNK = {
  fill: down('#f0c7a0', '#c98f6c', '#a86d56'),
  stroke: '#8a5240',
  'stroke-width': 4,
  'stroke-linejoin': 'round',
};
/** The middle and the radius of each ball of leaves in a crown. */
const LEAVES = [
  [-62, 18, 44],
  [-34, -30, 50],
  [26, -42, 54],
  [66, 8, 46],
  [0, 22, 56],
] as const;
const crown = (x: number, y: number, size: number, { light, main, deep }: Tone) =>
  at(
    x,
    y,
    size / 100,
    0,
    each(LEAVES, ([cx, cy, r]) => disc(cx, cy + 7, r + 2, { fill: deep })),
    each(LEAVES, ([cx, cy, r]) => disc(cx, cy, r, { fill: down(light, main) })),
  );
const sapling = () =>
  oval(60, 138, 44, 9, { fill: '#4a9c78', opacity: 0.35 }) +
  path('M55,138 Q58,96 58,70 H64 Q63,100 67,138Z', TRUNK) +
  crown(60, 52, 46, mint) +
  flower(44, 42, 17) +
  flower(78, 56, 15) +
  star4(92, 20, 16);
const grownTree = () =>
  oval(190, 384, 130, 20, { fill: '#4a9c78', opacity: 0.35 }) +
  path(
    'M152,384 Q176,320 172,232 L130,180 L146,168 L186,206 L232,162 L248,176 L210,232 Q208,320 232,384 Q190,372 152,384Z',
    TRUNK,
  ) +
  crown(110, 176, 92, mint) +
  crown(276, 176, 92, mint) +
  crown(192, 114, 112, { ...mint, main: '#a4ebc2' }) +
  each(
    [
      [70, 130, 34],
      [150, 60, 38],
      [238, 66, 34],
      [318, 140, 36],
      [130, 170, 30],
      [252, 190, 32],
      [196, 130, 30],
    ],
    ([x, y, size]) => flower(x, y, size, x, pink),
  ) +
  each(
    [
      [categories.music, 98, 200, -8],
      [categories.wisdom, 194, 186, 0],
      [categories.kindness, 292, 206, 8],
    ],
    ([{ sign }, x, y, turn]) =>
      path(`M${x},${y - 46} V${y - 20}`, { stroke: gold.deep, 'stroke-width': 3 }) + stuck(sign, x, y, 50, turn),
  ) +
  each(
    [
      [46, 70, 24],
      [340, 80, 28],
      [190, 18, 22],
    ],
    ([x, y, size]) => star4(x, y, size),
  );

// The card that is scratched open, and the picture of endings that were never seen.

const pattern = (opacity: number) =>
  staggered(6, 30, 88, 88, 5, 6, (x, y, i) =>
    i % 3
      ? star(x, y, 32, { fill: '#ffffff', opacity }, i * 20)
      : heart(x, y, 32, { fill: '#ffffff', opacity }, i * 13),
  );
const cover = () =>
  path(frameOf(2, 34), { fill: down('#f4eaff', '#d9c4fa', '#bda0ee'), stroke: '#fff', 'stroke-width': 4 }) +
  inside(frameOf(13, 24), pattern(0.5)) +
  line(frameOf(16, 22), '#fff', 4, { 'stroke-dasharray': '2 13' }) +
  stuck(emoji('wrapped-gift'), 200, 200, 150) +
  letters('刮一刮', 200, 350, 62, rose);
const unseen = () =>
  path(frameOf(2, 34), { fill: down('#f7f2ff', '#e6dbf8'), stroke: lilac.main, 'stroke-width': 3 }) +
  inside(frameOf(13, 24), path(frameOf(13, 24), { fill: down('#ded0f6', '#c8b6ec') }), pattern(0.35)) +
  letters('？', 200, 318, 190, lilac);

const newMark = () =>
  star(64, 60, 116, { fill: pale(gold), stroke: '#fff', 'stroke-width': 9, 'stroke-linejoin': 'round' }, -8) +
  letters('新结局', 64, 74, 34, rose, -8);

const hand = () =>
  line('M14,88 Q60,52 96,76 T180,50', '#fff', 15, { opacity: 0.8 }) +
  stuck(emoji('backhand-index-pointing-up'), 150, 84, 80, -24);

/** The sign of each kind of choice, for the explanations. */
const signs = Object.entries(categories).map(
  ([name, { tone, sign }]): Picture => ({
    path: pathOf(`sign_${name}`),
    width: 52,
    height: 52,
    draw: () =>
      disc(26, 26, 23, { fill: '#fff', stroke: tones[tone].deep, 'stroke-width': 3 }) + at(26, 26, 0.31, 0, sign()),
  }),
);

const title = () =>
  // Characters with this many strokes are drawn like small ones, so that they stay readable.
  at(190, 78, 78 / 59, 0, letters('蓁蓁人生', 0, 0, 59, rose)) +
  stuck(categories.music.sign, 352, 26, 50, 12) +
  star4(20, 22, 26, sky.light);

export default [
  { path: 'res/ui/zhenzhen_life/bg.jpg', ...FULL_SCREEN, draw: pianoGarden },
  { path: pathOf('title'), width: 380, height: 108, draw: title },
  { path: pathOf('tree_small'), width: 120, height: 150, draw: sapling, isEnlarged: true },
  { path: pathOf('tree_big'), width: 384, height: 408, draw: grownTree },
  { path: pathOf('cover'), ...CARD, draw: cover },
  { path: pathOf('unseen'), ...CARD, draw: unseen },
  { path: pathOf('new'), width: 128, height: 124, draw: newMark },
  { path: pathOf('hand'), width: 200, height: 130, draw: hand },
  ...signs,
  ...bubbles,
  ...namesOf(endings).map(
    (name): Picture => ({
      path: endingPicture(name),
      ...CARD,
      draw: () => endingCard(name),
    }),
  ),
] satisfies Picture[];
