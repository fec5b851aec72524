/** Where magic dolls are made: a nursery with a cradle of light, which is a separate picture. */
import { type Tone, tones } from '../../kit/theme/color';
import { piece } from '../../people/pen';
import { onOval } from '../arranged';
import { edged, flower, heart, pale, rimmed, softShadow, star, star4 } from '../motifs';
import { H, MIDDLE, TOP, W } from '../picture';
import { at, box, contour, disc, down, each, group, moved, onBothSides, oval, path, round } from '../svg';
import { pennants } from './furniture';
import { bush, sunGlow } from './nature';
import { archedWindow, room, WOOD } from './school';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;

/** The middle of the cradle, counted from the middle of the room. The camera moves there while a doll is made. */
export const CRADLE_PLACE = { x: -126, y: -96 };
/** How much larger the room is then. */
export const NEAR = 3.2;

const wood = { fill: pale(WOOD), ...edged(WOOD) };

/** A shelf with toys. */
const shelf = (x: number, y: number) =>
  moved(
    x,
    y,
    box(-84, 0, 168, 12, 6, wood),
    oval(-52, -22, 24, 22, { fill: pale(peach), stroke: '#fff', 'stroke-width': 3 }),
    disc(-68, -40, 8, { fill: peach.main, stroke: '#fff', 'stroke-width': 2 }),
    disc(-36, -40, 8, { fill: peach.main, stroke: '#fff', 'stroke-width': 2 }),
    oval(-60, -24, 2.4, 3, { fill: '#7a4a4a' }),
    oval(-44, -24, 2.4, 3, { fill: '#7a4a4a' }),
    oval(-52, -17, 6, 4, { fill: '#fff' }),
    box(-18, -28, 28, 28, 5, { fill: pale(sky), stroke: '#fff', 'stroke-width': 3 }),
    box(10, -28, 28, 28, 5, { fill: pale(mint), stroke: '#fff', 'stroke-width': 3 }),
    box(-4, -56, 28, 28, 5, { fill: pale(pink), stroke: '#fff', 'stroke-width': 3 }),
    heart(10, -41, 16, { fill: '#fff' }),
    star(61, -22, 44, { fill: pale(gold), stroke: '#fff', 'stroke-width': 6 }),
  );

/** Stars and clouds that hang from the ceiling. */
const mobile = (x: number, length: number, index: number) =>
  path(`M${x},0 V${length}`, { stroke: '#fff', 'stroke-width': 2.5 }) +
  [
    star(x, length + 16, 40, { fill: pale(gold), stroke: '#fff', 'stroke-width': 7 }),
    heart(x, length + 14, 32, { fill: pale(pink), stroke: '#fff', 'stroke-width': 7 }),
    flower(x, length + 14, 38, 0, lilac),
  ][index % 3];
const HORIZON = H / 2 - 150;
const WALL = { ...pink, light: '#fff2f8', main: '#ffd3e6' };

/** The walls, the floor and the sunlight on them. */
const walls = () => room(HORIZON, WALL, ['#ffeede', '#fbd6c2']) + sunGlow(MIDDLE + 118, TOP + 170, 290);
const decorations = () =>
  archedWindow(MIDDLE + 118, TOP + 190, 150) +
  shelf(MIDDLE - 176, TOP + 190) +
  pennants(0, TOP + 8, MIDDLE, TOP + 12, 9) +
  pennants(MIDDLE, TOP + 12, W, TOP + 8, 9) +
  each([70, 150, 262, 600, 700], (x, index) => mobile(x, TOP + 70 + ((index * 37) % 60), index)) +
  each(
    [26, W - 26],
    (x) => bush(x, HORIZON - 24, 84) + flower(x - 16, HORIZON - 46, 30) + flower(x + 20, HORIZON - 26, 26, 20, rose),
  );

/** The babies' toys beside the rug: a ball, bricks and a ring tower. Only wide screens show them. */
const toys = () => {
  const white = { stroke: '#fff', 'stroke-width': 4 };
  const left = 44;
  const right = W - 46;
  const y = H / 2 + 330;
  return (
    oval(left, y + 44, 46, 9, softShadow(0.25, 4, '#a2698c')) +
    disc(left, y, 44, { fill: pale(sky), ...white }) +
    path(
      `M${left - 40},${y - 18} Q${left},${y + 6} ${left + 40},${y - 18} V${y + 14} Q${left},${y + 38} ${left - 40},${y + 14}Z`,
      { fill: down('#fff', gold.light) },
    ) +
    star(left, y + 10, 32, { fill: rose.main }) +
    oval(right, y + 44, 54, 9, softShadow(0.25, 4, '#a2698c')) +
    each([rose, gold, mint, sky], (tone, index) =>
      box(right - 48 + index * 8, y + 20 - index * 25, 96 - index * 16, 24, 12, { fill: pale(tone), ...white }),
    ) +
    disc(right, y - 66, 15, { fill: pale(lilac), ...white })
  );
};

