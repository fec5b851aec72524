/** The corridor of the fairy school. */
import { type Tone, tones } from '../../kit/theme/color';
import { edged, flower, heart, pale, shaded, softShadow, star } from '../motifs';
import { TOP, W } from '../picture';
import { at, blur, box, disc, down, each, group, oval, path, times } from '../svg';
import { pennants } from './furniture';
import { cloud, sunGlow } from './nature';
import { archedWindow, pottedBush, room, WOOD } from './school';

const { gold, lilac, mint, pink, rose, sky } = tones;

/** The corridor is wider than any screen, because the view follows the students who come and leave. */
export const CORRIDOR = W + 208;

/** The corridor before the classroom: its door, lockers, and what the children have painted. */
export function corridor(): string {
  const middle = CORRIDOR / 2;
  const wall = TOP + 540;
  const locker = (i: number) => {
    const tone = [pink, lilac, sky, mint][i]!;
    const x = middle - 192 + i * 96;
    return (
      box(x + 4, wall - 240, 88, 236, 12, { fill: pale(tone), stroke: '#fff', 'stroke-width': 5 }) +
      times(3, (line) => box(x + 28, wall - 214 + line * 16, 40, 6, 3, { fill: '#fff', opacity: 0.7 })) +
      disc(x + 76, wall - 110, 6, { fill: gold.main, stroke: '#fff', 'stroke-width': 2 }) +
      heart(x + 46, wall - 60, 24, { fill: '#fff', opacity: 0.75 })
    );
  };
  const door = (x: number) =>
    path(`M${x - 88},${wall} V${wall - 280} a88,70 0 0 1 176,0 V${wall}Z`, {
      fill: down('#fff', gold.light, gold.main),
      stroke: gold.deep,
      'stroke-width': 3,
    }) +
    path(`M${x - 70},${wall} V${wall - 272} a70,56 0 0 1 140,0 V${wall}Z`, { fill: shaded(pink) }) +
    path(`M${x - 46},${wall - 168} V${wall - 262} a46,36 0 0 1 92,0 V${wall - 168}Z`, {
      fill: down('#fffbe2', '#ffe9b0'),
      stroke: '#fff',
      'stroke-width': 5,
    }) +
    star(x, wall - 226, 52, { fill: gold.main, stroke: '#fff', 'stroke-width': 10 }) +
    box(x - 48, wall - 140, 96, 112, 16, { fill: '#fff', opacity: 0.25 }) +
    disc(x + 52, wall - 146, 9, { fill: gold.main, stroke: '#fff', 'stroke-width': 3 });
  const painting = (x: number, y: number, turn: number, tone: Tone, sign: string) =>
    at(
      x,
      y,
      1,
      turn,
      box(-36, -30, 72, 60, 8, { fill: '#fff', stroke: tone.main, 'stroke-width': 4 }),
      sign,
      disc(0, -30, 6, { fill: rose.main }),
    );
  const board = (x: number, y: number) =>
    box(x - 100, y - 96, 200, 192, 20, { fill: pale(WOOD), ...edged(WOOD, 3) }) +
    box(x - 86, y - 82, 172, 164, 12, { fill: down('#ffe7c9', '#ffdbb8') }) +
    painting(x - 42, y - 38, -5, pink, heart(0, 2, 36, { fill: pink.main })) +
    painting(x + 42, y - 40, 4, sky, star(0, 2, 40, { fill: gold.main })) +
    painting(x - 40, y + 42, 3, mint, flower(0, 2, 44, 8, rose)) +
    painting(x + 44, y + 40, -4, lilac, cloud(0, 6, 24) + sunGlow(8, -6, 20));
  const bench = (x: number, y: number) =>
    oval(x, y, 112, 12, softShadow(0.25, 4, '#9a5a3c')) +
    each([x - 84, x + 70], (foot) => box(foot, y - 44, 14, 44, 5, { fill: WOOD.deep })) +
    box(x - 104, y - 62, 208, 26, 13, { fill: pale(lilac), stroke: '#fff', 'stroke-width': 4 });
  return (
    group({ transform: `scale(${CORRIDOR / W} 1)` }, room(wall, sky, ['#ffe9d6', '#f3c4b4'])) +
    each([middle - 96, middle + 96], (x) => archedWindow(x, TOP + 172, 104)) +
    pennants(0, TOP + 10, middle, TOP + 14, 12) +
    pennants(middle, TOP + 14, CORRIDOR, TOP + 10, 12) +
    times(4, locker) +
    door(middle - 300) +
    pottedBush(middle - 436, wall + 26, 130, lilac) +
    board(middle + 308, TOP + 330) +
    bench(middle + 308, wall + 22) +
    pottedBush(middle + 446, wall + 30, 130, rose) +
    // A carpet along the whole corridor, in the light of the windows.
    box(-20, TOP + 636, CORRIDOR + 40, 214, 0, { fill: down(pink.main, pink.light) }) +
    each([TOP + 652, TOP + 822], (y) => box(-20, y, CORRIDOR + 40, 12, 0, { fill: '#fff', opacity: 0.85 })) +
    times(13, (i) => heart(34 + i * 76, TOP + 744, 42, { fill: '#fff', opacity: 0.32 })) +
    each([middle - 96, middle + 96], (x) =>
      path(`M${x - 60},${wall + 20} H${x + 60} L${x + 110},${TOP + 900} H${x - 130}Z`, {
        fill: down('#fffbe0/.6', '#fffbe0/0'),
        filter: blur(10),
      }),
    ) +
    pottedBush(middle - 336, TOP + 1016, 126, mint) +
    pottedBush(middle + 336, TOP + 1016, 126, gold)
  );
}
