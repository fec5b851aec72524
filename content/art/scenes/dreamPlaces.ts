/** Where a dream may lead: eight small places, each drawn in a frame of `PLACE`. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { alongCord, cord, onArch } from '../arranged';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { flower, heart, pale, rich, star4 } from '../motifs';
import { at, blur, box, contour, disc, down, each, filled, line, moved, oval, path, round, times } from '../svg';
import { bush, castle, cloud } from './nature';

export const PLACE = { width: 216, height: 172 };
const { width: W, height: H } = PLACE;
const MIDDLE = W / 2;
const { gold, lilac, peach, pink, rose, sky } = tones;

const air = (...colors: string[]) => filled(W, H, down(...colors));
const ground = (y: number, ...colors: string[]) =>
  path(`M0,${y + 8} Q${MIDDLE},${y - 10} ${W},${y + 8} V${H} H0Z`, { fill: down(...colors) });
const stars = (seed: number, count: number, height = H) => {
  const roll = dice(seed);
  return times(count, () => star4(roll() * W, roll() * height, 5 + roll() * 9, '#fff', 0.5 + roll() * 0.5));
};

/** A pavilion with turned-up eaves. Its foot stands at y. */
function pavilion(y: number, roof: Tone, wall: Tone): string {
  const eaves = (top: number, half: number) =>
    path(
      `M${-half},${top + 22} Q${-half * 0.5},${top + 16} ${-half * 0.34},${top} H${half * 0.34} Q${half * 0.5},${top + 16} ${half},${top + 22} Q${half * 0.5},${top + 30} 0,${top + 28} Q${-half * 0.5},${top + 30} ${-half},${top + 22}Z`,
      { fill: rich(roof), stroke: '#fff', 'stroke-width': 2, 'stroke-linejoin': 'round' },
    );
  const storey = (top: number, half: number) =>
    box(-half, top, half * 2, 32, 0, { fill: down(wall.light, '#fff8ec') }) +
    each([-half, -half / 3, half / 3 - 6, half - 6], (left) => box(left, top, 6, 32, 2, { fill: rich(rose) }));
  return at(
    MIDDLE,
    y,
    134 / 130,
    0,
    box(-58, -8, 116, 10, 4, { fill: down('#fff', wall.light) }),
    storey(-40, 44),
    eaves(-66, 74),
    storey(-92, 28),
    eaves(-118, 52),
    oval(0, -122, 6, 8, { fill: gold.main }),
  );
}

const lanterns = (y: number, ...colors: readonly Tone[]) =>
  line(cord([0, y], [W, y], 13), gold.light, 2) +
  alongCord([0, y], [W, y], 13, colors.length, (x, top, i) => {
    const { light, main } = colors[i]!;
    return moved(
      x,
      top + 10,
      disc(0, 0, 20, { fill: round([`${gold.light}/.7`, `${gold.light}/0`]) }),
      oval(0, 0, 10, 9, { fill: down(light, main) }),
      path('M-5,-10 h10 M-5,10 h10 M0,10 v7', { stroke: gold.deep, 'stroke-width': 2.4 }),
    );
  });

