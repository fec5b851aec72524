/** The talk box and the bubble of stories, and the pictures that they show. */
import { palette, type Tone, tones } from '../../kit/theme/color';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { type Drawing, sticker } from '../items/sticker';
import { edged, flower, heart, pale, rich, shaded, softShadow, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { layerCake } from '../scenes/sweets';
import { at, box, contour, disc, down, each, line, onBothSides, oval, path, round } from '../svg';

const { pink, lilac, gold, mint, sky, rose, peach } = tones;
const pathOf = (name: string) => `res/ui/story/${name}.png`;

const talkBox: Picture = {
  path: pathOf('box'),
  width: 160,
  height: 160,
  bleed: 10,
  grid: [60, 60, 60, 60],
  draw: () =>
    box(11, 16, 138, 138, 38, softShadow(0.4, 3)) +
    box(11, 11, 138, 138, 38, { fill: pale(pink), ...edged(pink, 2.5) }) +
    box(19, 19, 122, 122, 31, { fill: palette.paper, stroke: '#fff', 'stroke-width': 3 }),
};

const nameBox: Picture = {
  path: pathOf('name'),
  width: 176,
  height: 56,
  draw: () =>
    box(10, 5, 156, 44, 22, { fill: rich(pink), ...edged(pink, 2.5) }) +
    box(14, 9, 148, 36, 18, contour('#fff', 2, { opacity: 0.75 })) +
    flower(17, 16, 30, 10),
};

const nextTip: Picture = {
  path: pathOf('next'),
  width: 124,
  height: 44,
  draw: () =>
    box(3, 3, 118, 38, 19, { fill: rich(pink), stroke: '#fff', 'stroke-width': 3 }) +
    path('M94,14 L106,22 L94,30Z', { fill: '#fff', stroke: '#fff', 'stroke-width': 5, 'stroke-linejoin': 'round' }),
};

/** Its tail hangs 20 pixels below the body, and ends 54 pixels from the left edge. */
export const speechBubble = (file: string): Picture => ({
  path: file,
  width: 130,
  height: 86,
  grid: [30, 32, 52, 88],
  draw: () => {
    const shape =
      'M30,3 H100 A27,27 0 0 1 127,30 V36 A27,27 0 0 1 100,63 H82 Q72,78 54,82 Q61,73 59,63 H30 A27,27 0 0 1 3,36 V30 A27,27 0 0 1 30,3Z';
    return path(shape, { fill: palette.paper, stroke: lilac.deep, 'stroke-width': 3, 'stroke-linejoin': 'round' });
  },
});

const spray = () =>
  at(
    -14,
    4,
    1,
    -12,
    box(-20, -18, 40, 62, 12, { fill: shaded(mint) }),
    box(-20, 0, 40, 28, 0, { fill: '#fff' }),
    heart(0, 14, 24, { fill: rose.main }),
    box(-12, -28, 24, 12, 4, { fill: shaded(gold) }),
    box(-7, -42, 17, 15, 4, { fill: shaded(pink) }),
  ) +
  star(10, -38, 15, { fill: gold.main }) +
  heart(32, -40, 20, { fill: pink.main }, 15) +
  flower(34, -14, 26, 0, lilac);

const staff = (tone: Tone, face: string) =>
  at(
    -6,
    0,
    1,
    14,
    box(-4, -4, 8, 56, 4, { fill: shaded(gold) }),
    path('M0,8 L-17,0 V18Z M0,8 L17,0 V18Z', { fill: rose.main }),
    disc(0, 8, 5, { fill: gold.main }),
    heart(0, -22, 66, { fill: shaded(tone) }),
    oval(-17, -19, 5, 3, { fill: '#fff', opacity: 0.55 }),
    oval(17, -19, 5, 3, { fill: '#fff', opacity: 0.55 }),
    line(face, palette.ink, 2.6),
  );
const sleepyStaff = () =>
  staff(lilac, 'M-16,-28 q5,5 10,0 M6,-28 q5,5 10,0 M-2,-16 a2.5,3 0 1 0 0,-0.1') +
  line('M33,-12 h9 l-9,10 h9 M37,-44 h12 l-12,14 h12', sky.main, 4);
const brightStaff = () =>
  staff(rose, 'M-16,-26 q5,-7 10,0 M6,-26 q5,-7 10,0 M-6,-18 q6,8 12,0') +
  star4(-40, 6, 24, gold.main) +
  star4(40, 8, 28, gold.main);

const eye = (x: number, y: number, radius: number) =>
  oval(x, y, radius, radius * 1.15, { fill: palette.ink }) +
  disc(x - radius * 0.3, y - radius * 0.4, radius * 0.4, { fill: '#fff' });
const blush = (x: number, y: number) => oval(x, y, 5.5, 3.5, { fill: pink.main, opacity: 0.8 });

const bee = () =>
  at(26, -24, 1, 30, oval(0, 0, 13, 21, { fill: sky.light })) +
  at(8, -28, 1, -5, oval(0, 0, 13, 21, { fill: down('#fff', sky.light) })) +
  line('M-26,-12 Q-28,-28 -38,-31 M-14,-16 Q-13,-30 -20,-37', gold.line, 3) +
  path('M40,4 L52,12 L39,19Z', { fill: gold.line }) +
  oval(0, 12, 43, 32, { fill: shaded(gold) }) +
  line('M8,-15 Q20,12 8,39 M25,-9 Q34,12 25,33', gold.line, 8) +
  eye(-28, 8, 4.6) +
  eye(-8, 8, 4.6) +
  blush(-33, 18) +
  blush(-3, 18) +
  line('M-23,17 q5,7 10,0', palette.ink, 2.4);

const owl = () =>
  path('M-34,-22 L-36,-47 L-12,-35Z M34,-22 L36,-47 L12,-35Z', { fill: lilac.deep }) +
  onBothSides(at(39, 12, 1, -22, oval(0, 0, 10, 21, { fill: lilac.deep }))) +
  each([-12, 12], (x) => oval(x, 44, 8, 5, { fill: gold.deep })) +
  oval(0, 2, 39, 42, { fill: shaded(lilac) }) +
  oval(0, 23, 23, 18, { fill: '#fff6ea' }) +
  line('M-13,21 q4,5 8,0 M5,21 q4,5 8,0 M-4,30 q4,5 8,0', peach.main, 2) +
  each([-16, 16], (x) => disc(x, -12, 16, { fill: '#fff' }) + eye(x * 0.9, -12, 8) + blush(x * 1.7, 6)) +
  path('M-5,-4 Q0,-8 5,-4 L0,6Z', { fill: gold.deep });

const lullaby = () =>
  path('M-8,-46 a42,42 0 1 0 30,62 a36,36 0 0 1 -30,-62Z', { fill: shaded(gold), transform: 'translate(4 4)' }) +
  at(24, -20, 0.5, 10, drawn.note(pink));

const cakeTower = () =>
  layerCake(0, 46, 84, 25, peach) +
  layerCake(-5, 21, 70, 24, mint) +
  layerCake(4, -3, 56, 23, pink) +
  disc(4, -35, 9, { fill: round([rose.light, rose.deep], 0.35, 0.3, 0.8) });

const DRAWINGS = {
  spray,
  bee,
  owl,
  sleepyStaff,
  staff: brightStaff,
  lullaby,
  cake: emoji('shortcake'),
  cakeTower,
} satisfies Record<string, Drawing>;

const PICTURE_SIZE = 270;

/** The paths of the pictures that stories show. */
export const STORY = Object.fromEntries(Object.keys(DRAWINGS).map((name) => [name, pathOf(name)])) as Record<
  keyof typeof DRAWINGS,
  string
>;

export default [
  talkBox,
  nameBox,
  nextTip,
  speechBubble(pathOf('bubble')),
  ...Object.entries(DRAWINGS).map(([name, drawing]) => sticker(pathOf(name), drawing, PICTURE_SIZE)),
] satisfies Picture[];
