/** The sky islands of the collection. Each is drawn around the middle of its meadow, which has this `width`. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { alongFront, onArch } from '../arranged';
import { flower, heart, pale, shaded, softShadow, star4 } from '../motifs';
import { at, box, disc, down, each, line, oval, path, round, times } from '../svg';
import { bush, castle, cloud } from './nature';

/**
 * An island is a stack of strings painted from back to front: a glow, then rock and meadow from
 * `island`, then whatever stands on the grass. Zero is the middle of the meadow and negative y
 * points up, so buildings and stars have negative heights while the rock hangs below zero. Seeds
 * are fixed for each island, which varies the grass edge from one to the next. The shade is not
 * part of any island: a caller has to draw it first, with the same width.
 */
const { gold, lilac, mint, peach, pink, rose, sky } = tones;
/**
 * An undefined entry leaves the tone to `flower` itself. The index wraps around, so the seventh
 * flower of a row starts again with the first entry.
 */
const PETALS: readonly (Tone | undefined)[] = [undefined, pink, lilac, sky, undefined, rose];

/** Meadow and rock, with crystals below. */
function island(width: number, seed: number, rock: Tone): string {
  const half = width / 2;
  // This is half the height of the meadow oval, not all of it: a width of 200 gives 24 above and
  // 24 below the middle.
  const thick = width * 0.12;
  const deep = width * 0.25;
  const roll = dice(seed);
  const drops = 7;
  // Seven hanging arcs lead from the right tip back to the left one, each a step of `-width /
  // drops`, so together they cover exactly the width. The horizontal radius is half a step, which
  // makes each arc half an ellipse, and the roll varies only how far it hangs down.
  const rim = times(drops, () => `a${half / drops},${thick * (0.9 + roll() * 0.8)} 0 0 1 ${-width / drops},0`);
  // The order hides the seams: the grass edge covers the top of the rock, and the meadow covers
  // the straight line that closes the grass edge.
  return (
    path(
      `M${-half * 0.96},0 C${-half * 0.9},${deep * 0.6} ${-half * 0.5},${deep * 0.7} ${-half * 0.36},${deep} ` +
        `Q${-half * 0.1},${deep * 0.8} ${half * 0.02},${deep * 1.08} Q${half * 0.2},${deep * 0.8} ${half * 0.42},${deep * 0.9} ` +
        `C${half * 0.6},${deep * 0.6} ${half * 0.92},${deep * 0.6} ${half * 0.96},0Z`,
      { fill: shaded(rock), stroke: '#fff', 'stroke-width': 3, 'stroke-linejoin': 'round' },
    ) +
    each(
      [
        [-0.52, 0.34, 0.2],
        [0.08, 0.5, 0.26],
        [0.5, 0.3, 0.18],
      ],
      ([x, y, size]) =>
        path(`M0,${-size * half} L${size * half * 0.5},0 L0,${size * half * 0.8} L${-size * half * 0.5},0Z`, {
          transform: `translate(${x * half} ${y * deep * 1.3})`,
          fill: '#fff',
          opacity: 0.3,
        }),
    ) +
    path(`M${half},0 ${rim} Z`, { fill: down('#7fd3a4', '#5fbf93') }) +
    oval(0, 0, half, thick, { fill: down('#dcf8cf', '#9fe3b4'), stroke: '#fff', 'stroke-width': 3 }) +
    oval(0, -thick * 0.1, half * 0.74, thick * 0.62, { fill: round(['#fffbe2/.9', '#f4fbd8/0']) })
  );
}

/** Flowers along the front edge of a meadow. */
export function flowerRim(width: number, seed: number): string {
  const roll = dice(seed);
  // The factors 0.47 and 0.105 are a little smaller than the 0.5 and 0.12 of the meadow oval, so
  // the flowers are rooted just inside its edge.
  return alongFront(0, 0, width * 0.47, width * 0.105, 9, (x, y, i) =>
    flower(x, y, 15 + roll() * 10, roll() * 72, PETALS[i % PETALS.length]),
  );
}

/**
 * The opacity is appended to the colour as text, so `color` has to come without an opacity of its
 * own.
 */
const glow = (y: number, radius: number, color = '#fff6d0') =>
  disc(0, y, radius, { fill: round([`${color}/.95`, `${color}/.45`, `${color}/0`]) });
/**
 * Stars spread to both sides of the middle and only upwards: a width of 220 and a height of 190
 * mean x from -110 to 110 and y from 0 to -190.
 */
