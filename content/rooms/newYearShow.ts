/** The runway of the new-year ball: lanterns over the fans, and fireworks at its far end. */
import { around } from '../art/arranged';
import { star4 } from '../art/motifs';
import { at, box, disc, down, filled, line, moved, path, round, times } from '../art/svg';
import { type Look, type Piece, placed, repeated } from './build/piece';
import { ball, lathe } from './build/shapes';
import { catwalk } from './shows/catwalk';
import { gates } from './shows/runway';

const gold: Look = { paint: '#ffdc8c', glow: 1 };
/**
 * The picture's width goes around the ball, so its twelve stripes become ribs from top to bottom.
 * Each is w / 60 wide, a fifth of the distance between two.
 */
const paper: Look = {
  paint: (w, h) =>
    filled(w, h, down('#ff8f8a', '#ff6f7c', '#f0567a')) +
    times(12, (i) => box((w / 12) * i, 0, w / 60, h, 0, { fill: '#ffd0a8', opacity: 0.75 })),
  glow: 1,
  detail: 0.6,
};

/** Hangs from its top end. */
const lantern: readonly Piece[] = [
  placed({ y: -0.3 }, ball(paper, 0.25, 0.2, 0.25, 18)),
  ...[-0.12, -0.5].map((y) =>
    placed(
      { y },
      lathe(
        gold,
        [
          [0.09, 0.02],
          [0.1, 0],
          [0.09, -0.02],
        ],
        12,
      ),
    ),
  ),
  lathe(
    gold,
    [
      [0.006, 0.5],
      [0.006, -0.12],
    ],
    5,
  ),
  placed(
    { y: -0.52 },
    lathe(
      { paint: '#ff9a6c', glow: 1 },
      [
        [0.02, 0],
        [0.045, -0.24],
      ],
      8,
    ),
  ),
];
/**
 * Four lanterns for each gate, a lower pair near the runway and a higher, larger pair further out.
 * Their z comes from `gates`, so they move along with them. Sine and cosine of the index vary the
 * heights by at most 0.12, equally on both sides: at index 1 the pairs are at about 3.10 and 3.48.
 */
const lanterns = repeated(
  gates.flatMap((z, i) =>
    [-1, 1].flatMap((side) => [
      { x: side * 1.75, y: 3 + 0.12 * Math.sin(i * 2.1), z: z + 1.1, scale: 1.15 },
      { x: side * 2.5, y: 3.5 + 0.12 * Math.cos(i * 1.7), z: z + 3.2, scale: 1.35 },
    ]),
  ),
  lantern,
);

function fireworks(w: number, h: number): string {
  // x and y are fractions of the picture, but `size` scales fixed lengths. The rays end in dots
  // that reach 69 from the middle, just within the glow of 70.
  const rocket = (x: number, y: number, size: number, color: string) =>
    at(
      x * w,
      y * h,
      size,
      0,
      disc(0, 0, 70, { fill: round(['#fff/.9', `${color}/.6`, `${color}/0`]) }) +
        around(0, 0, 14, line('M18,0 H54', color, 5), disc(64, 0, 5, { fill: '#fffbe6' })),
    );
  // Later shapes cover earlier ones: sky, stars, rockets, then roofs. The remainders scatter the
  // stars without chance, so each drawing is the same. Star 2 is at 0.42 of the width and 0.12 of
  // the height, and none is lower than 0.61.
  return (
    filled(w, h, down('#5a4fc0', '#a070e0', '#ff9ec4')) +
    times(40, (i) => star4(((i * 71) % 100) * w * 0.01, ((i * 37) % 62) * h * 0.01, 4 + (i % 4) * 3, '#fff', 0.7)) +
    rocket(0.5, 0.3, 1.75, '#ffe08a') +
    rocket(0.2, 0.46, 1.05, '#9cf0e0') +
    rocket(0.8, 0.5, 1.1, '#ffb0dc') +
    rocket(0.24, 0.15, 0.8, '#ffc09a') +
    rocket(0.78, 0.16, 0.85, '#b8d8ff') +
    // Roofs in the snow.
    times(5, (i) => {
      // Every second house is 22 taller. Its wall moves up as a whole, but with a height of 100 it
      // still ends 4 below the picture's edge, so no gap shows.
      const up = (i % 2) * 22;
      return moved(
        ((i + 0.5) / 5) * w,
        h,
        box(-34, -74 - up, 68, 100, 0, { fill: '#7a5cc4' }) +
          path(`M-54,${-70 - up} Q-24,${-84 - up} 0,${-124 - up} Q24,${-84 - up} 54,${-70 - up}Z`, { fill: '#fff' }) +
          box(-9, -48, 18, 24, 4, { fill: '#ffe6a0' }),
      );
    })
  );
}

/**
 * `screen` receives the function itself, so the fireworks are drawn for the width and height it is
 * called with.
 */
export default catwalk('fashion_show_new_year_stage', {
  air: ['#5b4fc0', '#b884e0', '#8f68cc'],
  lights: ['#ffe3a0', '#ffc6a0', '#ffd9f0', '#fff4d0'],
  curtain: ['#ff8c9c', '#d8527c'],
  beams: ['#ffe6a8', '#ffc0c8', '#ffe0f4'],
  carpet: { middle: '#fff0dc', edge: '#ff8896', pattern: '#ffc9a8' },
  flowers: ['rose', 'gold', 'pink', 'peach'],
  screen: fireworks,
  more: lanterns,
});
