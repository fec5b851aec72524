/**
 * Heads of animals from the water and from far away, around 0, 0 in a box of 100, each in two tones: fur and ornament.
 */
import { tones } from '../../kit/theme/color';
import { inCircle } from '../arranged';
import { bow, flower, pale, rich, star } from '../motifs';
import { at, box, clipped, disc, down, each, onBothSides, oval, path, times } from '../svg';
import { brown, cheeks, eyes, HEAD, heavyLids, PLUM, stroke } from './animalFace';
import type { Toned } from './drawn';

const { gold, lilac, mint, pink, rose, sky } = tones;
const CREAM = '#fff6ea';

export const wildAnimals = {
  /** She wears a riding cap, because she is sure that she is a horse. */
  hippo: (a, b) =>
    onBothSides(disc(32, -24, 10, { fill: a.deep }) + disc(32, -23, 5, { fill: pink.light })) +
    path(
      'M0,-30 C24,-30 36,-18 36,0 C50,6 52,24 44,34 C34,46 -34,46 -44,34 C-52,24 -50,6 -36,0 C-36,-18 -24,-30 0,-30Z',
      {
        fill: pale(a),
      },
    ) +
    path('M0,12 C22,4 50,8 46,26 C42,44 -42,44 -46,26 C-50,8 -22,4 0,12Z', { fill: a.light }) +
    onBothSides(oval(17, 16, 4, 5.5, { fill: a.line })) +
    onBothSides(box(2, 31, 8, 8, 2.5, { fill: '#fff' })) +
    stroke('M-26,24 Q0,40 26,24') +
    eyes(-2, 17) +
    path('M-27,-18 C-28,-50 28,-50 27,-18 C12,-25 -12,-25 -27,-18Z', { fill: rich(b) }) +
    path('M-29,-17 C-14,-28 14,-28 29,-17 C14,-15 -14,-15 -29,-17Z', { fill: b.line }) +
    disc(0, -43, 4, { fill: b.light }),
  /** Both flippers are up, ready to clap. */
  seal: (_, b) =>
    disc(0, -40, 13, { fill: pale(b) }) +
    path('M-12,-44 Q0,-36 12,-44 M-9,-32 Q0,-40 9,-32', { fill: 'none', stroke: '#fff', 'stroke-width': 3 }) +
    path('M0,-28 C24,-28 36,-12 36,6 C36,18 44,30 46,48 H-46 C-44,30 -36,18 -36,6 C-36,-12 -24,-28 0,-28Z', {
      fill: down('#eef1fb', '#b9c0dc'),
    }) +
    at(0, -4, 1.2, 0, eyes(0, 15)) +
    cheeks(9, 27) +
    onBothSides(oval(7.5, 13, 10.5, 8, { fill: '#fff' })) +
    oval(0, 6, 6.5, 4.5, { fill: PLUM }) +
    onBothSides(stroke('M16,11 L32,8 M16,16 L31,18', '#6d74a0', 2.2)) +
    onBothSides(path('M44,48 C26,48 10,42 5,26 C4,18 11,16 16,21 C26,25 42,32 44,48Z', { fill: '#7f88b5' })),
  pufferfish: (a, b) =>
    at(
      0,
      3,
      1,
      0,
      inCircle(13, (index) => path('M-7,-36 Q0,-54 7,-36Z', { fill: index > 3 && index < 10 ? '#fff' : a.deep })),
    ) +
    onBothSides(path('M34,2 C48,-12 60,-8 56,2 C60,8 58,18 50,18 C42,18 36,12 34,2Z', { fill: b.main })) +
    disc(0, 3, 40, { fill: pale(a) }) +
    path('M-39,10 C-20,20 20,20 39,10 C36,32 18,43 0,43 C-18,43 -36,32 -39,10Z', { fill: '#fff' }) +
    each([-16, 2, 18], (x, index) => oval(x, -24 + (index % 2) * 6, 5, 3.5, { fill: a.deep, opacity: 0.8 })) +
    eyes(-2, 22) +
    cheeks(13, 30) +
    oval(0, 13, 7, 6, { fill: rose.main }) +
    oval(0, 13, 3, 2.5, { fill: rose.line }),
  /** His claws are open like scissors. */
  crab: (a, b) =>
    onBothSides(
      stroke('M34,18 Q50,14 46,-4', a.deep, 8) +
        at(
          46,
          -18,
          1,
          14,
          path('M-4,16 C-20,8 -18,-18 -8,-26 C-6,-16 -2,-10 2,-6 C6,-12 10,-18 16,-24 C24,-10 18,12 4,16Z', {
            fill: rich(a),
          }),
        ) +
        stroke('M34,34 L48,40 M28,40 L38,48', a.deep, 6) +
        stroke('M13,0 L15,-20', a.main, 7),
    ) +
    path('M0,-8 C28,-8 44,4 44,20 C44,36 24,45 0,45 C-24,45 -44,36 -44,20 C-44,4 -28,-8 0,-8Z', { fill: pale(a) }) +
    onBothSides(disc(15, -24, 12.5, { fill: '#fff' })) +
    eyes(-23, 15) +
    clipped(
      path('M0,-8 C28,-8 44,4 44,20 C44,36 24,45 0,45 C-24,45 -44,36 -44,20 C-44,4 -28,-8 0,-8Z'),
      path('M-46,12 Q0,-8 46,12 V2 Q0,-18 -46,2Z', { fill: b.main }),
    ) +
    star(0, -2, 12, { fill: '#fff' }) +
    cheeks(24, 28) +
    stroke('M-11,22 Q0,36 11,22'),
  /** His shell is a house, with a door and a curtain behind the window. */
  snail: (a, b) =>
    box(26, -52, 10, 20, 2, { fill: b.deep }) +
    disc(11, -8, 38, { fill: pale(b) }) +
    stroke('M-20,-30 C-4,-46 34,-42 40,-12 C42,6 36,18 26,24', b.deep, 4) +
    disc(4, -18, 12, { fill: gold.light, stroke: '#fff', 'stroke-width': 4 }) +
    path('M3,-29 C3,-20 -2,-14 -8,-14 C-10,-22 -6,-29 3,-29Z M5,-29 C5,-20 10,-14 16,-14 C18,-22 14,-29 5,-29Z', {
      fill: '#fff',
    }) +
    path('M20,28 V10 C20,-4 42,-4 42,10 V22Z', { fill: b.line }) +
    disc(26, 14, 2, { fill: gold.main }) +
    stroke('M-32,6 L-38,-14 M-14,4 L-12,-12', a.deep, 5) +
    disc(-39, -17, 5.5, { fill: a.deep }) +
    disc(-11, -15, 5.5, { fill: a.deep }) +
    path(
      'M-22,0 C-6,0 2,10 2,22 C20,28 44,24 52,36 C54,42 48,45 40,45 H-24 C-40,45 -48,36 -48,24 C-48,10 -38,0 -22,0Z',
      { fill: pale(a) },
    ) +
    at(-23, 18, 0.86, 0, eyes(0, 12), cheeks(12, 20), stroke('M-6,12 Q0,18 6,12')),
  /** She stares and does not blink. */
  flamingo: (a, b) =>
    stroke('M2,-4 C34,2 36,22 12,27 C-14,32 -10,44 2,50', a.main, 19) +
    stroke('M8,-2 C28,4 28,20 8,23', a.light, 4) +
    path('M-34,50 C-34,34 -14,32 2,36 C24,30 46,38 46,50Z', { fill: rich(a) }) +
    disc(0, -21, 27, { fill: pale(a) }) +
    at(0, -24, 1.12, 0, eyes(0, 13)) +
    cheeks(-10, 20) +
    path('M-11,-12 C-8,-20 8,-20 11,-12 C11,0 7,14 0,17 C-7,14 -11,0 -11,-12Z', { fill: CREAM }) +
    path('M-8.5,2 H8.5 C7,10 4,15 0,17 C-4,15 -7,10 -8.5,2Z', { fill: PLUM }) +
    flower(18, -42, 24, 0, b),
  /** He holds his stone with both paws. */
  otter: () =>
    onBothSides(disc(34, -27, 9, { fill: brown.deep }) + disc(34, -26, 4.5, { fill: brown.light })) +
    path('M0,-44 C28,-44 43,-28 43,-8 C43,14 26,24 0,24 C-26,24 -43,14 -43,-8 C-43,-28 -28,-44 0,-44Z', {
      fill: pale(brown),
    }) +
    path('M0,-14 C10,-24 34,-18 34,0 C34,16 20,22 0,22 C-20,22 -34,16 -34,0 C-34,-18 -10,-24 0,-14Z', { fill: CREAM }) +
    eyes(-13, 18) +
    cheeks(1, 27) +
    oval(0, -5, 8, 5.5, { fill: PLUM }) +
    stroke('M-7,4 Q-3.5,8 0,3 Q3.5,8 7,4') +
    onBothSides(stroke('M30,0 L47,-5 M30,6 L47,8', brown.line, 2.2)) +
    path('M-30,50 C-32,30 -16,20 0,20 C18,20 32,32 30,50Z', { fill: down('#eef0fb', '#a9aed0') }) +
    oval(-9, 29, 7, 3, { fill: '#fff', opacity: 0.85 }) +
    onBothSides(path('M42,50 C46,36 36,28 22,32 C14,35 14,44 22,45 C26,46 30,46 32,50Z', { fill: brown.deep })),
  sloth: (_, b) =>
    path('M0,-38 C30,-40 48,-18 47,8 C46,34 26,44 0,44 C-26,44 -46,34 -47,8 C-48,-18 -30,-40 0,-38Z', {
      fill: rich(brown),
    }) +
    path('M0,-20 C26,-22 37,-6 37,11 C37,29 20,37 0,37 C-20,37 -37,29 -37,11 C-37,-6 -26,-22 0,-20Z', { fill: CREAM }) +
    onBothSides(path('M8,4 C12,-8 28,-6 36,6 C42,18 36,24 28,18 C18,18 6,16 8,4Z', { fill: brown.deep })) +
    eyes(6, 18) +
    heavyLids(6, 18, brown.deep) +
    oval(0, 16, 8, 6, { fill: PLUM }) +
    stroke('M-16,22 Q0,36 16,22') +
    stroke('M-18,-36 L-10,-24 M0,-39 V-26 M18,-36 L10,-24', brown.light, 4) +
    at(
      4,
      -38,
      1,
      28,
      path('M0,4 C-12,-4 -10,-18 0,-24 C10,-18 12,-4 0,4Z', { fill: b.deep }),
      stroke('M0,2 V-16', b.light, 2),
    ),
  /** He drives the night bus, and hears better than he sees. */
  bat: (_, b) => {
    const fur = { main: '#9a68b8', deep: '#744596' };
    return (
      onBothSides(
        path('M34,10 C46,-4 56,-6 60,0 C56,4 58,10 60,14 C54,14 54,20 54,24 C46,20 40,24 34,30Z', { fill: fur.deep }),
      ) +
      onBothSides(
        path('M8,-14 C10,-42 28,-58 42,-56 C54,-46 52,-18 38,0Z', { fill: fur.main }) +
          path('M18,-16 C20,-36 32,-47 39,-46 C45,-38 43,-20 34,-6Z', { fill: pink.main }),
      ) +
      path('M0,-24 C26,-24 40,-8 40,12 C40,32 24,42 0,42 C-24,42 -40,32 -40,12 C-40,-8 -26,-24 0,-24Z', {
        fill: down(fur.main, fur.deep),
      }) +
      eyes(9, 17) +
      cheeks(22, 28) +
      oval(0, 17, 5, 3.5, { fill: pink.light }) +
      path('M-9,24 L-6,32 L-3,25Z M9,24 L6,32 L3,25Z', { fill: '#fff' }) +
      stroke('M-13,23 Q0,28 13,23', PLUM) +
      path('M-20,-20 C-28,-36 -20,-40 0,-40 C20,-40 28,-36 20,-20Z', { fill: pale(b) }) +
      path('M-22,-16 C-12,-24 12,-24 22,-16 C12,-10 -12,-10 -22,-16Z', { fill: b.line }) +
      star(0, -29, 10, { fill: '#fff' })
    );
  },
  /** He has just hatched, a hundred million years late. */
  dinosaur: (a, b) =>
    onBothSides(
      each(
        [
          [40, -8],
          [47, 9],
          [43, 27],
        ] as const,
        ([x, y]) => disc(x, y, 9.5, { fill: b.main }),
      ),
    ) +
    path(HEAD, { fill: down('#dff2a4', '#a9db78') }) +
    path('M-34,22 C-34,10 34,10 34,22 C34,38 18,43 0,43 C-18,43 -34,38 -34,22Z', { fill: '#eefac4' }) +
    eyes(2) +
    cheeks(16, 36) +
    onBothSides(oval(7, 20, 2.2, 2.8, { fill: '#5c8a3c' })) +
    stroke('M-14,28 Q0,37 14,28') +
    path('M-35,-14 C-36,-64 36,-64 35,-14 L25,-22 L15,-12 L5,-21 L-5,-12 L-15,-21 L-25,-12Z', {
      fill: down('#fff', a.light),
    }) +
    each(
      [
        [-16, -36],
        [6, -42],
        [18, -30],
      ] as const,
      ([x, y], index) => oval(x, y, 5 - index / 2, 4.5, { fill: a.main }),
    ),
  /** His eyes are closed with pride. */
  peacock: (a, b) =>
    times(9, (index) =>
      at(
        0,
        20,
        1,
        -92 + index * 23,
        path('M0,0 C-14,-30 -12,-58 0,-68 C12,-58 14,-30 0,0Z', { fill: index % 2 ? mint.main : mint.deep }) +
          oval(0, -54, 7.5, 9, { fill: gold.main }) +
          oval(0, -52, 4, 5.5, { fill: a.line }),
      ),
    ) +
    stroke('M0,-18 V-32 M-5,-18 L-10,-29 M5,-18 L10,-29', a.line, 2.5) +
    each([-10, 0, 10], (x) => disc(x, -33 + Math.abs(x) / 4, 3.6, { fill: b.main })) +
    path('M0,-20 C18,-20 26,-8 26,6 C26,18 22,24 24,48 H-24 C-22,24 -26,18 -26,6 C-26,-8 -18,-20 0,-20Z', {
      fill: rich(a),
    }) +
    onBothSides(oval(12, 4, 9, 8, { fill: '#fff' }) + stroke('M6,5 Q12,-2 18,5', PLUM, 3.2)) +
    cheeks(15, 17) +
    path('M-7,13 Q0,2 7,13 L0,21Z', { fill: gold.deep }),
  polarBear: (a, b) =>
    onBothSides(disc(31, -25, 14, { fill: a.main }) + disc(31, -24, 7.5, { fill: pink.light })) +
    path(HEAD, { fill: down('#fff', a.light) }) +
    oval(0, 23, 19, 14, { fill: '#fff' }) +
    at(0, 6, 1.15, 0, eyes(0, 18)) +
    onBothSides(stroke('M14,-11 Q20,-16 26,-12', a.deep, 3)) +
    cheeks(20, 34) +
    oval(0, 18, 8, 5.5, { fill: PLUM }) +
    stroke('M-6,27 Q0,32 6,27') +
    path('M-44,34 C-24,46 24,46 44,34 V46 C24,58 -24,58 -44,46Z', { fill: rich(b) }) +
    stroke('M-30,42 V50 M-15,45 V54 M0,46 V55 M15,45 V54 M30,42 V50', b.light, 3),
  /** She is moved by everything. */
  crocodile: (a, b) =>
    each(
      [
        [4, -33],
        [20, -36],
        [36, -30],
        [48, -17],
      ] as const,
      ([x, y]) => disc(x, y, 6, { fill: a.deep }),
    ) +
    path('M-50,24 C-40,30 -10,32 10,30 L30,26 C34,38 22,44 4,44 H-32 C-46,44 -52,34 -50,24Z', { fill: a.deep }) +
    path(
      'M-46,6 C-36,0 -22,4 -12,0 C-10,-26 2,-34 20,-34 C42,-34 52,-16 51,4 C50,24 40,34 24,33 C0,32 -30,34 -46,28 C-55,22 -54,10 -46,6Z',
      { fill: pale(a) },
    ) +
    disc(8, -16, 13.5, { fill: '#fff' }) +
    disc(34, -14, 12.5, { fill: '#fff' }) +
    at(21, -13, 1.22, 0, eyes(0, 10.5)) +
    oval(-43, 12, 3, 3.6, { fill: a.line }) +
    oval(-32, 10, 3, 3.6, { fill: a.line }) +
    path('M-36,31 L-31,41 L-26,32Z M-12,32 L-7,42 L-2,32Z', { fill: '#fff' }) +
    stroke('M-46,28 C-30,34 0,32 22,32 Q34,30 36,22') +
    oval(28, 15, 7, 4.5, { fill: '#ff9fb4', opacity: 0.85 }) +
    path('M4,2 C12,12 13,20 5,22 C-4,22 -3,12 4,2Z', { fill: down('#f2fdff', sky.main) }) +
    bow(36, -38, 32, b, 20),
  rooster: (a, b) =>
    each(
      [
        [-14, -34, 10],
        [0, -41, 13],
        [14, -34, 10],
      ] as const,
      ([x, y, size]) => disc(x, y, size, { fill: b.main }),
    ) +
    path('M0,-34 C24,-34 38,-16 40,6 C42,26 28,44 0,44 C-28,44 -42,26 -40,6 C-38,-16 -24,-34 0,-34Z', {
      fill: down('#fff', a.light),
    }) +
    onBothSides(stroke('M11,12 Q18,16 25,11', lilac.main)) +
    eyes(0, 18) +
    heavyLids(0, 18, a.main) +
    onBothSides(oval(6, 30, 6.5, 10, { fill: b.main })) +
    path('M-13,13 Q0,-1 13,13 L0,27Z', { fill: gold.main }) +
    stroke('M-10,14 Q0,18 10,14', gold.line, 2.5),
  /** His fringe hides both eyes, and a comb is lost in it. */
  alpaca: (a, b) => {
    const fleece = (x: number, y: number, size: number) =>
      disc(x, y, size, { fill: down('#fffefb', '#fff3e2') }) +
      stroke(
        `M${x - size * 0.5},${y + size * 0.5} A${size * 0.7},${size * 0.7} 0 0 0 ${x + size * 0.6},${y + size * 0.2}`,
        a.main,
        2.6,
      );
    return (
      onBothSides(path('M17,-28 C22,-50 34,-55 39,-49 C42,-38 36,-24 28,-16Z', { fill: a.main })) +
      path('M-21,16 H21 C23,32 28,40 34,52 H-34 C-28,40 -23,32 -21,16Z', { fill: '#ffeeda' }) +
      each(
        [
          [-27, 44],
          [27, 44],
          [-10, 48],
          [10, 48],
        ] as const,
        ([x, y]) => fleece(x, y, 11),
      ) +
      path('M0,-20 C20,-20 27,-8 27,8 C27,26 16,37 0,37 C-16,37 -27,26 -27,8 C-27,-8 -20,-20 0,-20Z', {
        fill: down(a.light, '#ffd9b8'),
      }) +
      oval(0, 24, 14, 11, { fill: '#fff8ee' }) +
      path('M-6,16 H6 Q5,21 0,23 Q-5,21 -6,16Z', { fill: PLUM }) +
      stroke('M-9,25 Q0,34 9,25') +
      cheeks(18, 20) +
      each(
        [
          [-25, -8, 13],
          [25, -8, 13],
          [-10, -2, 13],
          [11, -2, 13],
          [-20, -25, 15],
          [20, -25, 15],
          [0, -20, 15],
          [0, -37, 14],
        ] as const,
        ([x, y, size]) => fleece(x, y, size),
      ) +
      at(
        19,
        -36,
        1.1,
        32,
        box(-13, -8, 26, 8, 3, { fill: b.deep }),
        times(5, (index) => box(-12 + index * 5.2, -2, 3.2, 11, 1.5, { fill: b.deep })),
      )
    );
  },
  /** She has seven spots, and opens the door of a hotel. */
  ladybird: (a, b) =>
    disc(0, 6, 42, { fill: rich(a) }) +
    stroke('M0,-30 V46', PLUM, 3.5) +
    onBothSides(
      disc(30, -8, 6.5, { fill: PLUM }) + disc(33, 14, 6.5, { fill: PLUM }) + disc(22, 34, 6.5, { fill: PLUM }),
    ) +
    disc(0, 40, 6.5, { fill: PLUM }) +
    onBothSides(stroke('M14,-26 Q20,-40 30,-42', PLUM, 3.5) + disc(31, -42, 4.5, { fill: PLUM })) +
    at(0, 4, 0.74, 0, path(HEAD, { fill: down('#8a6fb0', '#5f4788') })) +
    at(0, 8, 0.95, 0, eyes(0, 14), cheeks(12, 22)) +
    stroke('M-6,19 Q0,25 6,19', '#fff') +
    path('M-18,-14 C-20,-24 -17,-36 -14,-37 C-5,-41 5,-41 14,-37 C17,-36 20,-24 18,-14 Q0,-8 -18,-14Z', {
      fill: pale(b),
    }) +
    stroke('M-18,-17 Q0,-11 18,-17', gold.main, 5) +
    disc(0, -39, 4, { fill: gold.main }),
} satisfies Record<string, Toned>;
