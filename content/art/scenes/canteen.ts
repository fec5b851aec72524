/** The canteen of the fairy school, and its counter. */
import { type Tone, tones } from '../../kit/theme/color';
import { edged, flower, heart, pale, softShadow } from '../motifs';
import { MIDDLE, TOP, W } from '../picture';
import { box, disc, down, each, filled, oval, path, round, times } from '../svg';
import { pennants } from './furniture';
import { sunGlow } from './nature';
import { archedWindow, room, WOOD } from './school';

const { gold, mint, pink, rose, sky } = tones;

const CREAM: Tone = { light: '#fff6df', main: '#ffe9bd', deep: '#ffd28f', line: '#c98a4a' };
/** A round table with a cloth to its foot, and a vase on it. */
const diningTable = (x: number, y: number) =>
  oval(x, y + 62, 96, 18, { fill: '#b8703f', opacity: 0.22 }) +
  path(
    `M${x - 84},${y} Q${x - 78},${y + 50} ${x - 92},${y + 62} Q${x},${y + 84} ${x + 92},${y + 62} Q${x + 78},${y + 50} ${x + 84},${y}Z`,
    { fill: pale(pink), stroke: '#fff', 'stroke-width': 4 },
  ) +
  oval(x, y, 86, 22, { fill: down('#fff', pink.light), stroke: '#fff', 'stroke-width': 4 }) +
  flower(x - 12, y - 48, 34, 10, rose) +
  flower(x + 16, y - 40, 28, -20, gold) +
  path(`M${x - 16},${y - 26} h32 l-5,26 h-22Z`, { fill: down('#fff', sky.main), stroke: sky.deep, 'stroke-width': 2 });
/** A lamp that hangs from the ceiling, with its light. */
const lamp = (x: number, y: number) =>
  oval(x, y + 30, 120, 90, { fill: round(['#fff6cf/.85', '#fff6cf/0']) }) +
  box(x - 2, y - 260, 4, 250, 0, { fill: WOOD.line }) +
  disc(x, y + 4, 13, { fill: '#fffbe6' }) +
  path(`M${x - 40},${y} q4,-38 40,-38 t40,38Z`, { fill: pale(rose), stroke: '#fff', 'stroke-width': 4 });

/** The canteen, seen from behind the counter. */
export function canteen(): string {
  const shelf = (x: number) =>
    box(x - 96, TOP + 214, 192, 12, 6, { fill: down(WOOD.light, WOOD.deep), ...edged(WOOD) }) +
    each(
      [pink, mint, sky, gold],
      ({ light, main }, i) =>
        disc(x - 68 + i * 45, TOP + 196, 19, { fill: down('#ffffff', light), stroke: main, 'stroke-width': 4 }) +
        disc(x - 68 + i * 45, TOP + 196, 9, { fill: main, opacity: 0.6 }),
    );
  return (
    room(TOP + 336, CREAM, ['#ffe9d6', '#f7cdb4']) +
    sunGlow(MIDDLE, TOP + 160, 320) +
    archedWindow(MIDDLE, TOP + 190, 130) +
    shelf(MIDDLE - 220) +
    shelf(MIDDLE + 220) +
    diningTable(52, TOP + 372) +
    diningTable(W - 52, TOP + 372) +
    pennants(0, TOP + 12, MIDDLE, TOP + 16, 9) +
    pennants(MIDDLE, TOP + 16, W, TOP + 12, 9) +
    each([MIDDLE - 322, MIDDLE + 322], (x) => lamp(x, TOP + 152))
  );
}

/** Where the dishes are in the front of the counter, below its top. */
const BUFFET = { y: 176, width: 564, height: 272 };

/** The foot of the counter and the floor in front of it, which only a tall screen shows. */
function foot(y: number): string {
  return (
    box(0, y, W, 122, 0, { fill: down('#f2bd9f', '#ffe0c8') }) +
    times(9, (i) => box(i * 96 + 46, y, 3, 122, 0, { fill: '#fff', opacity: 0.4 })) +
    box(0, y + 24, W, 16, 0, softShadow(0.22, 5, '#b8703f')) +
    box(-10, y, W + 20, 30, 8, { fill: pale(WOOD), ...edged(WOOD, 3) })
  );
}

/** The counter of the canteen, in front of the waiting students. Its top is the top edge of the picture. */
export function counter(height: number): string {
  const { y, width } = BUFFET;
  const left = MIDDLE - width / 2;
  const panel = (x: number) =>
    box(x, 150, 74, height - 250, 18, {
      fill: down('#ffffff/.5', '#ffffff/.14'),
      stroke: '#fff',
      'stroke-width': 4,
      'stroke-opacity': 0.8,
    }) + heart(x + 37, 330, 34, { fill: '#fff', opacity: 0.75 });
  const scallops = W / 48;
  return (
    filled(W, height, down(mint.main, mint.light, mint.main)) +
    times(W / 32, (i) => box(i * 32 + 15, 62, 3, height - 62, 0, { fill: mint.deep, opacity: 0.25 })) +
    panel(8) +
    panel(W - 82) +
    // A lace cloth hangs from the top, and casts its shadow on the boards.
    times(scallops, (i) => oval(i * 48 + 24, 106, 27, 30, { fill: mint.deep, opacity: 0.3 })) +
    times(
      scallops,
      (i) =>
        oval(i * 48 + 24, 94, 26, 30, { fill: '#fff', stroke: pink.main, 'stroke-width': 3 }) +
        disc(i * 48 + 24, 104, 6, { fill: pink.light }),
    ) +
    box(0, 56, W, 36, 0, { fill: '#fff' }) +
    times(W / 24, (i) => box(i * 24, 72, 12, 12, 0, { fill: pink.main, opacity: 0.75 })) +
    // The tray, with warm light in it.
    box(left - 4, y + 10, width + 8, BUFFET.height + 8, 44, softShadow(0.3, 6, '#2b7d6d')) +
    box(left, y, width, BUFFET.height, 40, {
      fill: down('#ffffff', WOOD.light, WOOD.main),
      ...edged(WOOD, 3),
    }) +
    box(left + 14, y + 14, width - 28, BUFFET.height - 28, 28, { fill: down('#f0b78b', '#ffd9ae', '#ffeccf') }) +
    oval(MIDDLE, y + 120, 250, 96, { fill: round(['#fff8dc/.9', '#fff8dc/0']) }) +
    box(-10, 0, W + 20, 62, 14, {
      fill: down('#fff7ea', WOOD.light, WOOD.main),
      ...edged(WOOD, 3),
    }) +
    box(-10, 6, W + 20, 12, 6, { fill: '#fff', opacity: 0.6 }) +
    foot(height - 122)
  );
}
