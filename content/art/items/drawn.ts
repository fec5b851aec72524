/**
 * Our own drawings of items, around 0, 0 in a box of 100, each in two colours so that one drawing can be used for many
 * items.
 */
import { type Tone, tones } from '../../kit/theme/color';
import { bow, crown, edged, eyeLights, flower, heart, pale, rich, shaded, star, star4 } from '../motifs';
import { at, box, disc, down, each, line, onBothSides, oval, path, round, turned } from '../svg';
import { dress } from './dress';
import { backHair, face, frontHair } from './girl';

/** A drawing in two tones. */
export type Toned = (main: Tone, accent: Tone) => string;

const { gold, lilac, rose, sky, pearl } = tones;

export const drawn = {
  coin: () =>
    disc(0, 0, 43, { fill: shaded(gold) }) +
    disc(0, 0, 33, { fill: down('#ffc23d', '#ffd968'), stroke: '#f39a2c', 'stroke-width': 3 }) +
    star(0, 1, 46, { fill: gold.light, stroke: '#f39a2c', 'stroke-width': 5 }) +
    eyeLights(-24, -25, 26),
  diamond: () =>
    path('M-26,-32 H26 L46,-8 L0,42 L-46,-8Z', { fill: '#7fb4ff' }) +
    path('M-26,-32 L-18,-8 H-46Z', { fill: '#b9dcff' }) +
    path('M-26,-32 H0 L-18,-8Z', { fill: '#e9f6ff' }) +
    path('M0,-32 H26 L18,-8 H-18Z', { fill: '#a8d0ff' }) +
    path('M26,-32 L46,-8 H18Z', { fill: '#7c9cf8' }) +
    path('M-46,-8 H-18 L0,42Z', { fill: '#8cc0ff' }) +
    path('M18,-8 H46 L0,42Z', { fill: '#7a86ee' }) +
    star4(-16, -18, 22),
  ticket: (a) =>
    path('M-44,-24 H44 V-8 A8,8 0 0 0 44,8 V24 H-44 V8 A8,8 0 0 0 -44,-8Z', { fill: pale(a) }) +
    path('M18,-20 V20', { stroke: '#fff', 'stroke-width': 3, 'stroke-dasharray': '5 5' }) +
    heart(-13, 1, 32, { fill: '#fff' }) +
    star(31, 0, 14, { fill: '#fff' }),
  lipstick: (a, b) =>
    box(-17, 8, 34, 36, 6, { fill: rich(b) }) +
    box(-14, -6, 28, 16, 4, { fill: shaded(gold) }) +
    path('M-11,-6 V-30 C-11,-40 6,-46 11,-42 V-6Z', { fill: rich(a) }) +
    path('M-11,-29 C-8,-38 4,-44 11,-42 C10,-32 -2,-26 -11,-29Z', { fill: a.light }) +
    heart(0, 27, 17, { fill: '#fff' }),
  brush: (a, b) =>
    turned(
      42,
      box(-6, -4, 12, 50, 6, { fill: pale(b) }),
      box(-9, -14, 18, 14, 3, { fill: shaded(gold) }),
      path('M-9,-14 C-18,-28 -14,-44 0,-50 C14,-44 18,-28 9,-14Z', { fill: shaded(a) }),
    ),
  palette: (a, b) =>
    box(-42, -30, 84, 62, 16, { fill: pale(lilac) }) +
    box(-35, -23, 70, 48, 10, { fill: '#fff' }) +
    each(
      [
        [-22, -9, a.main],
        [0, -9, gold.main],
        [22, -9, sky.main],
        [-22, 12, b.main],
        [0, 12, rose.main],
        [22, 12, tones.mint.main],
      ],
      ([x, y, c]) => disc(x, y, 8.6, { fill: c }),
    ),
  compact: (a) =>
    oval(0, 14, 38, 30, { fill: pale(gold) }) +
    oval(0, 12, 29, 21, { fill: pale(a) }) +
    oval(0, -24, 32, 20, { fill: down(sky.light, '#fff'), stroke: gold.main, 'stroke-width': 6 }) +
    heart(0, 13, 20, { fill: '#fff', opacity: 0.85 }),
  lips: (a) =>
    path('M-46,-4 C-30,-26 -14,-30 0,-20 C14,-30 30,-26 46,-4 C28,26 -28,26 -46,-4Z', { fill: rich(a) }) +
    path('M-46,-4 C-24,-10 -10,-2 0,-5 C10,-2 24,-10 46,-4 C22,4 -22,4 -46,-4Z', { fill: a.line }) +
    line('M-16,13 Q0,18 14,12', '#fff', 6, { opacity: 0.85 }),
  eye: (a) =>
    path('M-46,8 C-40,-26 -10,-40 14,-36 C38,-32 46,-10 44,6 C36,30 -34,36 -46,8Z', { fill: '#fff' }) +
    oval(2, -1, 27, 32, { fill: down(a.line, a.deep, a.light), ...edged(a, 4) }) +
    oval(2, -4, 10, 14, { fill: '#3b2460' }) +
    oval(-7, -15, 8, 10, { fill: '#fff' }) +
    oval(13, 13, 4.5, 5, { fill: '#fff' }) +
    path('M-48,8 C-42,-28 -12,-44 14,-40 C36,-36 48,-14 46,2 C36,-24 16,-30 0,-30 C-22,-30 -38,-14 -48,8Z', {
      fill: '#5d2a4e',
    }),
  lash: () =>
    line('M-42,-14 C-20,14 20,14 42,-14', '#6b3560', 9) +
    each(
      [
        [-38, -8, -50, 8],
        [-22, 4, -32, 24],
        [-4, 9, -6, 31],
        [16, 7, 21, 28],
        [33, -3, 44, 15],
      ],
      ([x, y, u, v]) => line(`M${x},${y} L${u},${v}`, '#6b3560', 7),
    ),
  brow: (a) =>
    path('M-44,18 C-30,-16 10,-26 44,-6 C12,-12 -16,-2 -36,22Z', {
      fill: rich(a),
      stroke: a.deep,
      'stroke-width': 8,
      'stroke-linejoin': 'round',
    }),
  hair: (a, b) => backHair(a) + face() + frontHair(a) + bow(28, -32, 38, b, 20),
  tails: (a, b) =>
    onBothSides(path('M26,-22 C48,-34 54,-4 46,16 C42,28 46,38 38,46 C26,36 24,8 24,-6Z', { fill: shaded(a) })) +
    at(0, 2, 0.86, 0, face(), frontHair(a)) +
    bow(-30, -24, 26, b) +
    bow(30, -24, 26, b),
  girl: (a, b) => backHair(a) + face() + frontHair(a) + crown(0, -42, 40) + bow(0, 44, 34, b),
  crown: () => crown(0, 4, 92),
  shoe: (a, b) =>
    path(
      'M-40,-22 C-34,-4 -14,-2 2,10 C16,20 44,14 45,30 C45,36 40,38 34,38 H4 C-8,38 -16,20 -28,16 L-30,40 H-38 C-40,20 -46,0 -40,-22Z',
      { fill: shaded(a) },
    ) +
    line('M4,38 H40', '#fff', 5) +
    bow(12, 8, 36, b, 24),
  wings: (a, b) =>
    onBothSides(
      path('M2,0 C10,-34 34,-48 46,-36 C54,-22 34,4 2,6Z', { fill: pale(a) }) +
        path('M2,4 C24,4 38,16 34,30 C28,44 8,32 2,8Z', { fill: pale(b) }) +
        line('M6,-2 Q22,-24 38,-32 M6,6 Q20,12 27,26', '#fff', 3),
    ) + box(-4, -14, 8, 36, 4, { fill: gold.main }),
  necklace: (a) =>
    line('M-38,-34 C-34,6 34,6 38,-34', gold.main, 5) +
    each([-34, -24, -12, 12, 24, 34], (x) =>
      disc(x, -34 + (1 - (x / 38) ** 2) * 32, 6.5, {
        fill: round(['#fff', pearl.main, pearl.deep], 0.35, 0.3, 0.8),
      }),
    ) +
    heart(0, 18, 42, { fill: shaded(a), stroke: gold.main, 'stroke-width': 9 }),
  earring: (a) =>
    each(
      [-22, 22],
      (x) =>
        disc(x, -30, 7, { fill: gold.main }) +
        path(`M${x},-22 V-8`, { stroke: gold.main, 'stroke-width': 4 }) +
        path(`M${x},-12 C${x + 18},10 ${x + 16},30 ${x},30 C${x - 16},30 ${x - 18},10 ${x},-12Z`, { fill: shaded(a) }) +
        oval(x - 5, 8, 3, 6, { fill: '#fff', opacity: 0.9 }),
    ),
  glove: (a, b) =>
    path(
      'M-18,40 V-4 C-20,-30 -16,-44 -8,-44 C-3,-44 -3,-36 -3,-26 C-3,-40 0,-48 6,-47 C12,-46 11,-36 11,-24 C13,-34 17,-38 22,-35 C27,-31 22,-14 20,2 L18,40Z',
      { fill: pale(a) },
    ) +
    path('M-18,2 C-30,-6 -36,-16 -30,-20 C-25,-23 -18,-16 -12,-10Z', { fill: a.main }) +
    box(-22, 30, 44, 14, 7, { fill: b.light }) +
    bow(0, 32, 32, b),
  bag: (a, b) =>
    line('M-20,-14 C-20,-44 20,-44 20,-14', gold.main, 7) +
    path('M-36,-14 H36 L42,34 Q42,42 34,42 H-34 Q-42,42 -42,34Z', { fill: shaded(a) }) +
    path('M-37,-14 H37 L39,4 Q0,22 -39,4Z', { fill: a.light }) +
    bow(0, 10, 38, b),
  star: (a) => star(0, 0, 94, { fill: shaded(a) }) + eyeLights(-12, -10, 26),
  heart: (a) => heart(0, 0, 100, { fill: shaded(a) }) + eyeLights(-24, -22, 34),
  flower: (a) => flower(0, 0, 98, 0, a),
  gift: (a, b) =>
    box(-36, -8, 72, 50, 8, { fill: rich(a) }) +
    box(-41, -20, 82, 20, 7, { fill: pale(a) }) +
    box(-9, -20, 18, 62, 0, { fill: pale(b) }) +
    bow(0, -28, 58, b),
  mystery: (a, b) =>
    box(-38, -12, 76, 54, 10, { fill: rich(a) }) +
    box(-43, -26, 86, 22, 8, { fill: pale(a) }) +
    bow(0, -32, 46, b) +
    line('M-9,10 C-9,-4 11,-4 11,9 C11,18 1,17 1,25', '#fff', 7.5) +
    disc(1, 35, 4.4, { fill: '#fff' }),
  wardrobe: (a, b) =>
    path('M-36,-34 Q0,-52 36,-34 V38 H-36Z', { fill: pale(a) }) +
    box(-30, -28, 60, 62, 4, { fill: a.line, opacity: 0.55 }) +
    path('M-24,-18 H24', { stroke: gold.main, 'stroke-width': 4 }) +
    each(
      [
        [-13, b],
        [12, sky],
      ],
      ([x, tone]) => at(x, 6, 0.44, 0, dress('bell')(tone, gold)),
    ) +
    box(-40, 34, 80, 9, 4, { fill: a.deep }),
  note: (a) =>
    path('M-24,-34 L34,-44 V-30 L-24,-20Z', { fill: pale(a) }) +
    path('M-20,-26 V26 M30,-36 V16', { stroke: a.main, 'stroke-width': 9 }) +
    oval(-30, 28, 15, 12, { fill: rich(a), transform: 'rotate(-16 -30 28)' }) +
    oval(20, 18, 15, 12, { fill: rich(a), transform: 'rotate(-16 20 18)' }),
  phone: (a, b) =>
    box(-25, -45, 50, 90, 13, { fill: rich(a) }) +
    box(-19, -36, 38, 66, 7, { fill: down('#fff', a.light) }) +
    heart(0, -6, 27, { fill: b.main }) +
    disc(0, 37, 4, { fill: '#fff' }),
  cards: (a, b) =>
    at(-12, 2, 1, -14, box(-22, -34, 44, 66, 8, { fill: pale(a) }), star(0, -1, 28, { fill: '#fff' })) +
    at(
      14,
      2,
      1,
      12,
      box(-22, -34, 44, 66, 8, { fill: '#fff' }),
      box(-18, -30, 36, 58, 6, { fill: pale(b) }),
      heart(0, -1, 28, { fill: '#fff' }),
    ),
  /** An album: a heart on its cover, white pages, and a ribbon between them. */
  book: (a, b) =>
    at(
      0,
      -2,
      1,
      -9,
      path('M10,26 V52 L17,45 L24,52 V26Z', { fill: b.main }),
      box(-30, -36, 68, 78, 8, { fill: down(a.deep, a.line) }),
      box(-28, -34, 62, 71, 4, { fill: '#fff' }),
      path('M-22,33 H32 M33,-28 V32', { stroke: a.light, 'stroke-width': 2 }),
      box(-36, -42, 66, 72, 8, { fill: pale(a) }),
      path('M-23,-42 H-28 Q-36,-42 -36,-34 V22 Q-36,30 -28,30 H-23Z', { fill: a.deep }),
      disc(4, -10, 20, { fill: '#fff', stroke: gold.main, 'stroke-width': 4 }),
      heart(4, -9, 24, { fill: b.main }),
      box(-10, 17, 28, 5, 2.5, { fill: '#fff', opacity: 0.9 }),
    ),
  wand: (a, b) =>
    at(
      4,
      4,
      1,
      40,
      box(-5, -14, 10, 62, 5, { fill: down('#fff', b.light, b.main) }),
      bow(0, -6, 36, b),
      star(0, -30, 50, { fill: shaded(a) }),
      eyeLights(-7, -36, 16),
    ),
} satisfies Record<string, Toned>;