/** The rug for the babies, and the carpet of light under the cradle. */
const rugs = () =>
  oval(MIDDLE, H / 2 + 214, 350, 244, { fill: round(['#a2698c/.3', '#a2698c/.22', '#a2698c/0']) }) +
  onOval(MIDDLE, H / 2 + 204, 336, 232, 44, (x, y, i) =>
    oval(x, y, 25, 20, { fill: i % 2 ? '#ffffff' : lilac.light }),
  ) +
  oval(MIDDLE, H / 2 + 204, 334, 230, { fill: down('#f4ecff', '#e6dbff') }) +
  oval(MIDDLE, H / 2 + 204, 300, 202, contour('#fff', 6, { 'stroke-dasharray': '20 14' })) +
  oval(MIDDLE, H / 2 + 204, 236, 154, { fill: down('#fff8fd/.85', '#ffe6f3/.85') }) +
  onOval(MIDDLE, H / 2 + 204, 268, 178, 22, (x, y, i) =>
    i % 2 ? flower(x, y, 30, i * 20, [rose, lilac, sky][i % 3]) : heart(x, y, 20, { fill: pink.main }),
  ) +
  toys() +
  moved(
    MIDDLE + CRADLE_PLACE.x,
    H / 2 + CRADLE_PLACE.y + 58,
    oval(0, 4, 104, 28, { fill: round(['#a2698c/.4', '#a2698c/.3', '#a2698c/0']) }),
    oval(0, 0, 92, 23, { fill: down('#fff3c9', gold.light), stroke: '#fff', 'stroke-width': 3 }),
    oval(0, 0, 76, 17, contour(gold.main, 1.6, { 'stroke-dasharray': '7 5' })),
    onOval(0, 0, 84, 20, 8, (x, y) => star4(x, y, 9)),
  );

export const nursery = () => walls() + decorations() + rugs();

/** The part of the room around the cradle that fills any screen when the camera is close, in units of the screen. */
export const nearCradle = () =>
  group(
    {
      transform: `translate(${MIDDLE} ${H / 2}) scale(${NEAR}) translate(${-MIDDLE - CRADLE_PLACE.x} ${-H / 2 - CRADLE_PLACE.y})`,
    },
    walls(),
    rugs(),
  );

export const CRADLE = { width: 300, height: 336 };
/** A bud of light between petals, on a golden foot. */
export function cradle(): string {
  const leaf = 'M0,0 C-36,-10 -70,-46 -84,-92 C-40,-90 -4,-60 0,0Z';
  const petal = 'M0,0 C-62,-10 -66,-96 0,-150 C66,-96 62,-10 0,0Z';
  const big = (turn: number, size: number, tone: Tone) => at(150, 262, size, turn, piece(petal, tone));
  return (
    oval(150, 318, 96, 14, softShadow(0.28, 5, '#a2698c')) +
    path('M118,250 C118,286 108,298 84,312 Q150,328 216,312 C192,298 182,286 182,250Z', rimmed(gold, 3)) +
    moved(150, 276, onBothSides(piece(leaf, mint))) +
    big(-40, 1.2, lilac) +
    big(40, 1.2, lilac) +
    oval(150, 150, 120, 130, { fill: round(['#fff6c0/.9', '#ffeec0/.45', '#ffffff/0']) }) +
    oval(150, 158, 66, 84, {
      fill: round(['#ffffff', '#fff8d6', '#ffe6a8'], 0.42, 0.36, 0.75),
      stroke: gold.main,
      'stroke-width': 3.5,
    }) +
    heart(150, 146, 56, { fill: pale(rose), stroke: '#fff', 'stroke-width': 6 }) +
    star4(126, 104, 30) +
    star4(182, 186, 22) +
    star4(176, 112, 16) +
    big(-66, 0.96, pink) +
    big(66, 0.96, pink) +
    big(-30, 0.78, pink) +
    big(30, 0.78, pink) +
    big(0, 0.56, pink) +
    star(150, 28, 44, { fill: pale(gold), stroke: '#fff', 'stroke-width': 7 })
  );
}
