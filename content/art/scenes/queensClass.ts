/** The queen's class at dusk: magic is taught here, under a tall window with the moon. */
import { type Tone, tones } from '../../kit/theme/color';
import { onOval, staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { crown, edged, eyeLights, heart, pale, rimmed, shaded, softShadow, star, star4 } from '../motifs';
import { H, MIDDLE, TOP, W } from '../picture';
import {
  at,
  box,
  contour,
  disc,
  down,
  each,
  filled,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  ring,
  round,
  times,
} from '../svg';
import { curtain, joints, pennants } from './furniture';
import { castle, cloud, sparkles } from './nature';

/** Where wall and floor meet. */
const FLOOR = TOP + 620;
const { gold, lilac, pink, rose, sky, mint } = tones;
const DUSK: Tone = { light: '#b9a4f4', main: '#8f78dc', deep: '#6f58c0', line: '#4b3790' };

const wall = () =>
  filled(W, FLOOR, down('#6f5ac8', '#8e76dc', '#b394ea', '#d9aeea')) +
  staggered(0, TOP + 40, 96, 72, 9, 9, (x, y) =>
    at(x, y, 0.3, 0, path('M0,-50 L34,0 L0,50 L-34,0Z', { fill: '#fff', opacity: 0.09 })),
  );

/** The window; behind it the moon rises over the castle. */
const moonlight = () => {
  const outline = 'M-128,330 V-60 C-128,-150 -50,-190 0,-236 C50,-190 128,-150 128,-60 V330Z';
  return moved(
    MIDDLE,
    TOP + 268,
    path(outline, { fill: down('#4f46b4', '#7a6cd8', '#c493e6', '#ffc4e0') }),
    disc(0, -60, 130, { fill: round(['#fff6d0/.75', '#fff6d0/0']) }),
    disc(0, -60, 58, { fill: round(['#ffffff', '#fff6cf', '#ffe08e'], 0.4, 0.35, 0.75) }),
    oval(-16, -74, 9, 7, { fill: '#ffe9ad' }),
    oval(18, -44, 12, 9, { fill: '#ffe9ad' }),
    cloud(-62, 40, 34, 0.55),
    cloud(66, 8, 26, 0.5),
    castle(0, 310, 190, DUSK, 0.95),
    times(12, (i) => star4(((i * 61) % 210) - 105, -170 + ((i * 47) % 190), 8 + (i % 3) * 5, '#fff', 0.85)),
    line(`${outline} M0,-236 V330 M-128,-40 H128 M-128,150 H128`, '#fff', 12),
    line(outline, gold.main, 4),
    crown(0, -246, 76),
  );
};

/** A shelf with bottles, books and a ball. */
const shelf = (x: number, y: number, things: readonly string[]) =>
  moved(
    x,
    y,
    each(things, (name, i) => at(-58 + i * 58, -30, 0.62, 0, emoji(name)())),
    box(-96, 0, 192, 14, 6, { fill: down('#f6d7ff', lilac.main, lilac.deep), ...edged(DUSK) }),
  );

/** A candle that floats in the air. */
const candle = (x: number, y: number) =>
  moved(
    x,
    y,
    disc(0, -36, 44, { fill: round(['#fff1b8/.8', '#ffe08e/0']) }),
    box(-8, -16, 16, 46, 6, { fill: down('#ffffff', '#f3e2ff') }),
    path('M0,-46 C10,-32 8,-20 0,-18 C-8,-20 -10,-32 0,-46Z', { fill: down('#fffbe0', gold.main, gold.deep) }),
  );

/** The circle on the floor for trying out spells. */
const circle = () =>
  moved(
    MIDDLE,
    FLOOR + 226,
    group(
      { transform: 'scale(1 .42)' },
      disc(0, 0, 330, { fill: round(['#fff/.5', '#ffd9f4/.35', '#fff/0']) }),
      ring(0, 0, 290, '#fff', 9, { opacity: 0.8 }),
      ring(0, 0, 258, gold.light, 4, { 'stroke-dasharray': '26 14' }),
      star(0, 0, 470, contour('#fff', 1.6, { opacity: 0.75 })),
      onOval(0, 0, 274, 274, 10, (x, y, i) =>
        i % 2 ? star4(x, y, 46, gold.light) : heart(x, y, 34, { fill: '#fff' }),
      ),
    ),
  );

const floor = () =>
  box(0, FLOOR, W, H - FLOOR, 0, { fill: down('#c9a2ea', '#b48fe6', '#9a7fdf') }) +
  joints(FLOOR, 13, { back: 70, front: 200 }, { 'stroke-width': 3, opacity: 0.2 }) +
  times(5, (i) => box(0, FLOOR + 20 + i * i * 28, W, 3, 0, { fill: '#fff', opacity: 0.18 })) +
  box(0, FLOOR - 18, W, 26, 0, { fill: down('#f3dcff', lilac.main), stroke: DUSK.main, 'stroke-width': 2 });

const drape = () =>
  curtain(
    [
      [0, 190],
      [TOP + 260, 130],
      [TOP + 420, 74],
      [FLOOR + 20, 104],
    ],
    5,
    rose,
  ) +
  oval(54, TOP + 420, 62, 13, { fill: shaded(gold) }) +
  heart(58, TOP + 424, 30, { fill: gold.main, stroke: gold.line, 'stroke-width': 4 });

export const queensClass = () =>
  wall() +
  moonlight() +
  shelf(204, TOP + 300, ['crystal-ball', 'blue-book', 'test-tube']) +
  shelf(W - 204, TOP + 300, ['potted-plant', 'green-book', 'alembic']) +
  shelf(204, TOP + 430, ['books', 'candle', 'gem-stone']) +
  shelf(W - 204, TOP + 430, ['scroll', 'hourglass-done', 'magic-wand']) +
  floor() +
  circle() +
  onBothSides(drape(), W) +
  pennants(0, TOP + 4, W, TOP + 4, 18) +
  candle(160, TOP + 170) +
  candle(W - 160, TOP + 150) +
  candle(262, TOP + 96) +
  candle(W - 254, TOP + 80) +
  sparkles(7, 40, W, H, TOP) +
  oval(MIDDLE, H, W * 0.8, 150, softShadow(0.25, 30, '#5a46ac'));

/** An eye as large and bright as those of the dolls. */
const eye = (x: number) =>
  moved(
    x,
    0,
    oval(0, 0, 30, 34, { fill: '#fff', stroke: '#5b3fae', 'stroke-width': 5 }),
    oval(0, 3, 22, 27, { fill: down('#6d45c9', '#b07cf2', '#ffc2ea') }),
    oval(0, 2, 10, 13, { fill: '#3f2686' }),
    eyeLights(-7, -9, 26),
    line('M-31,-12 C-26,-46 26,-46 31,-12', '#5b3fae', 8),
  );

/** An ear of the hood, for the right side. */
const ear = () =>
  path('M52,-160 C70,-232 112,-252 126,-240 C142,-226 146,-160 120,-102Z', {
    fill: down('#b79cf6', '#8e72e0'),
    stroke: '#e2d3ff',
    'stroke-width': 6,
    'stroke-linejoin': 'round',
  }) + path('M80,-160 C90,-200 108,-218 116,-212 C124,-200 124,-162 110,-130Z', { fill: pale(pink) });

/**
 * A character in a wide hood with ears; only her eyes are visible. Drawn around 0, 0, which is the middle of the face.
 */
export const stranger = () =>
  oval(0, 40, 240, 300, { fill: round(['#ffe0ff/.8', '#d3b4ff/.4', '#c9a8ff/0']) }) +
  onBothSides(ear()) +
  path(
    'M0,-178 C96,-172 142,-88 138,4 C138,60 172,110 196,250 L-196,250 C-172,110 -138,60 -138,4 C-142,-88 -96,-172 0,-178Z',
    {
      fill: down('#b79cf6', '#8e72e0', '#7a60d0', '#7a60d0', '#7a60d0/0'),
      stroke: down('#e2d3ff', '#e2d3ff', '#e2d3ff/.6', '#e2d3ff/0'),
      'stroke-width': 6,
      'stroke-linejoin': 'round',
    },
  ) +
  path('M0,-112 C72,-108 100,-56 96,2 C92,64 46,92 0,94 C-46,92 -92,64 -96,2 C-100,-56 -72,-108 0,-112Z', {
    fill: down('#6a50c2', '#8c70de', '#b795f2'),
    stroke: '#e2d3ff',
    'stroke-width': 5,
  }) +
  path('M-138,70 C-70,130 70,130 138,70 C120,150 60,176 0,176 C-60,176 -120,150 -138,70Z', {
    fill: down('#cbb4ff', '#9a80e8'),
  }) +
  eye(-42) +
  eye(42) +
  each([-68, 68], (x) => oval(x, 42, 17, 10, { fill: rose.light, opacity: 0.85 })) +
  line('M-11,52 Q0,64 11,52', '#4a2d96', 6) +
  star(0, 128, 50, rimmed(gold, 5)) +
  each(
    [
      [-150, -60, mint.light],
      [152, -70, pink.light],
      [160, 40, sky.light],
    ],
    ([x, y, color]) => star4(x, y, 26, color),
  );
