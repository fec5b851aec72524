/** Heads of the town's other people and animals, around 0, 0 in a box of 100, each in two tones: fur and ornament. */
import { tones } from '../../kit/theme/color';
import { around } from '../arranged';
import { bow, flower, pale, rich, star } from '../motifs';
import { at, box, disc, down, each, onBothSides, oval, path, round, times } from '../svg';
import { cheeks, eyes, HEAD, look, PLUM, pointedEar, silver, snout, stroke } from './animalFace';
import { glasses, whiskers } from './animals';
import type { Toned } from './drawn';
import { face } from './girl';

const { gold, peach, pink, rose, sky } = tones;
const CREAM = '#fff6ea';
const DUSK = '#8d7bb5';

const smile = (y: number, width: number) => stroke(`M${-width},${y} Q0,${y + width * 0.9} ${width},${y}`);
/** A head with fur of one colour. */
const head = (light: string, main: string) => path(HEAD, { fill: down(light, main) });

export const neighbours = {
  panda: (a, b) =>
    onBothSides(disc(33, -25, 15, { fill: DUSK })) +
    head('#fff', a.main) +
    onBothSides(at(21, 8, 1, 24, oval(0, 0, 13, 16, { fill: DUSK }))) +
    look() +
    at(
      0,
      -30,
      0.5,
      0,
      path('M0,0 C-6,-22 -30,-26 -42,-18 C-34,-2 -16,4 0,0 C6,-22 30,-26 42,-18 C34,-2 16,4 0,0Z', { fill: b.main }),
    ),
  koala: (a, b) =>
    onBothSides(oval(40, -14, 18, 19, { fill: a.main }) + oval(41, -12, 11, 12, { fill: pink.light })) +
    head(a.light, a.main) +
    eyes(6, 22) +
    cheeks(24, 32) +
    oval(0, 15, 9, 13, { fill: down(DUSK, '#5f4d8c') }) +
    smile(32, 7) +
    flower(28, -24, 26, 0, b),
  lion: (a, b) =>
    around(0, 6, 13, oval(0, -39, 12, 15, { fill: b.main })) +
    onBothSides(disc(29, -22, 11, { fill: a.main })) +
    at(0, 6, 0.84, 0, head(a.light, a.main)) +
    oval(0, 27, 15, 10, { fill: CREAM }) +
    eyes(8, 17) +
    cheeks(22, 27) +
    snout(21),
  tiger: (a, b) =>
    onBothSides(disc(31, -25, 14, { fill: a.main }) + disc(31, -24, 7, { fill: pink.light })) +
    head(a.light, a.main) +
    stroke('M0,-25 V-12 M-12,-23 L-9,-14 M12,-23 L9,-14', a.line, 5) +
    onBothSides(stroke('M45,4 L36,7 M45,15 L38,16', a.line, 5)) +
    oval(0, 27, 19, 13, { fill: CREAM }) +
    look() +
    bow(0, 44, 34, b),
  frog: (a, b) =>
    onBothSides(disc(25, -24, 17, { fill: a.main })) +
    head(a.light, a.main) +
    onBothSides(disc(25, -23, 12, { fill: '#fff' })) +
    eyes(-22, 25) +
    cheeks(16, 34) +
    smile(12, 20) +
    at(0, -34, 0.36, 0, path('M-30,14 L-36,-20 L-14,-4 L0,-28 L14,-4 L36,-20 L30,14Z', { fill: b.main })),
  hamster: (a, b) =>
    onBothSides(disc(31, -25, 12, { fill: a.deep }) + disc(31, -24, 6, { fill: pink.light })) +
    head(a.light, a.main) +
    onBothSides(oval(24, 25, 20, 15, { fill: CREAM })) +
    look() +
    flower(-26, -22, 26, 0, b),
  pig: (a, b) =>
    onBothSides(path('M12,-24 C18,-44 42,-42 46,-30 C45,-18 38,-10 32,-6Z', { fill: a.main })) +
    head(a.light, a.main) +
    eyes(4, 21) +
    cheeks(18, 35) +
    oval(0, 18, 14, 10.5, { fill: a.deep }) +
    onBothSides(oval(5, 18, 2.5, 4, { fill: a.line })) +
    smile(33, 6) +
    bow(27, -26, 32, b, 18),
  mouse: (a, b) =>
    onBothSides(disc(35, -23, 21, { fill: a.main }) + disc(35, -22, 13, { fill: pink.light })) +
    head(a.light, a.main) +
    look() +
    whiskers(a) +
    bow(0, 44, 34, b),
  dog: (a, b) =>
    head(a.light, a.main) +
    oval(20, 7, 15, 17, { fill: a.deep, opacity: 0.55 }) +
    onBothSides(path('M26,-26 C46,-34 60,-8 54,18 C46,28 36,18 36,2Z', { fill: a.deep })) +
    oval(0, 27, 18, 13, { fill: CREAM }) +
    path('M-5,29 H5 V36 Q0,42 -5,36Z', { fill: rose.main }) +
    look() +
    star(0, -18, 9, { fill: b.main }),
  owl: (a, b) =>
    onBothSides(path('M12,-24 L42,-46 L45,-2Z', { fill: a.deep })) +
    head(a.light, a.main) +
    onBothSides(disc(19, 6, 18, { fill: CREAM, stroke: b.deep, 'stroke-width': 3 })) +
    stroke('M-2,4 H2', b.deep) +
    eyes(6, 19) +
    path('M-7,15 Q0,10 7,15 L0,27Z', { fill: gold.deep }) +
    cheeks(28, 27),
  lamb: (a, b) =>
    onBothSides(path('M32,2 C50,-8 62,4 56,12 C48,20 38,16 32,12Z', { fill: peach.light })) +
    times(11, (index) => at(0, 4, 1, -110 + index * 22, disc(0, -30, 14, { fill: down('#fff', a.main) }))) +
    at(0, 8, 0.76, 0, head('#fffaf5', peach.light)) +
    each([-16, 0, 16], (x) => oval(x, -18, 12, 11, { fill: '#fff' })) +
    eyes(10, 15) +
    cheeks(22, 25) +
    snout(21) +
    bow(0, 42, 32, b),
  hedgehog: (a, b) =>
    times(17, (index) => at(0, 4, 1, -128 + index * 16, path('M-9,-30 L0,-52 L9,-30Z', { fill: a.deep }))) +
    oval(0, 4, 39, 38, { fill: a.main }) +
    at(0, 9, 0.76, 0, head('#fffaf0', peach.light)) +
    eyes(10, 15) +
    cheeks(22, 25) +
    snout(21, PLUM) +
    flower(26, -20, 24, 0, b),
  monkey: (a, b) =>
    onBothSides(oval(44, 6, 13, 14, { fill: a.main }) + oval(44, 6, 7, 8, { fill: peach.light })) +
    head(a.light, a.main) +
    onBothSides(oval(16, 5, 19, 17, { fill: '#fff0e0' })) +
    oval(0, 24, 29, 17, { fill: '#fff0e0' }) +
    eyes(6, 17) +
    cheeks(23, 27) +
    onBothSides(oval(3.5, 16, 1.7, 2.2, { fill: PLUM })) +
    smile(25, 9) +
    star(0, -19, 9, { fill: b.main }),
  raccoon: (a, b) =>
    onBothSides(pointedEar(silver.deep, '#fff')) +
    head(silver.light, silver.main) +
    onBothSides(path('M3,2 C14,-10 40,-6 46,14 C36,28 12,22 3,2Z', { fill: DUSK })) +
    oval(0, 26, 16, 12, { fill: '#fff' }) +
    look() +
    stroke('M0,-26 V-14', a.deep, 5) +
    bow(0, 44, 34, b),
  octopus: (a, b) =>
    times(5, (index) => oval(-34 + index * 17, 34, 11, 12, { fill: index % 2 ? a.main : a.deep })) +
    path('M0,-48 C32,-48 46,-26 45,0 C45,18 38,32 0,32 C-38,32 -45,18 -45,0 C-46,-26 -32,-48 0,-48Z', {
      fill: pale(a),
    }) +
    each([-22, -4, 16], (x, index) => oval(x, -32 + index * 3, 5, 4, { fill: b.light })) +
    eyes(-2, 18) +
    cheeks(12, 31) +
    oval(0, 13, 4.5, 5.5, { fill: a.line }),
  turtle: (a, b) =>
    oval(0, 0, 47, 43, { fill: rich(b) }) +
    stroke('M0,-42 V-20 M-24,-36 L-15,-16 M24,-36 L15,-16', b.light, 4) +
    at(0, 11, 0.78, 0, head(a.light, a.main)) +
    eyes(10, 16) +
    cheeks(24, 26) +
    smile(23, 8),
  robot: (a, b) =>
    stroke('M0,-28 V-42', a.line, 4) +
    disc(0, -45, 6, { fill: b.main }) +
    onBothSides(box(38, -4, 12, 22, 5, { fill: a.deep })) +
    box(-42, -28, 84, 70, 20, { fill: pale(a) }) +
    box(-32, -17, 64, 46, 15, { fill: '#4b3a8c' }) +
    onBothSides(oval(15, 2, 6, 8, { fill: '#9ff4ff' })) +
    stroke('M-9,15 Q0,23 9,15', '#9ff4ff', 3.5) +
    onBothSides(oval(26, 13, 5, 3, { fill: rose.main, opacity: 0.8 })),
  ghost: (a, b) =>
    path(
      'M0,-46 C28,-46 41,-22 41,6 V40 Q33,30 25,38 Q16,48 8,38 Q0,30 -8,38 Q-16,48 -25,38 Q-33,30 -41,40 V6 C-41,-22 -28,-46 0,-46Z',
      { fill: down('#fff', a.light) },
    ) +
    eyes(-2, 16) +
    cheeks(12, 28) +
    smile(11, 7) +
    bow(0, -42, 34, b),
  sun: (a, b) =>
    around(0, 2, 12, path('M-9,-34 L0,-52 L9,-34Z', { fill: b.main })) +
    disc(0, 2, 38, { fill: round([a.light, a.main], 0.4, 0.3, 0.8) }) +
    eyes(0, 15) +
    cheeks(13, 26) +
    smile(13, 10),
  elephant: (a, b) =>
    onBothSides(
      path('M28,-20 C58,-34 68,8 46,30 C34,26 30,4 28,-20Z', { fill: a.main }) +
        path('M36,-12 C52,-20 58,6 46,20 C38,16 36,2 36,-12Z', { fill: pink.light }),
    ) +
    head(a.light, a.main) +
    eyes(2, 22) +
    cheeks(18) +
    path('M-10,8 C-12,30 -8,46 6,46 C17,46 17,33 8,34 C10,26 11,18 10,8 Q0,0 -10,8Z', { fill: a.deep }) +
    stroke('M-7,20 H6 M-6,28 H6', a.line, 2) +
    flower(0, -26, 24, 0, b),
  whale: (a, b) =>
    stroke('M0,-30 C0,-44 -10,-50 -18,-44 M0,-30 C0,-44 10,-50 18,-44', sky.deep, 5) +
    path('M-47,8 C-47,-20 -24,-33 0,-33 C24,-33 47,-20 47,8 C47,32 26,43 0,43 C-26,43 -47,32 -47,8Z', {
      fill: pale(a),
    }) +
    path('M-44,18 C-24,26 24,26 44,18 C38,36 20,43 0,43 C-20,43 -38,36 -44,18Z', { fill: '#fff' }) +
    eyes(2, 26) +
    cheeks(17, 36) +
    smile(12, 9) +
    star(26, -20, 8, { fill: b.main }),
  bee: (a, b) =>
    onBothSides(at(38, -18, 1, 28, oval(0, 0, 20, 12, { fill: '#eef7ff', stroke: sky.main, 'stroke-width': 2 }))) +
    onBothSides(stroke('M10,-26 Q12,-42 22,-44') + disc(23, -44, 4.5, { fill: b.main })) +
    head(a.light, a.main) +
    path('M-30,-19 C-14,-30 14,-30 30,-19 C36,-14 40,-9 42,-3 C22,-13 -22,-13 -42,-3 C-40,-9 -36,-14 -30,-19Z', {
      fill: DUSK,
    }) +
    eyes(9, 19) +
    cheeks(23) +
    smile(20, 9),
  squirrel: (a, b) =>
    path('M30,40 C60,36 62,-2 46,-22 C34,-40 12,-38 14,-24 C30,-28 36,0 24,20Z', { fill: a.deep }) +
    onBothSides(path('M14,-22 C16,-38 24,-48 30,-50 C38,-42 38,-26 34,-14Z', { fill: a.main })) +
    head(a.light, a.main) +
    oval(0, 27, 19, 13, { fill: CREAM }) +
    look() +
    star(-24, -20, 8, { fill: b.main }),
  grandpa: (_, b) =>
    onBothSides(oval(32, 0, 14, 18, { fill: silver.main })) +
    oval(0, 0, 33, 34, { fill: '#ffe6d8' }) +
    face() +
    onBothSides(path('M0,16 C8,8 24,12 29,26 C18,32 6,29 0,22Z', { fill: silver.main })) +
    glasses(7) +
    bow(0, 43, 36, b),
  boy: (a, b) =>
    onBothSides(oval(30, 8, 7, 8, { fill: '#ffd9c8' })) +
    face() +
    path(
      'M-34,4 C-40,-32 -22,-44 0,-44 C22,-44 40,-32 34,4 C28,-2 26,-8 24,-12 C8,-6 -8,-6 -24,-12 C-26,-8 -28,-2 -34,4Z',
      { fill: pale(a) },
    ) +
    path('M-36,-16 C-34,-48 34,-48 36,-16 C14,-25 -14,-25 -36,-16Z', { fill: pale(b) }) +
    path('M-6,-23 C14,-27 40,-22 54,-10 C36,-12 14,-14 -8,-14Z', { fill: b.deep }),
} satisfies Record<string, Toned>;
