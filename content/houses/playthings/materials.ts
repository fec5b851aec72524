/** The materials in the houses for the merging machine. */
import { bow, edged, flower, heart, star, star4 } from '../../art/motifs';
import { at, disc, down, each, line, oval, path, round } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { walnut } from '../themes';
import { block, gleam, lit, type Plaything, smile } from './plaything';

/**
 * `pearl` is not taken out here, because the export of that name would clash with it; the code
 * there writes `tones.pearl` instead.
 */
const { gold, mint, peach, pink, rose, sky, lilac } = tones;

/**
 * The drawing gets no theme, so a material looks the same in every house and can be recognised. It
 * has to fit a box of 66 by 66 that stands on 0, with x from -33 to 33.
 */
const small = (draw: () => string): Plaything => ({ width: 66, height: 66, looks: [draw] });

/**
 * The ribs fan out from near the foot. The further out a rib is, the lower it ends, to follow the
 * rounded edge: x = 0 reaches -48, x = 22 only about -38.
 */
export const shell = small(
  () =>
    path('M-9,0 H9 L12,-10 C32,-18 34,-34 28,-42 C20,-60 -20,-60 -28,-42 C-34,-34 -32,-18 -12,-10Z', lit(pink)) +
    each(
      [
        [-22, rose],
        [-11, gold],
        [0, mint],
        [11, sky],
        [22, lilac],
      ],
      ([x, tone]) => line(`M${x * 0.3},-12 L${x},${-48 + Math.abs(x) * 0.45}`, tone.main, 5),
    ) +
    gleam(-16, -52, 14, 4),
);
export const pearl = small(
  () =>
    disc(0, -32, 29, {
      fill: round(['#ffffff', '#fbe9ff', '#d9c6f2'], 0.35, 0.3, 0.8),
      ...edged(tones.pearl),
    }) +
    oval(-10, -42, 9, 6, { fill: '#fff' }) +
    oval(12, -20, 8, 5, { fill: '#ffd3ea', opacity: 0.8 }) +
    smile(0, -30, 24),
);
/**
 * The tails come first so that the bow hides their upper ends, and the star covers the knot.
 */
export const seaRibbon = small(
  () =>
    line('M-26,-14 C-34,-2 -8,2 -4,-12 M26,-14 C34,-2 8,2 4,-12', sky.deep, 7) +
    bow(0, -34, 64, sky) +
    star(0, -34, 15, { fill: '#fff' }),
);
export const driftwood = small(
  () =>
    path(
      'M-31,-14 C-26,-26 -8,-24 0,-30 L-6,-48 L6,-52 L14,-34 C24,-38 30,-34 31,-26 C22,-14 -8,-4 -26,-4 C-31,-4 -33,-8 -31,-14Z',
      lit(walnut),
    ) +
    line('M-20,-14 C-8,-16 4,-20 16,-26', walnut.deep, 3) +
    oval(26, -28, 4, 6, { fill: walnut.light, ...edged(walnut, 1.5) }) +
    path('M2,-50 C-6,-62 8,-66 10,-54Z', lit(mint)),
);
/**
 * The sand ends 3 above the bottom of the glass, so a rim of glass stays visible. The stopper
 * reaches down to -44 and closes the neck, which begins at -46.
 */
export const starSand = small(
  () =>
    path('M-22,-46 C-34,-30 -34,0 -18,0 H18 C34,0 34,-30 22,-46Z', {
      fill: down('#f2fbff', '#d4edff'),
      stroke: sky.line,
      'stroke-width': 2,
    }) +
    path('M-27,-24 C-14,-30 10,-18 27,-26 C30,-8 26,-3 18,-3 H-18 C-26,-3 -30,-8 -27,-24Z', {
      fill: down('#fff0b8', '#ffd57c'),
    }) +
    each(
      [
        [-12, -13, rose],
        [4, -11, sky],
        [16, -17, mint],
      ],
      ([x, y, tone]) => star(x, y, 13, { fill: tone.main }),
    ) +
    block(0, -60, 34, 16, 5, lit(walnut)) +
    gleam(-18, -40, 6, 14, 0.9),
);
/**
 * Each petal is drawn round its own middle and then turned, so the angle does not shift its place.
 * The blossom comes last and covers the middle.
 */
export const petals = small(
  () =>
    each(
      [
        [-16, -14, 20],
        [15, -12, -40],
        [0, -40, 90],
      ],
      ([x, y, turn]) =>
        at(
          x,
          y,
          1,
          turn,
          path('M-15,0 C-14,-16 10,-18 17,-3 C10,12 -10,12 -15,0Z', lit(rose)),
          line('M-9,-1 Q2,-7 11,-3', '#fff', 2.5, { opacity: 0.7 }),
        ),
    ) + flower(2, -24, 30, 12),
);
export const moonlight = small(
  () =>
    path('M-9,-48 V-38 C-32,-32 -30,0 -14,0 H14 C30,0 32,-32 9,-38 V-48Z', {
      fill: down('#8d76ea', '#b9a6ff'),
      stroke: '#46348f',
      'stroke-width': 2,
    }) +
    path('M4,-34 C-14,-34 -18,-10 -2,-6 C6,-4 12,-8 14,-12 C2,-12 -4,-24 4,-34Z', { fill: gold.light }) +
    star4(14, -26, 13) +
    block(0, -58, 22, 12, 4, lit(peach)),
);
/**
 * Each puff has its own outline; the white oval painted over them wipes out the lines that cross
 * in the middle and leaves a clear space for the face.
 */
export const cloudWool = small(
  () =>
    each(
      [
        [-18, -16, 15],
        [18, -16, 15],
        [0, -14, 18],
        [-10, -32, 17],
        [11, -34, 16],
      ],
      ([x, y, r]) =>
        oval(x, y, r, r * 0.92, { fill: down('#ffffff', '#eee6ff'), stroke: '#b3a1dc', 'stroke-width': 2 }),
    ) +
    oval(0, -22, 22, 15, { fill: '#fff' }) +
    smile(0, -24, 24) +
    heart(22, -46, 12, { fill: rose.main }),
);
