/** The result of the slipper game: in "idle1" the glass slipper shines, in "idle2" it disappears with a puff. */
import type { AnimationEntry, BoneKeys, SlotKeys } from '../../../src/platform/skeleton/skeletonFile';
import { around } from '../../art/arranged';
import { heart, star4 } from '../../art/motifs';
import { disc, each, path, round, scaled } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { sole } from '../../shoes/soles';
import { farSide, nearSide } from '../../shoes/vamps';
import type { Puppet } from '../puppet';

/**
 * These shades go to the sole and to both sides of the shoe, while the heart and the star keep
 * colours of their own.
 */
const GLASS = { light: '#f4fcff', main: '#c3e4ff', deep: '#93bff8', line: '#5d7fc9' };
const nothing = () => '';
/**
 * The pieces are painted in this order, so the heart and the star come last and lie on the near
 * side. The scale applies to them too: the heart of 84 ends up about 66 wide.
 */
const slipper = () =>
  scaled(
    0.78,
    sole('slim', GLASS, GLASS),
    farSide('pump', GLASS),
    nearSide('pump', GLASS, GLASS, nothing),
    heart(-66, 52, 84, { fill: tones.rose.main, stroke: '#fff', 'stroke-width': 12 }),
    star4(-84, 38, 26),
  );
/**
 * Each wedge is narrow in the middle and 52 wide at its outer end. At 250 it reaches 40 past the
 * glow, which has faded to nothing at 210.
 */
const rays = () =>
  disc(0, 0, 210, { fill: round(['#fffbe0/.95', '#fff0b8/.6', '#ffe9a0/0']) }) +
  around(0, 0, 12, path('M0,0 L-26,-250 H26Z', { fill: '#fff6cc', opacity: 0.5 }));
/**
 * The discs have no outlines, so they merge into one shape. It reaches from -80 to 74 across and
 * from -56 to 56 down, so it grows evenly around its bone.
 */
const cloud = () =>
  each(
    [
      [-46, 6, 34],
      [-10, -12, 44],
      [36, 0, 38],
      [4, 16, 40],
    ],
    ([x, y, r]) => disc(x, y, r, { fill: round(['#fff', '#fff', '#e6dcfb']) }),
  );

/**
 * Both colours are white and differ only in alpha, so a fade between them never tints a drawing.
 */
const CLEAR = '#ffffff00';
const FULL = '#ffffffff';
/**
 * These are the places to which the sparks fly from the middle. The index of a place names its
 * bone and its slot, here and in the animation.
 */
const SPARKS = [
  [-170, -90],
  [-80, -160],
  [70, -170],
  [180, -80],
  [170, 70],
  [-180, 50],
] as const;
/**
 * A spark reaches its place at 1.2 and then drifts a tenth further: the first goes from 0, 0 to
 * -170, -90 and ends near -187, -99.
 */
const sparkKeys = Object.fromEntries(
  SPARKS.map(([x, y], index): [string, BoneKeys] => [
    `spark${index}`,
    {
      move: [
        [0.5, 0, 0, 'out'],
        [1.2, x, y, 'smooth'],
        [2.2, x * 1.1, y * 1.1],
      ],
      scale: [
        [0.5, 0.2, 0.2, 'out'],
        [1, 1.3, 1.3, 'smooth'],
        [1.5, 0.7, 0.7, 'smooth'],
        [2, 1.2, 1.2],
      ],
    },
  ]),
);
const sparkColors = Object.fromEntries(
  SPARKS.map((_, index): [string, SlotKeys] => [
    `spark${index}`,
    {
      color: [
        [0.49, CLEAR],
        [0.6, FULL],
        [1.9, FULL],
        [2.2, CLEAR],
      ],
    },
  ]),
);

/**
 * The slipper drops in, sinks 12 too far and settles at 0.65. Every slot with keys is clear again
 * by 2.28, just before the end, so nothing is cut off in sight.
 */
