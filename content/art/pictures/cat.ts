/** The lucky cat's shop: a house with ears, where the cat sits in the window, and the jar that it fills with coins. */
import { apricot, fur, mauve, pad } from '../../animals/cat/colors';
import { type Tone, tones } from '../../kit/theme/color';
import { inside, line } from '../../people/pen';
import { staggered } from '../arranged';
import { pawPrint } from '../items/catGoods';
import { drawn } from '../items/drawn';
import { emoji } from '../items/emoji';
import { type Drawing, stuck } from '../items/sticker';
import { bow, edged, heart, pale, rimmed, shaded, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { pennants } from '../scenes/furniture';
import { at, box, disc, down, mirrored, moved, onBothSides, oval, path, round, scaled, times } from '../svg';

const { gold, lilac, rose, sky } = tones;
const WIDTH = 548;
/** The thickness of the house's walls. */
const WALL = 16;
const edge = edged(fur, 3);

// The window.

const HOUSE = { height: 340, roof: 40 };
const FACADE = `M1.5,380 V168 C1.5,84 70,${HOUSE.roof} 150,${HOUSE.roof} H398 C478,${HOUSE.roof} 546.5,84 546.5,168 V380Z`;
const WINDOW = 'M16,380 V168 C16,98 76,56 152,56 H396 C472,56 532,98 532,168 V380Z';

const ear = (tone: Tone) =>
  scaled(
    1.25,
    path('M-34,36 C-33,-8 -16,-50 2,-58 C13,-62 22,-54 28,-40 C37,-18 41,4 40,40Z', {
      fill: pale(tone),
      ...edge,
      'stroke-width': 2.4,
    }),
    path('M-19,36 C-17,0 -6,-30 5,-38 C12,-40 18,-30 22,-18 C27,-4 28,12 27,38Z', { fill: pale(pad) }),
  );

const house: Picture = {
  path: 'res/ui/cat/house.png',
  width: WIDTH,
  height: HOUSE.height,
  draw: () =>
    at(88, 66, 1, -24, mirrored(ear(apricot))) +
    at(460, 66, 1, 24, ear(mauve)) +
    path(FACADE, { fill: pale(fur), ...edge }) +
    inside(
      FACADE,
      path('M0,0 H226 C214,66 150,58 128,92 C96,108 60,120 46,170 C34,196 20,190 0,210Z', { fill: apricot.main }),
      path('M548,0 H380 C386,50 420,56 436,84 C470,98 506,120 512,168 C520,190 536,186 548,200Z', { fill: mauve.main }),
    ) +
    path(WINDOW, { fill: down('#cdb8f8', '#ecd3fa', '#ffe3ee', '#fff1da'), ...edge }) +
    inside(
      WINDOW,
      oval(250, 250, 230, 190, { fill: round(['#fffbe4', '#fff6dd/.7', '#fff6dd/0']) }),
      staggered(40, 100, 70, 62, 8, 5, (x, y, index) => pawPrint(x, y, 17, (index % 8) * 23 - 60)),
      path('M10,60 H538 V84 H10Z', softShadow(0.4, 5)),
      pennants(18, 80, 274, 80, 5, 36),
      pennants(274, 80, 530, 80, 5, 36),
      star4(150, 150, 22),
      star4(372, 178, 16),
    ),
};

/** The wall around the shelves can be stretched to their height. */
const wall: Picture = {
  path: 'res/ui/cat/wall.png',
  width: WIDTH,
  height: 120,
  grid: [20, 30, 60, 30],
  draw: () =>
    path('M1.5,-10 H546.5 V92 Q546.5,118.5 520,118.5 H28 Q1.5,118.5 1.5,92Z', {
      fill: down(fur.main, fur.main, fur.deep),
      ...edge,
    }) +
    path(
      `M${WALL},-10 H${WIDTH - WALL} V86 Q${WIDTH - WALL},102 ${WIDTH - WALL - 16},102 H${WALL + 16} Q${WALL},102 ${WALL},86Z`,
      { fill: down('#e3cdfa', '#ffe2ef'), ...edge },
    ) +
    times(12, (index) => box(38 + index * 42, 0, 21, 101, 0, { fill: '#fff', opacity: 0.32 })),
};

/** Where the shelf has nothing to sell, the arched recesses show things for cats. */
const recess = (column: number, thing: Drawing) =>
  moved(
    83 + column * 166,
    112,
    path('M-66,100 V-34 A66,66 0 0 1 66,-34 V100Z', {
      fill: down('#cdb6f6', '#f6e6ff', '#fff3f9'),
      stroke: '#fff',
      'stroke-width': 5,
    }),
    box(-40, 84, 80, 12, 6, { fill: shaded(gold) }),
    star4(-30, -58, 14),
    star4(28, -66, 10),
    stuck(thing, 0, 28, 102),
  );
const recesses: Picture = {
  path: 'res/ui/cat/recesses.png',
  width: 498,
  height: 216,
  draw: () => recess(0, emoji('yarn', { turn: 300 })) + recess(1, emoji('baby-bottle')) + recess(2, emoji('fish')),
};

/** The board in front of the window. */
const counter: Picture = {
  path: 'res/ui/cat/counter.png',
  width: 572,
  height: 104,
  draw: () =>
    box(14, 22, 544, 78, 16, softShadow(0.35, 4)) +
    box(10, 10, 552, 84, 18, {
      fill: down(lilac.main, lilac.main, lilac.deep),
      ...edged(lilac, 3),
    }) +
    times(23, (index) =>
      path(`M${16 + index * 23.5},14 h23.5 v7 a11.75,9 0 0 1 -23.5,0Z`, {
        fill: '#fff',
        stroke: lilac.light,
        'stroke-width': 2,
      }),
    ) +
    box(2, 3, 568, 16, 8, rimmed(gold, 2.5)) +
    box(14, 6.5, 540, 4, 2, { fill: '#fff', opacity: 0.6 }),
};

/** The bubble for the cat's words. The tip points at the cat. */
const bubble: Picture = {
  path: 'res/ui/cat/bubble.png',
  width: 122,
  height: 100,
  draw: () =>
    path('M24,2 H88 Q110,2 110,24 V56 L121,70 L104,74 Q98,84 86,84 H24 Q2,84 2,62 V24 Q2,2 24,2Z', {
      fill: '#fff',
      stroke: lilac.deep,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
};

// The jar.

const JAR = { width: 128, height: 152 };
const GLASS = 'M36,34 H92 C92,46 120,50 120,76 V124 Q120,148 98,148 H30 Q8,148 8,124 V76 C8,50 36,46 36,34Z';
const jar = (name: string, draw: () => string): Picture => ({ path: `res/ui/cat/${name}.png`, ...JAR, draw });

const heapOfCoins = () =>
  staggered(4, 150, 28, -15, 5, 8, (x, y, index) =>
    at(x, y, 0.36, ((index * 5) % 7) * 12 - 36, disc(0, 0, 47, { fill: '#d97f2a' }), drawn.coin()),
  );

const jars = [
  jar('jar', () => path(GLASS, { fill: down('#f4fbff', '#cfe6ff', '#b9d4fb'), opacity: 0.85 })),
  jar('jar_coins', () => inside(GLASS, heapOfCoins())),
  jar(
    'jar_glass',
    () =>
      inside(GLASS, oval(112, 108, 14, 46, { fill: sky.deep, opacity: 0.22 })) +
      line(GLASS, sky.line, 3) +
      line('M20,78 V118', '#fff', 7, { opacity: 0.9 }) +
      line('M20,130 V132', '#fff', 7, { opacity: 0.9 }) +
      box(30, 22, 68, 15, 7.5, rimmed(rose, 2.6)) +
      lidEars() +
      bow(64, 44, 44, gold),
  ),
];
/** The lid has ears, like everything here. */
function lidEars() {
  const one = path('M8,24 C9,8 18,-2 24,-2 C31,-1 34,12 34,24Z', {
    fill: rose.main,
    stroke: rose.line,
    'stroke-width': 2.6,
  });
  return at(64, 4, 0.85, 0, onBothSides(one)) + heart(64, 29.5, 9, { fill: '#fff' });
}

export default [house, wall, recesses, counter, bubble, ...jars] satisfies Picture[];
