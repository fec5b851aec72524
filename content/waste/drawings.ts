/** Waste that is missing in the icon set, or looks too new there. Each is drawn around 0, 0 in a box of 100. */
import type { Drawing } from '../art/items/sticker';
import { heart, pale, rich, shaded, star } from '../art/motifs';
import { at, box, contour, disc, down, each, line, oval, path, times, turned } from '../art/svg';
import { tones } from '../kit/theme/color';

const { pink, gold, mint, sky, rose, peach, pearl } = tones;
const dark = '#7b4a5e';

export const drawings = {
  appleCore: () =>
    line('M-4,-34 q2,-12 12,-14', dark, 5) +
    path('M10,-44 q16,-6 22,6 q-16,8 -22,-6Z', { fill: mint.main }) +
    path('M-30,-34 C-16,-40 16,-40 30,-34 C12,-18 10,18 30,36 C16,44 -16,44 -30,36 C-10,18 -12,-18 -30,-34Z', {
      fill: down('#fffbe0', '#fff0b8'),
    }) +
    path('M-30,-34 C-16,-40 16,-40 30,-34 C22,-27 -22,-27 -30,-34Z M-30,36 C-16,44 16,44 30,36 C22,29 -22,29 -30,36Z', {
      fill: rose.main,
    }) +
    oval(-4, 0, 3.5, 6, { fill: dark }) +
    oval(5, 4, 3.5, 6, { fill: dark }),
  fishBone: () =>
    line('M-24,0 H34', pearl.main, 7) +
    each([-8, 6, 20], (x) => line(`M${x},-20 L${x + 5},0 L${x},20`, pearl.main, 6)) +
    path('M32,0 L48,-18 V18Z', {
      fill: pearl.main,
      stroke: pearl.main,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }) +
    path('M-48,4 C-40,-20 -24,-20 -18,0 C-24,20 -40,20 -48,4Z', { fill: pearl.main }) +
    line('M-38,-6 l8,8 M-30,-6 l-8,8', dark, 3.5),
  bananaPeel: () =>
    path(
      'M-6,-40 C6,-44 10,-36 8,-28 C26,-10 44,4 46,28 C30,26 18,14 10,2 C12,20 6,36 -8,46 C-14,32 -10,16 -6,2 C-16,14 -30,24 -46,24 C-42,4 -24,-8 -8,-28Z',
      { fill: shaded(gold) },
    ) +
    line('M0,-26 C-2,-10 -4,6 -6,30 M4,-22 C14,-8 26,4 36,20 M-6,-20 C-16,-8 -28,6 -38,18', '#fff8d8', 4) +
    box(-5, -47, 11, 10, 3, { fill: dark }),
  eggshell: () => {
    const half = (turn: number, x: number, y: number) =>
      at(
        x,
        y,
        1,
        turn,
        path('M-26,0 l9,-9 l8,9 l9,-9 l9,9 l8,-9 l9,9 C28,26 14,38 0,38 C-14,38 -28,26 -26,0Z', {
          fill: down('#fff6e8', '#f7dcc4'),
        }),
      );
    return oval(0, 6, 20, 7, { fill: gold.main }) + half(-24, -18, 0) + half(22, 22, -6);
  },
  diaper: () =>
    path('M-46,-30 H46 C46,-12 40,-6 28,-2 C20,12 14,36 0,36 C-14,36 -20,12 -28,-2 C-40,-6 -46,-12 -46,-30Z', {
      fill: down('#ffffff', '#eaf3ff'),
    }) +
    path('M-46,-30 H46 V-20 H-46Z', { fill: sky.light }) +
    each([-36, 36], (x) => box(x - 9, -25, 18, 12, 4, { fill: pink.main })) +
    heart(0, 4, 20, { fill: pink.main }),
  brokenBowl: () =>
    path('M-46,-8 H-6 L2,6 L-6,18 L4,38 C-26,40 -44,18 -46,-8Z', { fill: shaded(sky) }) +
    path('M8,-14 H46 C46,10 32,32 12,38 L6,20 L14,6Z', { fill: shaded(sky) }) +
    path('M-46,-8 H-6 L-2,0 H-45Z M8,-14 H46 L45,-6 H12Z', { fill: '#fff', opacity: 0.75 }) +
    path('M-14,-40 L2,-30 L-10,-20Z', { fill: sky.main }),
  mask: () =>
    path('M-34,-14 C-52,-20 -50,16 -34,14 M34,-14 C52,-20 50,16 34,14', contour(pearl.deep, 4.5)) +
    path('M-36,-18 Q0,-34 36,-18 V14 Q18,34 0,34 Q-18,34 -36,14Z', { fill: pale(sky) }) +
    path('M-32,-4 Q0,-16 32,-4 M-32,8 Q0,0 32,8', contour('#fff', 3, { opacity: 0.8 })),
  paintPail: () =>
    path('M-30,-20 C-30,-56 30,-56 30,-20', contour(pearl.deep, 5)) +
    path('M-34,-20 H34 L28,42 Q0,50 -28,42Z', { fill: down('#f2ecff', pearl.deep) }) +
    oval(0, -20, 34, 10, { fill: rose.main }) +
    path(
      'M-34,-20 C-34,-8 -26,-12 -26,6 C-26,16 -14,16 -14,4 C-14,-6 -4,-8 -4,4 C-4,30 10,30 10,8 C10,-6 22,-10 34,-20Z',
      { fill: rose.main },
    ) +
    oval(-10, -22, 10, 3, { fill: '#fff', opacity: 0.6 }),
  insectSpray: () =>
    box(-18, -20, 36, 66, 9, { fill: rich(mint) }) +
    path('M-18,-18 C-18,-30 18,-30 18,-18Z', { fill: pearl.deep }) +
    box(-8, -42, 18, 17, 5, { fill: rose.main }) +
    each(
      [
        [-26, -42],
        [-36, -34],
        [-36, -48],
        [-46, -40],
      ],
      ([x, y]) => disc(x, y, 3.4, { fill: sky.main }),
    ) +
    disc(0, 12, 14, { fill: '#fff' }) +
    line('M0,4 v16 M-7,7 l14,10 M7,7 l-14,10', dark, 3) +
    oval(0, 12, 5, 7, { fill: dark }),
  lampTube: () =>
    turned(
      -38,
      box(-46, -10, 92, 20, 9, { fill: down('#ffffff', '#e9f4ff', '#cfe0fb') }),
      box(-50, -11, 15, 22, 5, { fill: pearl.deep }),
      box(35, -11, 15, 22, 5, { fill: pearl.deep }),
      line('M-57,-4 h7 M-57,4 h7 M50,-4 h7 M50,4 h7', gold.deep, 4),
    ) + line('M-34,-34 l-8,-8 M-20,-42 l-2,-8 M30,32 l8,8', gold.main, 4.5),
  energySaver: () =>
    each([-25, 3], (x) => {
      const tube = `M${x},14 V-26 a11,11 0 0 1 22,0 V14`;
      return line(tube, sky.deep, 14) + line(tube, '#fffbe0', 9);
    }) +
    path('M-34,10 H34 L22,30 H-22Z', { fill: down('#ffffff', pearl.deep) }) +
    box(-13, 29, 26, 18, 5, { fill: gold.deep }) +
    line('M-13,38 H13', gold.light, 3) +
    line('M-44,-34 l-6,-6 M44,-34 l6,-6 M0,-50 v-5', gold.main, 4.5),
  rechargeable: () =>
    turned(
      18,
      box(-12, -48, 24, 14, 5, { fill: pearl.deep }),
      box(-27, -38, 54, 84, 11, { fill: rich(mint) }),
      box(-27, 26, 54, 20, 8, { fill: pearl.deep }),
      path('M5,-30 L-17,0 H-4 L-7,20 L17,-10 H3Z', { fill: gold.light }),
    ),
  // Of dark metal, so that nobody takes it for a sweet.
  buttonCell: () =>
    oval(0, 8, 42, 34, { fill: down('#8e97a6', '#5f6777') }) +
    oval(0, -2, 42, 34, { fill: down('#d3d9e2', '#98a1b0') }) +
    oval(0, -2, 33, 26, contour('#6d7686', 2.5)) +
    line('M-10,-2 h20 M0,-11 v18', '#4c5464', 5.5),
  medicine: () =>
    box(-12, -46, 24, 14, 4, { fill: '#fff' }) +
    path('M-14,-32 H14 L24,-18 V36 Q24,44 16,44 H-16 Q-24,44 -24,36 V-18Z', { fill: down('#e9a06a', '#c8743f') }) +
    box(-24, -8, 48, 34, 0, { fill: '#fff' }) +
    path('M0,-2 v22 M-11,9 h22', { stroke: rose.main, 'stroke-width': 8 }),
  ointment: () =>
    turned(
      24,
      path('M-16,-28 H16 L20,40 H-20Z', { fill: down('#ffffff', pearl.main) }),
      box(-22, 36, 44, 9, 3, { fill: mint.main }),
      box(-9, -44, 18, 17, 4, { fill: mint.deep }),
      path('M0,-8 v26 M-13,5 h26', { stroke: rose.main, 'stroke-width': 9 }),
    ),
  nailPolish: () =>
    path('M-8,-46 H8 L12,-4 H-12Z', { fill: down('#5d3a70', '#8a5aa6') }) +
    path('M-14,-4 H14 C32,2 34,18 32,34 Q30,46 18,46 H-18 Q-30,46 -32,34 C-34,18 -32,2 -14,-4Z', {
      fill: shaded(rose),
    }) +
    line('M-20,16 v14', '#fff', 6, { opacity: 0.7 }),
  sodaCan: () =>
    path('M-24,-36 L24,-42 L27,-28 L18,-6 L28,14 L22,42 L-22,46 L-28,32 L-17,8 L-28,-16Z', { fill: rich(rose) }) +
    path('M-24,-36 L24,-42 L26,-33 L-26,-27Z M-27,36 L25,30 L22,42 L-22,46Z', { fill: pearl.deep }) +
    star(0, 2, 26, { fill: '#fff' }) +
    line('M-17,8 L-6,2 M18,-6 L8,-10', rose.line, 3, { opacity: 0.5 }),
  plasticBottle: () =>
    box(-9, -49, 18, 12, 3, { fill: sky.deep }) +
    path('M-8,-38 H8 C8,-24 22,-22 22,-8 V36 Q22,46 12,46 H-12 Q-22,46 -22,36 V-8 C-22,-22 -8,-24 -8,-38Z', {
      fill: down('#eaf6ff', '#bfe0ff'),
    }) +
    box(-22, -4, 44, 24, 0, { fill: sky.main }) +
    star(0, 8, 17, { fill: '#fff' }) +
    line('M-14,28 v8', '#fff', 5),
  orangePeel: () =>
    path(
      'M-42,6 C-42,-26 -14,-42 6,-38 C-10,-26 -14,-10 -8,4 C-4,18 12,22 26,14 C40,8 46,22 36,32 C14,50 -40,42 -42,6Z',
      { fill: rich(peach) },
    ) +
    line('M6,-38 C-10,-26 -14,-10 -8,4 C-4,18 12,22 26,14', '#fff3dc', 6) +
    times(7, (i) => disc(-32 + (i % 4) * 9, 8 + Math.floor(i / 4) * 13, 1.8, { fill: peach.line, opacity: 0.45 })),
} satisfies Record<string, Drawing>;
