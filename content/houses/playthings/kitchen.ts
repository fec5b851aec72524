/** Things in kitchens and bathrooms, and food. */
import { edged, flower, heart, shaded, star4 } from '../../art/motifs';
import { at, disc, down, each, line, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { cream, type Theme } from '../themes';
import {
  behindDoor,
  block,
  board,
  foam,
  gleam,
  hollow,
  inlaid,
  knob,
  lit,
  type Plaything,
  seat,
  smile,
  top,
} from './plaything';

/**
 * These tones are the same in every theme. Parts drawn with them, such as the gold feet of the
 * bath or the rose cherry, keep their colour from house to house, while cloth, trim and wood come
 * in with the `Theme` argument.
 */
const { gold, pearl, rose, sky, peach, mint } = tones;

/** `window` is what can be seen through its door. */
const ovenWith = ({ cloth, trim, wood }: Theme, window: string) =>
  each([-48, 48], (x) => block(x, -10, 16, 10, 4, lit(wood))) +
  block(0, -128, 134, 120, 16, lit(cloth)) +
  block(0, -138, 142, 20, 9, lit(wood)) +
  gleam(-60, -134, 90, 4) +
  each([-44, -20, 20, 44], (x) => knob(x, -104, 7, trim)) +
  disc(0, -104, 9, { fill: '#fff', ...edged(cloth) }) +
  line('M0,-104 l4,-5', cloth.line, 2.5) +
  block(0, -86, 108, 68, 12, lit(wood)) +
  window +
  block(0, -83, 70, 7, 3, lit(trim));

/** Cold, then baking. */
export const oven: Plaything = {
  width: 144,
  height: 140,
  places: { top: top(-134, 130, 30) },
  looks: [
    (theme) =>
      ovenWith(
        theme,
        block(0, -72, 84, 44, 9, hollow({ light: '#d9c5f0', main: '#b69fdc', deep: '#8f78c0', line: '#6c569c' })) +
          line('M-30,-44 L-10,-66 M-14,-42 L2,-60', '#fff', 6, { opacity: 0.5 }),
      ),
    (theme) =>
      ovenWith(
        theme,
        block(0, -72, 84, 44, 9, {
          fill: down('#ffb35c', '#ffd987', '#fff0b0'),
          stroke: '#b2682c',
          'stroke-width': 2,
        }) +
          path('M-22,-32 C-26,-56 -12,-60 0,-60 C12,-60 26,-56 22,-32Z', lit(peach)) +
          smile(0, -44, 22),
      ),
  ],
};

/**
 * Both looks of `fridge` start from this body, so the cabinet stays put when the door opens. The
 * feet come first: they reach from -10 to 0, and the cabinet, 186 high from -192, ends at -6 and
 * hides their upper part.
 */
const fridgeBody = ({ cloth, wood }: Theme) =>
  each([-38, 38], (x) => block(x, -10, 16, 10, 4, lit(wood))) + block(0, -192, 112, 186, 24, lit(cloth));

/**
 * The heights of the places belong to the drawing of the second look: -92 and -32 are the tops of
 * its two lower shelf strips, so move them together. The strip at -146 has no place, because the
 * three painted bottles stand there. Both looks paint over one finished body, and the open door
 * comes last so that it lies over the edge of the inside.
 */
export const fridge: Plaything = {
  width: 118,
  height: 194,
  places: { upper: behindDoor(board(-92, 84, 26)), lower: behindDoor(board(-32, 84, 26)) },
  looks: [
    (theme) =>
      fridgeBody(theme) +
      line('M-55,-126 H55', theme.cloth.line, 3) +
      line('M-54,-123 H54', '#fff', 2, { opacity: 0.6 }) +
      each([-168, -112], (y) => block(40, y, 9, 34, 4, lit(theme.trim))) +
      gleam(-44, -176, 9, 40) +
      gleam(-44, -112, 9, 72) +
      flower(-8, -154, 34) +
      heart(4, -66, 30, lit(theme.trim)) +
      star4(-20, -90, 18),
    (theme) =>
      fridgeBody(theme) +
      block(0, -180, 92, 162, 14, {
        fill: down('#f4fbff', '#dcefff', '#c2dfff'),
        ...edged(sky),
      }) +
      each([-146, -92, -32], (y) => block(0, y, 92, 7, 3, { fill: '#fff', stroke: sky.main, 'stroke-width': 1.5 })) +
      each(
        [
          [-26, rose.main],
          [-8, mint.main],
          [10, gold.main],
        ],
        ([x, color]) => path(`M${x},-148 v-14 q6,-8 12,0 v14Z`, { fill: color }),
      ) +
      path('M54,-176 L68,-184 V-14 L54,-22Z', lit(theme.cloth)),
  ],
};

/** Empty, then full of foam. */
export const bath: Plaything = {
  width: 220,
  height: 124,
  places: { water: seat(-4, -46, 90) },
  looks: [
    (theme) => bathTaps(theme) + bathTub(theme),
    (theme) =>
      bathTaps(theme) +
      each(
        [
          [-74, -70, 18],
          [-48, -80, 22],
          [-16, -74, 19],
          [14, -84, 24],
          [46, -76, 20],
          [70, -70, 15],
          [-30, -98, 11],
          [30, -106, 9],
        ],
        ([x, y, r]) => foam(x, y, r) + oval(x - r * 0.35, y - r * 0.4, r * 0.25, r * 0.18, { fill: '#fff' }),
      ) +
      bathTub(theme),
  ],
};
/**
 * Painted first in both looks of `bath`, so foam and tub lie in front. The foot of the pipe at -66
 * disappears behind the rim, which covers -74 to -59. The pipe keeps its gold; only the knob
 * follows the theme. Standing below `bath` is fine as long as no look is drawn before the module
 * has finished loading, since the looks read this constant only when they are called.
 */
const bathTaps = ({ trim }: Theme) =>
  inlaid('M92,-66 V-104 Q92,-116 80,-116 Q70,-116 70,-104', gold.deep, 11, gold.light, 5) + knob(94, -84, 8, trim);
/**
 * Painted after the foam, so the rim hides the lower part of the bubbles and they seem to rise out
 * of the water. `side` mirrors the curve of the feet: 1 bends the left one by -14 and -1 bends the
 * right one by 14, both outwards. In the row of hearts `x` also picks the colour: the middle one
 * has x = 0, which is falsy, and gets the light trim, while the outer two are white.
 */
const bathTub = ({ cloth, wood, trim }: Theme) =>
  each(
    [
      [-66, 1],
      [66, -1],
    ],
    ([x, side]) => path(`M${x - 12},-18 h24 q${side * -4},18 ${side * -14},18 h-8 q-8,0 -2,-18Z`, lit(gold)),
  ) +
  path('M-100,-66 C-100,-26 -80,-12 -50,-12 H50 C80,-12 100,-26 100,-66Z', lit(cloth)) +
  line('M-88,-54 C-84,-32 -70,-24 -50,-22', '#fff', 7, { opacity: 0.55 }) +
  block(0, -74, 216, 15, 8, lit(wood)) +
  gleam(-92, -71, 120, 4) +
  each([-34, 0, 34], (x) => heart(x, -38, 20, { fill: x ? '#fff' : trim.light, opacity: 0.95 }));

/**
 * Handle and spout are painted before the belly, which covers the ends where they join it. The lid
 * then goes over the belly and the gold knob over the lid, so the order of the parts is what makes
 * the joints look closed.
 */
export const teapot: Plaything = {
  width: 78,
  height: 62,
  looks: [
    ({ cloth, trim }) =>
      line('M-26,-38 C-44,-42 -42,-14 -24,-14', cloth.deep, 7) +
      path('M22,-22 C34,-24 30,-42 40,-46 L45,-40 C38,-34 40,-12 24,-10Z', lit(cloth)) +
      path('M-28,-24 C-28,-52 28,-52 28,-24 C28,0 18,0 0,0 C-18,0 -28,0 -28,-24Z', lit(cloth)) +
      path('M-18,-42 C-14,-52 14,-52 18,-42Z', lit(trim)) +
      knob(0, -54, 5.5, gold) +
      heart(0, -20, 20, { fill: '#fff', opacity: 0.9 }) +
      gleam(-20, -36, 6, 14),
  ],
};

/** A whole cake, a cake that lacks a piece, and crumbs. */
export const cake: Plaything = {
  width: 104,
  height: 98,
  looks: [
    (theme) => plate(theme) + tiers(theme) + cherry(0, -78),
    (theme) =>
      plate(theme) +
      tiers(theme) +
      path('M6,-12 V-76 C24,-76 42,-66 44,-44 V-12Z', lit(cream)) +
      line('M8,-34 H43 M8,-54 H40', theme.cloth.main, 6) +
      cherry(-14, -76),
    (theme) =>
      plate(theme) +
      each(
        [
          [-18, -14, 7],
          [-2, -15, 5],
          [16, -13, 6],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.75, lit(cream, { 'stroke-width': 1 })),
      ),
  ],
};
/**
 * Centred at -8 with a radius of 8, so its lower edge touches the ground at 0. Each look of `cake`
 * starts with it, and the plate therefore stays the same while the cake is eaten.
 */
const plate = ({ wood }: Theme) => oval(0, -8, 50, 8, lit(wood)) + oval(0, -10, 40, 4, { fill: '#fff', opacity: 0.6 });
/**
 * The stem starts at y - 6, inside the fruit, and the fruit is painted over it, so no gap shows.
 * For the cut cake the cherry moves to x = -14: it then covers -22 to -6 and stays clear of the
 * cut, which begins at 6.
 */
const cherry = (x: number, y: number) => line(`M${x},${y - 6} q2,-12 12,-14`, mint.deep, 3) + knob(x, y - 4, 8, rose);
/**
 * Built from the bottom up, since each layer covers the edge of the one below. The drips must add
 * up to the width of their tier: six of 14 make 84, from 42 back to -42, and four of 13.5 make 54,
 * from 27 to -27. The cake that lacks a piece uses these same tiers and paints the cut face over
 * them, so a change of size here has to be carried over to that path.
 */
const tiers = ({ cloth, trim }: Theme) =>
  path('M-42,-44 V-14 C-42,-6 42,-6 42,-14 V-44Z', lit(cream)) +
  path(
    'M-42,-46 C-42,-56 42,-56 42,-46 V-34 q-7,10 -14,0 q-7,12 -14,0 q-7,9 -14,0 q-7,12 -14,0 q-7,9 -14,0 q-7,10 -14,0Z',
    lit(cloth),
  ) +
  path('M-27,-70 V-50 C-27,-44 27,-44 27,-50 V-70Z', lit(cream)) +
  path('M-27,-70 C-27,-80 27,-80 27,-70 V-62 q-7,8 -13.5,0 q-7,10 -13.5,0 q-7,8 -13.5,0 q-7,9 -13.5,0Z', lit(trim)) +
  each([-28, -10, 8, 26], (x) => disc(x, -20, 4, { fill: trim.main })) +
  gleam(-30, -50, 20, 4);

/**
 * The icing is painted over the paper case and its white folds. Its lower edge sags to about
 * -19.5, below the top of the case at -24, so the two overlap and the folds seem to run on beneath
 * it.
 */
export const cupcake: Plaything = {
  width: 52,
  height: 58,
  looks: [
    ({ cloth, trim }) =>
      path('M-18,-24 H18 L12,0 H-12Z', lit(trim)) +
      line('M-8,-22 L-6,-2 M0,-22 V-2 M8,-22 L6,-2', '#fff', 2.5, { opacity: 0.7 }) +
      path(
        'M-24,-24 C-30,-36 -16,-38 -16,-40 C-16,-50 -4,-50 0,-56 C4,-50 16,-50 16,-40 C16,-38 30,-36 24,-24 C12,-18 -12,-18 -24,-24Z',
        lit(cloth),
      ) +
      line('M-14,-36 Q0,-28 15,-38', '#fff', 4, { opacity: 0.75 }) +
      knob(0, -53, 5, rose),
  ],
};

/** Full, then empty. */
export const juice: Plaything = {
  width: 48,
  height: 70,
  looks: [
    ({ cloth, trim }) =>
      line('M4,-20 L12,-66 l10,-2', trim.deep, 5) +
      path('M-17,-48 H17 L12,0 H-12Z', { fill: '#ffffff', opacity: 0.75, stroke: cloth.line, 'stroke-width': 2 }) +
      path('M-15.5,-38 H15.5 L11,-3 H-11Z', { fill: shaded(cloth) }) +
      each(
        [
          [-6, -16],
          [5, -24],
          [-2, -30],
        ],
        ([x, y]) => disc(x, y, 2.4, { fill: '#fff', opacity: 0.8 }),
      ) +
      at(-15, -46, 0.22, 0, disc(0, 0, 48, lit(gold, { 'stroke-width': 6 })), disc(0, 0, 34, { fill: '#fffbe0' })),
    ({ cloth, trim }) =>
      line('M4,-8 L12,-66 l10,-2', trim.deep, 5) +
      path('M-17,-48 H17 L12,0 H-12Z', { fill: '#ffffff', opacity: 0.75, stroke: cloth.line, 'stroke-width': 2 }) +
      path('M-11.6,-6 H11.6 L11,-3 H-11Z', { fill: cloth.main }),
  ],
};

/**
 * The fruit is painted first and the bowl hides whatever hangs below its rim at -36. The grapes
 * sit in rows of three with every second one raised by 4: i = 0 lands on (38, -34), i = 1 on (32,
 * -38) and i = 3, the first of the next row, on (38, -45). The wave has six parts of 14 and so
 * runs exactly from -42 to 42.
 */
export const fruitBowl: Plaything = {
  width: 96,
  height: 66,
  looks: [
    ({ cloth, trim }) =>
      knob(-22, -42, 15, rose) +
      knob(20, -42, 16, { light: '#ffe3a6', main: '#ffb84f', deep: '#f48f35', line: '#a9582b' }) +
      knob(-1, -49, 14, { light: '#e9f7a6', main: '#b5de68', deep: '#7fbd48', line: '#4f8236' }) +
      times(5, (i) => knob(38 - (i % 3) * 6, -34 - Math.floor(i / 3) * 7 - (i % 2) * 4, 5, tones.lilac)) +
      path('M-46,-36 H46 C44,-10 26,-6 18,-4 V0 H-18 V-4 C-26,-6 -44,-10 -46,-36Z', lit(cloth)) +
      line('M-42,-28 q7,8 14,0 t14,0 t14,0 t14,0 t14,0 t14,0', trim.light, 4) +
      oval(0, -2, 18, 2, { fill: pearl.deep }),
  ],
};
