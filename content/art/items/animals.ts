/** Heads of animals and other guests, around 0, 0 in a box of 100, each in two tones: fur and ornament. */
import { type Tone, tones } from '../../kit/theme/color';
import { bow, flower, heart, pale, rich, shaded } from '../motifs';
import { at, box, disc, down, each, line, onBothSides, oval, path } from '../svg';
import { cheeks, eyes, HEAD, look, pointedEar, silver, stroke } from './animalFace';
import type { Toned } from './drawn';
import { face, frontHair } from './girl';

const { gold, peach, pearl, pink } = tones;

/** A cat without a face, for drawings that add one. */
export const catHead = (fur: Tone) =>
  onBothSides(pointedEar(fur.main, pink.light)) +
  path(HEAD, { fill: pale(fur) }) +
  stroke('M0,-25 V-12 M-11,-23 V-15 M11,-23 V-15', fur.deep, 5);
export const glasses = (y: number) =>
  onBothSides(disc(12, y, 10.5, { fill: '#fff', 'fill-opacity': 0.25, stroke: gold.deep, 'stroke-width': 3 })) +
  stroke(`M-2,${y - 1} Q0,${y - 3} 2,${y - 1}`, gold.deep);
export const whiskers = (fur: Tone) => onBothSides(stroke('M38,14 L50,11 M38,21 L50,23', fur.line, 2.4));

export const animals = {
  cat: (a, b) => catHead(a) + look() + whiskers(a) + bow(0, 44, 36, b),
  rabbit: (a, b) =>
    onBothSides(
      path('M5,-20 C2,-44 8,-58 18,-58 C30,-58 30,-34 26,-16Z', { fill: pale(a) }) +
        path('M12,-22 C10,-40 13,-50 18,-50 C23,-50 23,-36 21,-20Z', { fill: pink.main }),
    ) +
    path(HEAD, { fill: pale(a) }) +
    look() +
    bow(25, -24, 36, b, 18),
  bear: (a, b) =>
    onBothSides(disc(31, -26, 16, { fill: a.main }) + disc(31, -26, 8.5, { fill: pink.light })) +
    path(HEAD, { fill: pale(a) }) +
    oval(0, 24, 19, 14, { fill: '#fff6ea' }) +
    look() +
    flower(-28, -24, 30, 0, b),
  fox: (a, b) =>
    onBothSides(pointedEar(a.deep, a.light)) +
    path(HEAD, { fill: rich(a) }) +
    path('M-46,14 C-30,8 -14,18 0,30 C14,18 30,8 46,14 C45,33 27,43 0,43 C-27,43 -45,33 -46,14Z', { fill: '#fffaf2' }) +
    look() +
    heart(0, -20, 20, { fill: b.light }),
  deer: (a, b) =>
    onBothSides(
      stroke('M14,-24 C14,-40 22,-46 24,-54 M17,-38 C26,-38 32,-42 34,-49', a.line, 6) +
        path('M30,-14 C40,-30 54,-28 54,-22 C54,-10 42,-4 36,-4Z', { fill: a.main }),
    ) +
    path(HEAD, { fill: pale(a) }) +
    each([-12, 0, 12], (x) => oval(x, -16 + Math.abs(x) / 5, 3.2, 4.2, { fill: '#fff' })) +
    oval(0, 27, 17, 12, { fill: '#fff6ea' }) +
    look() +
    flower(26, -22, 26, 0, b),
  penguin: (a, b) =>
    path('M0,-42 C30,-42 46,-20 46,6 C46,32 27,43 0,43 C-27,43 -46,32 -46,6 C-46,-20 -30,-42 0,-42Z', {
      fill: rich(a),
    }) +
    path('M0,-10 C8,-26 36,-22 36,6 C36,28 20,38 0,38 C-20,38 -36,28 -36,6 C-36,-22 -8,-26 0,-10Z', { fill: '#fff' }) +
    eyes(4, 17) +
    cheeks(19, 26) +
    path('M-8,14 Q0,7 8,14 Q0,25 -8,14Z', { fill: gold.deep }) +
    bow(0, 42, 38, b),
  snowman: (a, b) =>
    path(HEAD, { fill: down('#fff', '#e8efff') }) +
    eyes(4) +
    cheeks() +
    path('M0,12 L24,18 L0,23 Q-4,17 0,12Z', { fill: peach.deep }) +
    stroke('M-10,29 Q-2,35 8,30') +
    box(-36, -28, 72, 10, 5, { fill: a.deep }) +
    path('M-24,-26 L-21,-52 H21 L24,-26Z', { fill: pale(a) }) +
    path('M-24,-28 L-23,-37 H23 L24,-28Z', { fill: b.main }),
  dragon: (a, b) =>
    onBothSides(
      path('M14,-22 C14,-38 22,-50 30,-52 C32,-40 30,-28 27,-18Z', { fill: pale(gold) }) +
        path('M38,-6 L56,-18 L50,-2 L56,8 L40,12Z', { fill: b.main }),
    ) +
    path(HEAD, { fill: pale(a) }) +
    path('M-7,-24 L0,-40 L7,-24Z', { fill: b.main }) +
    oval(0, 27, 26, 14, { fill: down('#fff', a.light) }) +
    eyes(2) +
    cheeks(16, 36) +
    onBothSides(oval(7, 22, 2.4, 3, { fill: a.line })) +
    stroke('M-12,31 Q0,38 12,31'),
  unicorn: (a, b) =>
    path('M-7,-24 L0,-58 L7,-24Z', { fill: shaded(gold) }) +
    onBothSides(path('M20,-22 C22,-38 32,-44 38,-42 C40,-30 38,-18 34,-12Z', { fill: pearl.main })) +
    path(HEAD, { fill: down('#fff', pearl.main) }) +
    path('M-42,26 C-56,4 -44,-28 -10,-32 C10,-34 20,-24 16,-14 C6,-18 -4,-12 -10,-6 C-22,-8 -30,2 -32,12Z', {
      fill: pale(a),
    }) +
    line('M-40,6 C-40,-12 -26,-24 -6,-25', b.main, 5) +
    oval(0, 30, 18, 10, { fill: pink.light }) +
    eyes(10) +
    cheeks(24, 34) +
    stroke('M-6,30 Q0,35 6,30'),
  bird: (a, b) =>
    each([-24, 0, 24], (turn) => at(0, -24, 1, turn, oval(0, -14, 5.5, 13, { fill: turn ? b.main : b.deep }))) +
    path(HEAD, { fill: pale(a) }) +
    path('M-28,30 C-20,14 20,14 28,30 C20,41 -20,41 -28,30Z', { fill: '#fff6ea' }) +
    onBothSides(path('M40,2 C56,4 56,26 42,34 C34,26 34,10 40,2Z', { fill: b.deep })) +
    eyes(4) +
    cheeks(18, 32) +
    path('M-9,14 Q0,6 9,14 L0,25Z', { fill: gold.deep }),
  granny: (_, b) =>
    oval(0, -42, 20, 16, { fill: down(silver.light, silver.deep) }) +
    disc(0, 1, 42, { fill: rich(silver) }) +
    face() +
    frontHair(silver) +
    glasses(9) +
    flower(24, -31, 28, 0, b),
} satisfies Record<string, Toned>;
