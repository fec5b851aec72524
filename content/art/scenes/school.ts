/** The rooms of the fairy school. Each is drawn for the largest screen, with the middle of the canvas in its middle. */
import { type Tone, tones } from '../../kit/theme/color';
import { screen } from '../../kit/theme/metrics';
import { flower, heart, star, star4 } from '../motifs';
import { at, blur, box, down, each, group, oval, path, round, times } from '../svg';
import { curtain } from './furniture';
import { bush, castle, cloud, sunGlow } from './nature';

const W = screen.maxWidth;
const H = screen.maxHeight;
const MIDDLE = { x: W / 2, y: H / 2 };
const { gold, lilac, mint, pink, rose, sky } = tones;

export const WOOD: Tone = { light: '#ffe6c4', main: '#f6c894', deep: '#e0a06c', line: '#a5653f' };

/** A wall with a skirting board, and a floor of planks that run to the back. `horizon` is where they meet. */
export function room(horizon: number, wall: Tone, floor: readonly [string, string]): string {
  const planks = times(15, (i) => {
    const share = i / 14 - 0.5;
    return path(`M${MIDDLE.x + share * W * 0.86},${horizon} L${MIDDLE.x + share * W * 2.1},${H}`, {
      stroke: '#fff',
      'stroke-width': 3,
      'stroke-opacity': 0.35,
    });
  });
  const stripes = times(13, (i) => box(i * 62, 0, 31, horizon, 0, { fill: down('#ffffff/.34', '#ffffff/.14') }));
  return (
    box(0, 0, W, horizon, 0, { fill: down('#ffffff', wall.light, wall.main) }) +
    stripes +
    box(0, horizon, W, H - horizon, 0, { fill: down(...floor) }) +
    planks +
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
    path('M-46,64 V-14 A46,46 0 0 1 46,-14 V64Z M0,-60 V64 M-46,8 H46', {
      fill: 'none',
      stroke: '#fff',
      'stroke-width': 8,
      'stroke-linejoin': 'round',
    }),
    path('M-51,66 V-14 A51,51 0 0 1 51,-14 V66Z', { fill: 'none', stroke: gold.main, 'stroke-width': 3 }),
    box(-58, 62, 116, 12, 6, { fill: down('#ffffff', lilac.light), stroke: lilac.main, 'stroke-width': 2 }),
  );

/** Pennants on a string from one point to another. */
export const pennants = (x0: number, y0: number, x1: number, y1: number, count: number) =>
  path(`M${x0},${y0} Q${(x0 + x1) / 2},${(y0 + y1) / 2 + 56} ${x1},${y1}`, {
    fill: 'none',
    stroke: '#fff',
    'stroke-width': 4,
  }) +
  times(count, (i) => {
    const t = (i + 0.5) / count;
    const x = x0 + (x1 - x0) * t;
    const y = y0 + (y1 - y0) * t + 112 * t * (1 - t);
    const tone = [pink, gold, mint, sky, lilac][i % 5]!;
    return path(`M${x - 17},${y - 2} H${x + 17} L${x},${y + 34}Z`, {
      fill: down(tone.light, tone.main),
      stroke: '#fff',
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    });
  });

const chalk = (opacity = 0.85) => ({
  fill: 'none',
  stroke: '#fff',
  'stroke-width': 4,
  'stroke-linecap': 'round',
  opacity,
});
/** The blackboard, with what the last lesson has left on it. */
const blackboard = (x: number, y: number, width: number, height: number) =>
  at(
    x,
    y,
    1,
    0,
    box(-width / 2 - 16, -12, width + 32, height + 30, 22, {
      fill: down(WOOD.light, WOOD.main, WOOD.deep),
      stroke: WOOD.line,
      'stroke-width': 3,
    }),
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
    box(width / 2 - 100, height + 4, 62, 14, 5, { fill: down(sky.light, sky.main) }),
  );

const carpet = (y: number, width: number, height: number, tone: Tone) =>
  box(MIDDLE.x - width / 2, y, width, height, 60, {
    fill: down(`${tone.light}/.85`, `${tone.light}/.5`),
    stroke: '#fff',
    'stroke-width': 7,
    'stroke-dasharray': '18 12',
  });

/** The classroom. Its desks are pictures of their own, since students sit behind them. */
export function classroom(): string {
  const top = MIDDLE.y - 512;
  return (
    room(top + 296, lilac, ['#ffe4c8', '#f9c9a6']) +
    sunGlow(90, top + 120, 220) +
    archedWindow(72, top + 150, 108) +
    archedWindow(W - 72, top + 150, 108) +
    pennants(0, top + 8, MIDDLE.x, top + 10, 9) +
    pennants(MIDDLE.x, top + 10, W, top + 8, 9) +
    blackboard(MIDDLE.x, top + 96, 330, 150) +
    carpet(top + 350, 520, 590, pink) +
    each(
      [
        [40, top + 300, 74],
        [W - 40, top + 300, 74],
      ],
      (x, y, size) =>
        bush(x, y - 46, size) +
        flower(x - 14, y - 66, 30) +
        flower(x + 22, y - 46, 26) +
        box(x - 30, y - 18, 60, 52, 14, { fill: down(rose.light, rose.main), stroke: '#fff', 'stroke-width': 4 }),
    ) +
    times(24, (i) => star4((i * 151) % W, top + 340 + ((i * 97) % 640), 9 + (i % 4) * 5, '#fff', 0.5))
  );
}

/** The corridor before the classroom, with its lockers. */
export function corridor(): string {
  const top = MIDDLE.y - 512;
  const locker = (i: number) => {
    const tone = [pink, lilac, sky, mint, gold][i % 5]!;
    const x = i * 96;
    return (
      box(x + 4, top + 300, 88, 236, 12, { fill: down(tone.light, tone.main), stroke: '#fff', 'stroke-width': 5 }) +
      times(3, (line) => box(x + 28, top + 326 + line * 16, 40, 6, 3, { fill: '#fff', opacity: 0.7 })) +
      oval(x + 76, top + 430, 6, 6, { fill: gold.main, stroke: '#fff', 'stroke-width': 2 }) +
      heart(x + 46, top + 480, 24, { fill: '#fff', opacity: 0.75 })
    );
  };
  return (
    room(top + 540, sky, ['#ffe9d6', '#f7cdb4']) +
    each([[96], [W / 2], [W - 96]], (x) => archedWindow(x!, top + 150, 116)) +
    pennants(0, top + 16, W, top + 16, 18) +
    times(8, locker) +
    oval(MIDDLE.x, top + 780, 360, 130, { fill: round(['#fff/.55', '#fff/0']), filter: blur(8) }) +
    carpet(top + 640, 700, 250, lilac)
  );
}

const CREAM: Tone = { light: '#fff6df', main: '#ffe9bd', deep: '#ffd28f', line: '#c98a4a' };
/** The canteen, seen from behind the counter. */
export function canteen(): string {
  const top = MIDDLE.y - 512;
  const shelf = (x: number) =>
    box(x - 96, top + 214, 192, 12, 6, { fill: down(WOOD.light, WOOD.deep), stroke: WOOD.line, 'stroke-width': 2 }) +
    times(4, (i) => {
      const tone = [pink, mint, sky, gold][i]!;
      return (
        oval(x - 68 + i * 45, top + 196, 19, 19, {
          fill: down('#ffffff', tone.light),
          stroke: tone.main,
          'stroke-width': 4,
        }) + oval(x - 68 + i * 45, top + 196, 9, 9, { fill: tone.main, opacity: 0.6 })
      );
    });
  return (
    room(top + 336, CREAM, ['#ffe9d6', '#f7cdb4']) +
    sunGlow(MIDDLE.x, top + 160, 320) +
    archedWindow(MIDDLE.x, top + 190, 130) +
    shelf(MIDDLE.x - 220) +
    shelf(MIDDLE.x + 220) +
    pennants(0, top + 12, MIDDLE.x, top + 16, 9) +
    pennants(MIDDLE.x, top + 16, W, top + 12, 9)
  );
}

/** The counter of the canteen, in front of those who wait. Its top is the upper edge. */
export const counter = (height: number) =>
  box(0, 0, W, height, 0, { fill: down(mint.light, mint.main) }) +
  times(16, (i) => box(i * 50, 62, 25, height - 62, 0, { fill: '#fff', opacity: 0.32 })) +
  box(-10, 0, W + 20, 62, 14, { fill: down('#fff7ea', WOOD.light, WOOD.main), stroke: WOOD.line, 'stroke-width': 3 }) +
  box(-10, 6, W + 20, 12, 6, { fill: '#fff', opacity: 0.6 });

/** The music room: a small stage between curtains, with notes on the wall. */
export function musicRoom(): string {
  const top = MIDDLE.y - 512;
  const note = (x: number, y: number, size: number, turn: number) =>
    at(
      x,
      y,
      size / 100,
      turn,
      oval(-16, 34, 20, 15, { fill: '#fff', opacity: 0.75, transform: 'rotate(-20 -16 34)' }),
      path('M2,30 V-38 C14,-24 30,-22 30,-2', { fill: 'none', stroke: '#fff', 'stroke-width': 8, opacity: 0.75 }),
    );
  const drape = (side: -1 | 1) =>
    group(
      { transform: `translate(${side < 0 ? 0 : W} ${top - 120}) scale(${-side} 1)` },
      // The folds end in a round hem, which throws a shadow on the floor.
      oval(50, 772, 76, 15, { fill: '#b8603f', opacity: 0.22 }),
      times(7, (fold) => oval(7 + fold * 15, 758, 10, 14, { fill: rose.main, stroke: '#fff', 'stroke-width': 4 })),
      curtain(
        [
          [0, 150],
          [360, 118],
          [620, 70],
          [760, 104],
        ],
        7,
        rose,
      ),
    );
  return (
    room(top + 470, lilac, ['#ffe4c8', '#f9c9a6']) +
    sunGlow(MIDDLE.x, top + 240, 380) +
    each(
      [
        [MIDDLE.x - 190, top + 130, 70, -12],
        [MIDDLE.x - 80, top + 210, 46, 10],
        [MIDDLE.x + 110, top + 120, 60, 14],
        [MIDDLE.x + 200, top + 220, 76, -8],
        [MIDDLE.x + 10, top + 90, 40, 0],
      ],
      (x, y, size, turn) => note(x, y, size, turn),
    ) +
    path(`M${MIDDLE.x - 330},${top + 470} a330,92 0 0 0 660,0 v36 a330,92 0 0 1 -660,0Z`, {
      fill: down(pink.main, pink.deep),
    }) +
    oval(MIDDLE.x, top + 470, 330, 92, { fill: down('#fff6fb', pink.light), stroke: '#fff', 'stroke-width': 7 }) +
    times(15, (i) => {
      const angle = Math.PI * ((i + 0.5) / 15);
      const bulb = { x: MIDDLE.x + Math.cos(angle) * 328, y: top + 490 + Math.sin(angle) * 92 };
      return oval(bulb.x, bulb.y, 9, 9, { fill: i % 2 ? gold.main : '#fff', stroke: '#fff', 'stroke-width': 3 });
    }) +
    drape(-1) +
    drape(1)
  );
}
