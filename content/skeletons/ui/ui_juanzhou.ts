/** A paper scroll that unrolls from its middle, and rolls up again. */
import type { AnimationEntry, BoneKeys } from '../../../src/platform/skeleton/skeletonFile';
import { edged, star4 } from '../../art/motifs';
import { box, contour, disc, down, each, line, onBothSides, round } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import type { Puppet } from '../puppet';

const { gold, lilac, pink } = tones;
/**
 * Half the width of the open paper. The paper is drawn from -HALF to HALF, so a distance divided
 * by HALF is the scale that brings its edge there.
 */
const HALF = 236;
const HEIGHT = 300;
const SECONDS = 1;
/** Half the width of the rolled scroll. */
const ROLLED = 22;

const paper =
  box(-HALF, -HEIGHT / 2, 2 * HALF, HEIGHT, 8, { fill: down('#fffaf0', '#fff1d6', '#ffe6bf') }) +
  box(
    -HALF + 14,
    -HEIGHT / 2 + 14,
    2 * HALF - 28,
    HEIGHT - 28,
    6,
    contour(gold.main, 3, { 'stroke-dasharray': '2 10', 'stroke-linecap': 'round' }),
  ) +
  onBothSides(star4(HALF - 44, -HEIGHT / 2 + 42, 30, gold.main) + star4(HALF - 44, HEIGHT / 2 - 42, 30, pink.main));

/**
 * Drawn around its own middle, so that one drawing serves both sides.
 */
const rod =
  box(-18, -HEIGHT / 2 - 12, 36, HEIGHT + 24, 16, {
    fill: down('#fff6df', '#ffe2b4'),
    ...edged(gold, 3),
  }) +
  line(`M-7,${-HEIGHT / 2} V${HEIGHT / 2}`, '#fff', 5) +
  each(
    [-1, 1],
    (side) =>
      box(-12, side * (HEIGHT / 2 + 18) - 12, 24, 24, 8, {
        fill: lilac.main,
        ...edged(lilac, 3),
      }) +
      disc(0, side * (HEIGHT / 2 + 36), 13, {
        fill: round([pink.light, pink.main, pink.deep]),
        ...edged(pink, 3),
      }),
  );

/** Both rods roll along as far as the paper reaches. */
function rolling(name: string, from: number, to: number): AnimationEntry {
  // The rods are moved and not scaled, so they keep their thickness while the paper between them
  // gets narrower.
  const keysOfRod = (side: -1 | 1): BoneKeys => ({
    move: [
      [0, side * from, 0, 'smooth'],
      [SECONDS * 0.8, side * to, 0],
    ],
  });
  // Paper and rods share their times and their easing, which keeps each edge under its rod. For
  // 'idle1' the paper starts at 22 / 236, about 0.093, so its edge is at 22, just where the rod
  // stands. The movement ends at 0.8 seconds, and the last fifth is still.
  return {
    name,
    duration: SECONDS,
    bones: {
      paper: {
        scale: [
          [0, from / HALF, 1, 'smooth'],
          [SECONDS * 0.8, to / HALF, 1],
        ],
      },
      left: keysOfRod(-1),
      right: keysOfRod(1),
    },
  };
}

export default {
  // The paper's slot comes first, so the rods cover its edges. 'idle3' is 'idle1' with both
  // distances exchanged, so each begins in the pose in which the other ends.
  make: () => ({
    bones: [{ name: 'paper' }, { name: 'left' }, { name: 'right' }],
    slots: [
      { name: 'paper', bone: 'paper' },
      { name: 'left', bone: 'left', show: 'rod' },
      { name: 'right', bone: 'right', show: 'rod' },
    ],
    drawings: { paper, rod },
    animations: [rolling('idle1', ROLLED, HALF), rolling('idle3', HALF, ROLLED)],
  }),
} satisfies Puppet;