const shines: AnimationEntry = {
  name: 'idle1',
  duration: 2.3,
  bones: {
    ...sparkKeys,
    rays: {
      rotate: [
        [0, 0],
        [2.3, 70],
      ],
      scale: [
        [0.2, 0.3, 0.3, 'out'],
        [0.7, 1.1, 1.1, 'smooth'],
        [2.3, 1.25, 1.25],
      ],
    },
    slipper: {
      move: [
        [0, 0, -260, 'out'],
        [0.45, 0, 12, 'smooth'],
        [0.65, 0, 0, 'smooth'],
        [1.4, 0, -14, 'smooth'],
        [2.2, 0, 0],
      ],
      rotate: [
        [0, -16, 'out'],
        [0.5, 4, 'smooth'],
        [1, -3, 'smooth'],
        [1.6, 3, 'smooth'],
        [2.2, 0],
      ],
      scale: [
        [0, 0.4, 0.4, 'out'],
        [0.5, 1.1, 1.1, 'smooth'],
        [0.7, 1, 1],
      ],
    },
  },
  slots: {
    ...sparkColors,
    rays: {
      color: [
        [0.2, CLEAR],
        [0.6, FULL],
        [1.9, FULL],
        [2.25, CLEAR],
      ],
    },
    slipper: {
      color: [
        [0, CLEAR],
        [0.15, FULL],
        [2, FULL],
        [2.28, CLEAR],
      ],
    },
  },
};

/**
 * The cloud is full at 1.42, while the slipper starts to fade only at 1.4 and is gone at 1.55, so
 * the puff hides the moment at which it vanishes. The cloud must therefore start near -190, 90,
 * where the slide ends.
 */
const slipsAway: AnimationEntry = {
  name: 'idle2',
  duration: 2.1,
  bones: {
    slipper: {
      move: [
        [0, 0, -200, 'in'],
        [0.4, 0, 0, 'smooth'],
        [0.9, 0, 0, 'in'],
        [1.5, -190, 90],
      ],
      rotate: [
        [0.4, 0, 'smooth'],
        [0.55, -9, 'smooth'],
        [0.7, 9, 'smooth'],
        [0.9, 0, 'in'],
        [1.5, -38],
      ],
    },
    cloud: {
      move: [
        [1.3, -190, 110, 'out'],
        [2.1, -196, 60],
      ],
      scale: [
        [1.3, 0.3, 0.3, 'out'],
        [1.7, 1.2, 1.2, 'smooth'],
        [2.1, 1.4, 1.4],
      ],
    },
  },
  slots: {
    slipper: {
      color: [
        [0, CLEAR],
        [0.15, FULL],
        [1.4, FULL],
        [1.55, CLEAR],
      ],
    },
    cloud: {
      color: [
        [1.3, CLEAR],
        [1.42, FULL],
        [1.7, FULL],
        [2.08, CLEAR],
      ],
    },
  },
};

export default {
  // All sparks show one shared drawing. Every slot starts clear, because "idle1" has no keys for
  // the cloud and "idle2" has none for the rays and sparks.
  make: () => ({
    bones: [
      { name: 'rays' },
      { name: 'slipper' },
      { name: 'cloud' },
      ...SPARKS.map((_, index) => ({ name: `spark${index}` })),
    ],
    slots: [
      { name: 'rays', bone: 'rays', color: CLEAR },
      { name: 'slipper', bone: 'slipper', color: CLEAR },
      { name: 'cloud', bone: 'cloud', color: CLEAR },
      ...SPARKS.map((_, index) => ({ name: `spark${index}`, bone: `spark${index}`, show: 'spark', color: CLEAR })),
    ],
    drawings: { rays: rays(), slipper: slipper(), cloud: cloud(), spark: star4(0, 0, 60, '#fff6c4') + star4(0, 0, 34) },
    animations: [shines, slipsAway],
  }),
} satisfies Puppet;
