/** The rooms of the fairy school. Each is drawn for the largest screen, with the middle of the canvas in its middle. */
import { type Tone, tones } from '../../kit/theme/color';
import { alongFront, inGrid } from '../arranged';
import { edged, flower, heart, pale, rich, rimmed, softShadow, star, star4 } from '../motifs';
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
  round,
  times,
} from '../svg';
import { curtain, joints, pennants, stripes } from './furniture';
import { bush, castle, cloud, sunGlow } from './nature';

const { gold, lilac, mint, pink, rose, sky } = tones;

export const WOOD: Tone = { light: '#ffe6c4', main: '#f6c894', deep: '#e0a06c', line: '#a5653f' };

/** A wall with a skirting board, and a floor of planks that run towards the back. `horizon` is where they meet. */
export function room(horizon: number, wall: Tone, floor: readonly [string, string]): string {
  return (
    filled(W, horizon, down('#ffffff', wall.light, wall.main)) +
    stripes(62, horizon, { fill: down('#ffffff/.34', '#ffffff/.14') }) +
    box(0, horizon, W, H - horizon, 0, { fill: down(...floor) }) +
    joints(horizon, 15, { back: 47, front: 115 }, { 'stroke-width': 3, 'stroke-opacity': 0.35 }) +
    box(0, horizon - 26, W, 30, 0, { fill: down('#ffffff', wall.light), stroke: wall.deep, 'stroke-width': 2 })
  );
}

/** A round-topped window with a view of the castle. Its middle is at x, y. */
export const archedWindow = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 100,
    0,
    path('M-46,64 V-14 A46,46 0 0 1 46,-14 V64Z', { fill: down('#bfe4ff', '#dff0ff', '#fff2f8') }),
    cloud(-12, -20, 20, 0.9),
    castle(10, 56, 54, pink, 0.8),
    bush(-26, 60, 22),
    bush(32, 62, 20),
    line('M-46,64 V-14 A46,46 0 0 1 46,-14 V64Z M0,-60 V64 M-46,8 H46', '#fff', 8),
    line('M-51,66 V-14 A51,51 0 0 1 51,-14 V66Z', gold.main, 3),
    box(-58, 62, 116, 12, 6, { fill: down('#ffffff', lilac.light), stroke: lilac.main, 'stroke-width': 2 }),
  );

const chalk = (opacity = 0.85) => contour('#fff', 4, { 'stroke-linecap': 'round', opacity });
/** The blackboard, with some writing from the last lesson. */
const blackboard = (x: number, y: number, width: number, height: number) =>
  moved(
    x,
    y,
    box(-width / 2 - 16, -12, width + 32, height + 30, 22, rimmed(WOOD, 3)),
    box(-width / 2, 4, width, height, 12, { fill: down('#5fb29a', '#4b9c8b', '#3f8a80') }),
    group(
      { opacity: 0.9 },
      path(`M${-width / 2 + 34},50 q22,-26 44,0 t44,0`, chalk()),
      star(width / 2 - 50, 46, 34, chalk()),
      heart(width / 2 - 96, 66, 26, chalk(0.7)),
      path(`M${-width / 2 + 34},${height - 34} h60 m14,0 h34`, chalk(0.5)),
    ),
    box(-width / 2 + 30, height + 10, 54, 8, 4, { fill: '#fff' }),
    box(-width / 2 + 94, height + 10, 30, 8, 4, { fill: pink.main }),
    box(width / 2 - 100, height + 4, 62, 14, 5, { fill: pale(sky) }),
  );

/** A blackboard that can be as large as a list: only its middle stretches. */
export const WIDE_BOARD = { width: 220, height: 220, border: 76 };
export function wideBoard(): string {
  const { width, height } = WIDE_BOARD;
  const flowerAt = (x: number, tone: Tone) => flower(x, 22, 17, 12, tone);
  return (
    box(4, 8, width - 8, height - 14, 30, softShadow(0.22, 4)) +
    box(4, 4, width - 8, height - 14, 28, rimmed(WOOD, 3)) +
    box(20, 20, width - 40, height - 48, 16, { fill: down('#6cc0a8', '#56ab98', '#489689') }) +
    box(20, 20, width - 40, height - 48, 16, contour('#fff', 2.5, { opacity: 0.35 })) +
    flowerAt(24, pink) +
    flowerAt(width - 24, lilac) +
    // Chalk and the sponge lie on the ledge.
    box(34, height - 24, 26, 7, 3.5, { fill: '#fff' }) +
    box(width - 66, height - 28, 34, 12, 5, { fill: pale(sky) })
  );
}

const carpet = (y: number, width: number, height: number, tone: Tone) =>
  box(MIDDLE - width / 2, y, width, height, 60, {
    fill: down(`${tone.light}/.85`, `${tone.light}/.5`),
    stroke: '#fff',
    'stroke-width': 7,
    'stroke-dasharray': '18 12',
  });

/** A bush with blossoms in a pot, which stands on x, y. */
export const pottedBush = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size / 100,
    0,
    oval(0, 0, 52, 9, softShadow(0.25, 4, '#9a5a3c')),
    bush(0, -96, 92),
    flower(-34, -112, 38, 12, rose),
    flower(4, -136, 42),
    flower(38, -104, 36, -18, lilac),
    path('M-40,-62 H40 L28,0 H-28Z', { fill: pale(tone), stroke: '#fff', 'stroke-width': 4 }),
    box(-48, -74, 96, 20, 10, { fill: down('#fff', tone.light), stroke: tone.main, 'stroke-width': 3 }),
    heart(0, -28, 26, { fill: '#fff', opacity: 0.85 }),
  );