const PLACES = {
  /** A lake of ice under a winter sky. */
  rink: () =>
    air('#a9c8ff', '#d6e6ff', '#fff2fb') +
    each(
      [
        [18, 92, 62],
        [54, 86, 44],
        [168, 88, 50],
        [202, 92, 66],
      ],
      ([x, y, size]) =>
        path(
          `M${x},${y - size} l${size * 0.34},${size * 0.5} h${-size * 0.14} l${size * 0.24},${size * 0.5} h${-size * 0.88} l${size * 0.24},${-size * 0.5} h${-size * 0.14}Z`,
          { fill: down('#ffffff', '#b9e4e4', '#7cc3c6') },
        ),
    ) +
    ground(92, '#ffffff', '#dbe9ff') +
    oval(MIDDLE, 134, 98, 34, { fill: down('#f2fbff', '#a8d6ff'), stroke: '#fff', 'stroke-width': 5 }) +
    line('M40,130 C80,112 120,150 176,126 M62,148 C92,138 122,158 150,146', '#fff', 3) +
    stuck(emoji('ice-skate'), MIDDLE, 96, 76, -8) +
    stars(4, 18, 90),
  /** A pavilion by day, among blossoms. */
  pavilion: () =>
    air('#ffd6e8', '#fff0e4') +
    cloud(40, 34, 24) +
    cloud(184, 46, 28) +
    ground(134, '#d6f4cf', '#94d9b2') +
    pavilion(146, lilac, peach) +
    each([20, 196], (x) => bush(x, 150, 28, ['#ffd9ea', '#ffa4ca'])) +
    each(
      [
        [52, 154, 20],
        [166, 156, 22],
        [190, 128, 14],
      ],
      ([x, y, size]) => flower(x, y, size),
    ),
  /** The same pavilion at night, with its lanterns lit. */
  nightPavilion: () =>
    air('#3d2f92', '#7a58cc', '#e39fe0') +
    stars(7, 26, 110) +
    path('M176,20 a22,22 0 1 0 14,38 a19,19 0 0 1 -14,-38Z', { fill: down('#fffbe0', gold.main) }) +
    ground(136, '#8f7ad8', '#5a45a8') +
    pavilion(148, sky, gold) +
    lanterns(10, rose, gold, pink, gold, rose),
  /** An arch of flowers, and a carpet that leads there. */
  wedding: () =>
    air('#ffe3ef', '#fff7ee') +
    ground(120, '#fff', '#ffe0ec') +
    path(`M${MIDDLE - 20},118 h40 l34,54 h-108Z`, { fill: pale(rose) }) +
    line(`M${MIDDLE - 56},128 V78 a56,54 0 0 1 112,0 V128`, '#fff', 12) +
    onArch(MIDDLE, 80, 56, 54, 13, (x, y, i) => flower(x, y, i % 2 ? 24 : 19)) +
    heart(MIDDLE, 82, 38, { fill: down(pink.light, rose.main), stroke: '#fff', 'stroke-width': 8 }) +
    each([26, 190], (x) => bush(x, 148, 26, ['#fff', '#ffc4dc'])) +
    stars(3, 12, 80),
  /** Battlements in the evening sun, with flags. */
  wall: () =>
    air('#ffc58f', '#ffe3b8', '#fff2dc') +
    disc(150, 62, 30, { fill: round(['#fff', '#fff3c0', '#ffe08a']) }) +
    castle(58, 106, 92, lilac) +
    path(`M0,100 ${times(9, (i) => `H${i * 26 + 13} v-14 H${i * 26 + 26} v14 `)} V${H} H0Z`, {
      fill: down('#f6d3b4', '#d99f86'),
      stroke: '#fff',
      'stroke-width': 2,
    }) +
    times(5, (row) =>
      times(6, (column) =>
        box(column * 44 - (row % 2) * 22, 106 + row * 15, 40, 12, 3, { fill: '#fff', opacity: 0.22 }),
      ),
    ) +
    path(`M${MIDDLE - 24},${H} v-36 a24,26 0 0 1 48,0 v36Z`, { fill: down('#8a5a86', '#5d3a70') }) +
    stuck(emoji('kite'), 168, 44, 54, 10) +
    each([22, 192], (x) =>
      path(`M${x},92 v-40 l26,10 l-26,11`, { fill: rose.main, stroke: peach.line, 'stroke-width': 3 }),
    ),
  /** A tower of letters, from which hearts rise. */
  tower: () =>
    air('#8a78e8', '#d5a2f2', '#ffd2e4') +
    stars(9, 20, 120) +
    ground(140, '#f6c3e6', '#d48ad8') +
    path(`M${MIDDLE - 30},148 L${MIDDLE - 22},52 H${MIDDLE + 22} L${MIDDLE + 30},148Z`, {
      fill: down('#fff', pink.light, '#f3b6e2'),
      stroke: '#fff',
      'stroke-width': 3,
    }) +
    path(`M${MIDDLE - 34},56 L${MIDDLE},10 L${MIDDLE + 34},56Z`, {
      fill: rich(rose),
      stroke: '#fff',
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }) +
    heart(MIDDLE, 78, 26, { fill: gold.main }) +
    path(`M${MIDDLE - 10},148 v-22 a10,11 0 0 1 20,0 v22Z`, { fill: lilac.deep }) +
    stuck(emoji('love-letter'), 46, 90, 50, -12) +
    stuck(emoji('love-letter'), 174, 66, 42, 14) +
    each(
      [
        [70, 42, 18],
        [150, 28, 14],
        [34, 34, 13],
        [186, 116, 18],
      ],
      ([x, y, size]) => heart(x, y, size, { fill: '#fff', opacity: 0.85 }),
    ),
  /** Old columns on the floor of the sea. */
  sea: () =>
    air('#7fe0ee', '#49a9dc', '#3f6cc0') +
    each([30, 92, 160], (x) => path(`M${x},0 h26 l34,${H} h-56Z`, { fill: '#fff', opacity: 0.16, filter: blur(3) })) +
    ground(138, '#f7e3bd', '#d8b98e') +
    each(
      [
        [44, 66, -5],
        [168, 84, 7],
      ],
      ([x, height, turn]) =>
        at(
          x,
          146,
          1,
          turn,
          box(-14, -height, 28, height, 2, { fill: down('#eafcff', '#a5d3e4') }),
          each([-8, 0, 8], (rib) => box(rib - 1, -height, 2, height, 1, { fill: '#6fa9cc', opacity: 0.6 })),
          box(-20, -height - 8, 40, 10, 4, { fill: '#fff' }),
          box(-20, -6, 40, 10, 4, { fill: '#fff' }),
        ),
    ) +
    stuck(emoji('coral'), 196, 136, 44) +
    stuck(emoji('spiral-shell'), MIDDLE, 132, 50, -10) +
    stuck(emoji('tropical-fish'), 104, 60, 52) +
    each(
      [
        [20, 38, 6],
        [30, 22, 4],
        [142, 30, 5],
        [192, 44, 7],
        [76, 100, 5],
      ],
      ([x, y, r]) => disc(x, y, r, { fill: '#ffffff', opacity: 0.55, stroke: '#fff', 'stroke-width': 1.5 }),
    ),
  /** Ruins that float around a black hole. */
  space: () =>
    air('#1f1a5e', '#4a2f9c', '#9c4fc4') +
    stars(12, 34) +
    at(
      MIDDLE,
      80,
      1,
      -16,
      oval(0, 0, 92, 30, { fill: round(['#fff3c0', '#ff9fd0/.9', '#8fd0ff/.5', '#8fd0ff/0']) }),
      oval(0, 0, 76, 21, contour('#fff', 2.5, { opacity: 0.8 })),
      disc(0, 0, 32, { fill: round(['#160f40', '#160f40', '#4a2f9c']), stroke: '#ffe9b8', 'stroke-width': 4 }),
      line('M-76,3 A76,21 0 0 0 76,3', '#fff', 4),
    ) +
    each(
      [
        [34, 138, 1, -8],
        [178, 144, 0.86, 10],
      ],
      ([x, y, size, turn]) =>
        at(
          x,
          y,
          size,
          turn,
          path('M-34,8 L-14,32 L12,26 L34,8Z', { fill: down(lilac.main, lilac.line) }),
          oval(0, 8, 34, 8, { fill: down('#e6dcff', lilac.main) }),
          each([-18, 8], (left) => box(left, -32, 11, 40, 2, { fill: down('#fff', lilac.light) })),
          box(-24, -40, 48, 9, 3, { fill: '#fff' }),
        ),
    ) +
    stuck(emoji('comet'), 178, 34, 46),
};

/** The places by the numbers of their buttons. */
export const dreamPlaces: Readonly<Record<number, () => string>> = {
  1: PLACES.rink,
  2: PLACES.pavilion,
  3: PLACES.wedding,
  4: PLACES.wall,
  5: PLACES.nightPavilion,
  6: PLACES.tower,
  7: PLACES.sea,
  8: PLACES.space,
};
