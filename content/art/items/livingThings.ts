/** Heads of things that are alive, around 0, 0 in a box of 100, each in two tones: its own and that of its ornament. */
import { type Tone, tones } from '../../kit/theme/color';
import { flower, pale, rich } from '../motifs';
import { at, box, disc, down, each, onBothSides, oval, path, times } from '../svg';
import { cheeks, eyes, PLUM, silver, stroke } from './animalFace';
import type { Toned } from './drawn';
import { face } from './girl';

const { gold, rose, sky } = tones;
const CREAM = '#fff6ea';

const steam = (x: number, y: number) =>
  stroke(`M${x},${y} C${x - 8},${y - 6} ${x + 8},${y - 12} ${x},${y - 19}`, '#cfe4ff', 5);

export const livingThings = {
  /** One curl on top never stays in place. */
  cloud: (a) =>
    stroke('M2,-30 C-6,-44 8,-56 16,-48 C22,-40 12,-34 8,-40', a.main, 5) +
    each(
      [
        [-30, 12, 21],
        [30, 12, 21],
        [-15, -10, 23],
        [14, -13, 25],
      ] as const,
      ([x, y, size]) => disc(x, y, size, { fill: down('#fff', '#fff', a.light) }),
    ) +
    box(-42, 4, 84, 32, 16, { fill: down('#fff', a.light) }) +
    oval(0, 6, 30, 20, { fill: '#fff' }) +
    eyes(6, 17) +
    cheeks(18, 29) +
    stroke('M-7,17 Q0,24 7,17'),
  /** She knows something: her lips are pressed together. */
  teapot: (a, b) =>
    steam(-44, -22) +
    stroke('M32,-6 C58,-14 58,28 30,26', a.deep, 8) +
    path('M-30,20 C-46,18 -40,-6 -54,-14 L-44,-20 C-32,-12 -34,-2 -26,-2Z', { fill: a.deep }) +
    path('M0,-26 C28,-26 40,-8 40,12 C40,32 24,42 0,42 C-24,42 -40,32 -40,12 C-40,-8 -28,-26 0,-26Z', {
      fill: pale(a),
    }) +
    box(-20, 40, 40, 7, 3, { fill: a.deep }) +
    path('M-25,-20 C-20,-38 20,-38 25,-20 C12,-15 -12,-15 -25,-20Z', { fill: pale(b) }) +
    disc(0, -39, 6.5, { fill: b.deep }) +
    eyes(6, 16) +
    cheeks(20, 27) +
    stroke('M-7,23 H7 M-8,20 V26 M8,20 V26', rose.line, 3),
  cactus: (a, b) =>
    onBothSides(stroke('M24,18 H44 V-4', a.deep, 15) + stroke('M41,-2 V4', a.light, 3)) +
    path('M-28,46 V-10 C-28,-48 28,-48 28,-10 V46Z', { fill: rich(a) }) +
    stroke('M-17,-22 V-12 M0,-30 V-20 M17,-22 V-12', a.light, 3.5) +
    onBothSides(stroke('M28,-14 L35,-17 M28,36 L35,38 M52,2 L58,0 M52,14 L57,18', '#fff', 3)) +
    eyes(4, 13) +
    cheeks(17, 21) +
    stroke('M-9,17 Q0,28 9,17') +
    flower(0, -40, 34, 0, b),
  /** A dumpling as a magician. */
  dumpling: (a, b) =>
    steam(-40, -14) +
    steam(42, -14) +
    path(
      'M-54,18 C-44,-2 -28,-24 0,-24 C28,-24 44,-2 54,18 C58,26 50,30 44,26 C36,40 20,43 0,43 C-20,43 -36,40 -44,26 C-50,30 -58,26 -54,18Z',
      { fill: down('#fffdf6', '#ffe9c9') },
    ) +
    stroke('M-50,17 C-38,4 -26,-8 0,-8 C26,-8 38,4 50,17', '#eabf8c', 3) +
    times(7, (index) => at(0, 36, 1, -54 + index * 18, stroke('M-3,-58 Q2,-52 0,-46', '#eabf8c', 3))) +
    eyes(10, 17) +
    cheeks(22, 29) +
    stroke('M-7,21 Q0,29 7,21') +
    at(
      12,
      -23,
      1.12,
      12,
      oval(0, 0, 20, 5, { fill: a.line }),
      path('M-12,0 L-13,-26 H13 L12,0Z', { fill: rich(a) }),
      box(-12, -9, 24, 6, 0, { fill: b.main }),
    ),
  /** It came up last night, and everything astonishes it. */
  mushroom: (a) =>
    path('M-23,0 C-28,20 -28,44 0,44 C28,44 28,20 23,0Z', { fill: down('#fffaf2', '#ffe9d6') }) +
    at(0, 17, 1, 0, onBothSides(disc(10, 0, 9, { fill: '#fff' })), eyes(0, 10)) +
    cheeks(29, 17) +
    oval(0, 32, 3.5, 4.5, { fill: rose.line }) +
    path('M-52,4 C-54,-30 -28,-50 0,-50 C28,-50 54,-30 52,4 C34,12 -34,12 -52,4Z', { fill: rich(a) }) +
    each(
      [
        [-30, -12, 9],
        [0, -30, 11],
        [29, -14, 10],
        [-6, -4, 6],
        [14, -3, 4],
        [-22, -36, 5],
        [23, -36, 5],
      ] as const,
      ([x, y, size]) => oval(x, y, size, size * 0.85, { fill: CREAM }),
    ),
  /** A bird sits on its hat. */
  scarecrow: (a, b) =>
    times(9, (index) =>
      at(0, 0, 1, -112 + index * 28, path('M-7,-28 L0,-49 L7,-28Z', { fill: index % 2 ? gold.deep : gold.main })),
    ) +
    disc(0, 8, 34, { fill: down('#f7e3bf', '#e3bf8a') }) +
    onBothSides(
      disc(13, 6, 8, { fill: PLUM }) +
        each(
          [
            [10.4, 3.4],
            [15.6, 3.4],
            [10.4, 8.6],
            [15.6, 8.6],
          ] as const,
          ([x, y]) => disc(x, y, 1.7, { fill: CREAM }),
        ),
    ) +
    cheeks(19, 22) +
    stroke('M-16,22 Q0,34 16,22') +
    stroke('M-9,23 V30 M0,25 V32 M9,23 V30', PLUM, 2.5) +
    oval(0, -14, 46, 8, { fill: a.deep }) +
    path('M-26,-14 C-26,-44 -14,-46 0,-42 C14,-46 26,-44 26,-14 Q0,-6 -26,-14Z', { fill: rich(a) }) +
    box(-18, -31, 13, 12, 2, { fill: b.main }) +
    at(
      19,
      -42,
      1,
      0,
      oval(0, 0, 11, 9, { fill: sky.main }),
      disc(8, -8, 7, { fill: sky.main }),
      path('M14,-9 L21,-6 L14,-4Z', { fill: gold.deep }),
      disc(9, -9, 1.8, { fill: PLUM }),
    ),
  /** Three eyes, and the green of the signs at the doors of a cinema. */
  alien: (_, b) => {
    const green: Tone = { light: '#8ff0a0', main: '#3fd07a', deep: '#1fa862', line: '#0f6b45' };
    return (
      onBothSides(stroke('M14,-28 Q18,-44 30,-46', green.deep, 4.5) + disc(31, -46, 7, { fill: b.main })) +
      path('M0,-36 C34,-36 48,-16 46,4 C44,26 22,44 0,44 C-22,44 -44,26 -46,4 C-48,-16 -34,-36 0,-36Z', {
        fill: pale(green),
      }) +
      at(0, -1, 1.2, 0, eyes(0, 22)) +
      at(
        0,
        -12,
        1.2,
        0,
        oval(0, 0, 7.5, 9.5, { fill: down('#43246b', '#8f6ee0') }),
        oval(-2.4, -3.6, 3, 3.6, { fill: '#fff' }),
        disc(2.6, 4, 1.6, { fill: '#fff' }),
      ) +
      cheeks(18, 28) +
      stroke('M-10,19 Q0,30 10,19', green.line)
    );
  },
  /** She has an answer for everything. */
  grandma: (_, b) =>
    oval(0, -41, 19, 15, { fill: down(silver.light, silver.deep) }) +
    stroke('M-24,-50 L24,-34', b.deep, 4) +
    disc(-26, -51, 5, { fill: b.main }) +
    path('M0,-36 C26,-36 40,-18 38,4 C37,20 32,30 24,34 H-24 C-32,30 -37,20 -38,4 C-40,-18 -26,-36 0,-36Z', {
      fill: rich(silver),
    }) +
    at(0, 2, 1.08, 0, face()) +
    path(
      'M-35,6 C-38,-24 -20,-36 0,-36 C20,-36 38,-24 35,6 C30,-2 28,-10 22,-16 C10,-22 -10,-22 -22,-16 C-28,-10 -30,-2 -35,6Z',
      { fill: pale(silver) },
    ) +
    stroke('M-1,-25 C9,-25 11,-14 4,-13 C-1,-13 0,-19 4,-18', silver.line, 2.4) +
    stroke('M-20,-3 Q-13,-6 -6,-3 M7,-9 Q14,-15 21,-9', silver.line, 3) +
    each([-26, -13, 0, 13, 26], (x) =>
      disc(x, 42 - Math.abs(x) / 7, 8.5, { fill: '#fff', stroke: b.main, 'stroke-width': 2 }),
    ) +
    disc(0, 40, 5, { fill: b.deep }),
} satisfies Record<string, Toned>;