/** A low cupboard with books, which stands on x, y. `things` lie on its top. */
const bookshelf = (x: number, y: number, things: string) =>
  moved(
    x,
    y,
    oval(0, 0, 92, 12, softShadow(0.25, 4, '#9a5a3c')),
    box(-84, -150, 168, 150, 14, { fill: pale(WOOD), ...edged(WOOD, 3) }),
    times(2, (row) => box(-72, -138 + row * 70, 144, 58, 8, { fill: down('#e2a47a', '#f3c79c') })),
    inGrid(-68, -80, 15.2, 70, 9, 2, (left, foot, i) => {
      const tone = [pink, sky, gold, mint, lilac, rose][(i * 5) % 6]!;
      const height = 40 + ((i * 7) % 4) * 4;
      return box(left, foot - height, 13, height, 3, {
        fill: pale(tone),
        stroke: tone.deep,
        'stroke-width': 1.5,
      });
    }),
    things,
  );
const globe = (x: number, y: number) =>
  box(x - 22, y - 10, 44, 10, 5, { fill: gold.main, ...edged(gold) }) +
  box(x - 4, y - 26, 8, 18, 3, { fill: gold.deep }) +
  disc(x, y - 54, 30, {
    fill: round([sky.light, sky.main, sky.deep], 0.4, 0.35, 0.7),
    stroke: '#fff',
    'stroke-width': 3,
  }) +
  path(
    `M${x - 16},${y - 70} q14,-8 20,2 q-2,14 -14,12 q-10,-4 -6,-14Z M${x + 4},${y - 46} q12,-6 16,2 q-4,12 -14,10Z`,
    { fill: mint.main },
  );
const blocks = (x: number, y: number) =>
  each(
    [
      [-34, 0, rose],
      [0, 0, gold],
      [-17, -32, sky],
    ],
    ([dx, dy, tone]) =>
      box(x + dx, y + dy - 32, 32, 32, 7, { fill: pale(tone), stroke: '#fff', 'stroke-width': 3 }) +
      star(x + dx + 16, y + dy - 16, 18, { fill: '#fff' }),
  );

/** The classroom. Its desks are separate pictures, because students sit behind them. */
export function classroom(): string {
  return (
    room(TOP + 296, lilac, ['#ffe4c8', '#f9c9a6']) +
    sunGlow(90, TOP + 120, 220) +
    archedWindow(72, TOP + 150, 108) +
    archedWindow(W - 72, TOP + 150, 108) +
    pennants(0, TOP + 8, MIDDLE, TOP + 10, 9) +
    pennants(MIDDLE, TOP + 10, W, TOP + 8, 9) +
    blackboard(MIDDLE, TOP + 96, 330, 150) +
    carpet(TOP + 350, 520, 590, pink) +
    inGrid(MIDDLE - 204, TOP + 430, 136, 112, 4, 5, (x, y) => star(x, y, 30, { fill: '#fff', opacity: 0.42 })) +
    // The picture of a phone ends between the plants and the carpet.
    pottedBush(12, TOP + 338, 92, rose) +
    pottedBush(W - 12, TOP + 338, 92, rose) +
    bookshelf(0, TOP + 610, globe(46, -150)) +
    bookshelf(W, TOP + 610, blocks(-40, -150)) +
    pottedBush(4, TOP + 930, 104, lilac) +
    pottedBush(W - 4, TOP + 930, 104, sky) +
    times(24, (i) => star4((i * 151) % W, TOP + 340 + ((i * 97) % 640), 9 + (i % 4) * 5, '#fff', 0.5))
  );
}

/** The music room: a small stage between curtains, with notes on the wall. */
export function musicRoom(): string {
  const note = (x: number, y: number, size: number, turn: number) =>
    at(
      x,
      y,
      size / 100,
      turn,
      oval(-16, 34, 20, 15, { fill: '#fff', opacity: 0.75, transform: 'rotate(-20 -16 34)' }),
      line('M2,30 V-38 C14,-24 30,-22 30,-2', '#fff', 8, { opacity: 0.75 }),
    );
  const drape = curtain(
    [
      [0, 150],
      [360, 118],
      [620, 70],
      [760, 104],
    ],
    7,
    rose,
  );
  return (
    room(TOP + 470, lilac, ['#ffe4c8', '#f9c9a6']) +
    sunGlow(MIDDLE, TOP + 240, 380) +
    each(
      [
        [MIDDLE - 190, TOP + 130, 70, -12],
        [MIDDLE - 80, TOP + 210, 46, 10],
        [MIDDLE + 110, TOP + 120, 60, 14],
        [MIDDLE + 200, TOP + 220, 76, -8],
        [MIDDLE + 10, TOP + 90, 40, 0],
      ],
      ([x, y, size, turn]) => note(x, y, size, turn),
    ) +
    path(`M${MIDDLE - 330},${TOP + 470} a330,92 0 0 0 660,0 v36 a330,92 0 0 1 -660,0Z`, { fill: rich(pink) }) +
    oval(MIDDLE, TOP + 470, 330, 92, { fill: down('#fff6fb', pink.light), stroke: '#fff', 'stroke-width': 7 }) +
    alongFront(MIDDLE, TOP + 490, 328, 92, 15, (x, y, i) =>
      disc(x, y, 9, { fill: i % 2 ? gold.main : '#fff', stroke: '#fff', 'stroke-width': 3 }),
    ) +
    onBothSides(moved(0, TOP - 120, drape), W)
  );
}