const twinkles = (seed: number, width: number, height: number) => {
  const roll = dice(seed);
  return times(9, () => star4((roll() - 0.5) * width, -roll() * height, 8 + roll() * 12, '#fff', 0.6 + roll() * 0.4));
};

/** A castle in a garden: where the characters live. */
export const houseIsland = () =>
  glow(-80, 120) +
  island(216, 3, sky) +
  castle(0, 6, 150, pink) +
  bush(-74, -2, 42) +
  bush(76, 0, 46) +
  path('M-14,6 C-16,14 -34,18 -44,24 H30 C26,16 16,14 14,6Z', { fill: '#fff1dc', opacity: 0.9 }) +
  flowerRim(216, 5) +
  twinkles(8, 220, 190);

/** A golden rail on which dresses hang. */
export const railIsland = () =>
  glow(-70, 104, '#ffe3f1') +
  island(200, 11, pink) +
  each([-86, 86], (x) => box(x - 4, -134, 8, 136, 4, { fill: pale(gold), stroke: '#fff', 'stroke-width': 2 })) +
  box(-92, -138, 184, 9, 4, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 2 }) +
  each([-90, 90], (x) => heart(x, -140, 26, { fill: rose.main, stroke: '#fff', 'stroke-width': 6 }));

/**
 * Posts of 82 carry a half circle of radius 88, so the top is at -170. `onArch` below repeats
 * these numbers to lay the flowers on the same curve, and both have to change together. The arch
 * is stroked twice, 15 in white and 9 in gold, which leaves a white border of 3 on each side.
 */
const ARCH = 'M-88,0 V-82 a88,88 0 0 1 176,0 V0';
/** A round stage under an arch of flowers, for the characters. */
export const stageIsland = () =>
  glow(-76, 116, '#fff0c4') +
  island(210, 21, lilac) +
  line(ARCH, '#fff', 15) +
  line(ARCH, pale(gold), 9) +
  onArch(0, -82, 88, 88, 15, (x, y, i) => flower(x, y, i % 2 ? 20 : 28, i * 24, PETALS[i % PETALS.length])) +
  oval(0, 2, 78, 17, { fill: down('#ffe3f1', '#ffb8d6'), stroke: '#fff', 'stroke-width': 3 }) +
  oval(0, -3, 64, 12, { fill: '#fff8fc' });

/** Crystals in which the staves stand. */
export const crystalIsland = () => {
  // The crystal grows up from its foot at x, y and is also turned around that foot, so a tilt
  // doesn't lift it off the meadow. Its shoulders are at 70 percent of the height: 46.2 for a
  // height of 66. The second path darkens the right side from a ridge slightly right of the
  // middle.
  const crystal = (x: number, y: number, width: number, height: number, tone: Tone, turn: number) =>
    at(
      x,
      y,
      1,
      turn,
      path(`M${-width / 2},0 V${-height * 0.7} L0,${-height} L${width / 2},${-height * 0.7} V0Z`, {
        fill: down('#fff', tone.light, tone.main),
        stroke: '#fff',
        'stroke-width': 2.5,
        'stroke-linejoin': 'round',
      }),
      path(`M0,${-height} L${width * 0.08},${-height * 0.62} V0 H${width / 2} V${-height * 0.7}Z`, {
        fill: tone.deep,
        opacity: 0.28,
      }),
    );
  // Crystals further forward have a larger y and are drawn later, so the short one at 8 covers the
  // feet of the tall ones.
  return (
    glow(-76, 108, '#d9f0ff') +
    island(196, 31, sky) +
    crystal(-58, 2, 30, 66, sky, -14) +
    crystal(58, 2, 32, 76, lilac, 13) +
    crystal(-26, 4, 34, 92, lilac, -5) +
    crystal(26, 4, 34, 84, pink, 6) +
    crystal(0, 8, 38, 58, mint, 0)
  );
};

/** A soft nest on the meadow. */
export const nestIsland = () =>
  glow(-56, 108, '#fff3cf') + island(204, 41, peach) + bush(-66, -18, 56) + bush(68, -16, 60) + cloud(0, 0, 62, 1);

/** Light that lies under an island, so that it stands out from the sky. */
export const islandShade = (width: number) =>
  oval(0, width * 0.2, width * 0.46, width * 0.16, softShadow(0.3, 9, '#7a5cc8'));
