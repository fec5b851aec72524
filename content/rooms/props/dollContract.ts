/**
 * The things around the box in the ceremony of a doll's contract: cameras, her gem, and the stars that circle around
 * her.
 */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import { ALL_ROUND, burst, flash, GLITTER, inRoom, stream } from '../../effects/kit';
import { gemRing } from '../../films/language/things';
import { GONE } from '../../models/doll/bones';
import { clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { cameraRide, filmCamera } from './cameras';
import { loop, motion, playing } from './motion';
import type { Props } from './props';

/** The second at which the box bursts after the tap. */
const BURSTS = 0.78;
/** The game switches it on when the box is tapped. */
const surprise = inRoom(
  stream('sparkle', { rate: 40, seconds: 0.8, size: [5, 14], life: [0.4, 0.8], area: [90, 50, 90], at: [0, 50, 0] }),
  flash('glow', { delay: BURSTS, size: 420, life: 0.55, at: [0, 70, 40], colors: '#fff6d8' }),
  flash('ring', { delay: BURSTS, size: 330, life: 0.6, at: [0, 60, 30], colors: GLITTER }),
  burst('confetti', {
    delay: BURSTS,
    count: 70,
    size: [4, 8],
    life: [1.6, 2.6],
    speed: [120, 420],
    radius: 10,
    drag: 2,
    gravity: 95,
    turn: ALL_ROUND,
    spin: [-300, 300],
    at: [0, 70, 20],
  }),
  burst('stars', {
    delay: BURSTS,
    count: 26,
    size: [7, 14],
    life: [0.9, 1.6],
    speed: [140, 360],
    radius: 10,
    drag: 2.2,
    gravity: 40,
    turn: ALL_ROUND,
    spin: [-200, 200],
    at: [0, 70, 30],
  }),
);

const withStars = (name: string, effects?: Readonly<Record<string, ModelFile>>) => () =>
  filmCamera(name, { backdrop: 'stars', effects });

/** A ring of golden stars rises around the doll and spreads. It moves by itself during the contract. */
function circlingStars(): ModelFile {
  const { root, ...rest } = gemRing('star', 'gold').model;
  const clip = motion(6, (t) => ({
    ring: {
      place: [0, mix(0.15, 1.25, smooth(0, 0.8, t)), 0],
      turn: [0, 560 * t, 0],
      scale: Math.max(GONE, smooth(0.02, 0.2, t) * 0.95 - 0.95 * smooth(0.84, 0.98, t)),
    },
  }));
  return { ...rest, root: { name: 'come', animator: playing('rise', clip), children: [{ ...root, name: 'ring' }] } };
}

/** The views at which the game waits for a tap: on the box, and on the gem in front of the doll. */
const ON_BOX = [
  [0, 1, 3.9],
  [0, 0.66, 0],
] as const;
const ON_GEM = [
  [0, 1.02, 3.5],
  [0, 0.88, 0],
] as const;

const rides: Readonly<Record<string, ClipFile>> = {
  'shexiangji_come-shexiangji_come01': cameraRide([
    [0, [0.7, 0.7, 4.9], [0.1, 3, 0]],
    [0.4, [0.7, 0.7, 4.9], [0.1, 3, 0]],
    [2.8, [0, 1, 4.5], [0, 0.66, 0]],
    [3.4, [0, 1, 4.5], [0, 0.66, 0]],
  ]),
  'shexiangji_come-shexiangji_come02': cameraRide([
    [0, [0, 1, 4.5], [0, 0.66, 0]],
    [1.8, ...ON_BOX],
    [2.4, ...ON_BOX],
  ]),
  'shexiangji_come-shexiangji_come03': cameraRide([
    [0, ...ON_BOX],
    [0.75, [0, 0.9, 3.3], [0, 0.6, 0]],
    [1.25, [0, 0.72, 4.3], [0, 1.05, 0]],
    [2.6, [-0.55, 0.95, 3.6], [0, 0.92, 0]],
    [3.7, ...ON_GEM],
    [5, ...ON_GEM],
  ]),
  'shexiangji_come-shexiangji_zhanshi': cameraRide([
    [0, ...ON_GEM],
    [1.7, [0.3, 1.22, 2.2], [0, 1.12, 0]],
    [2.1, [0.3, 1.22, 2.2], [0, 1.12, 0]],
    [2.9, [1.3, 0.62, 3.6], [0, 1, 0]],
    [4.3, [-1, 0.75, 3.6], [0, 0.98, 0]],
    [5.2, [0, 1.28, 2.15], [0, 1.2, 0]],
    [6, [0, 1.3, 1.95], [0, 1.22, 0]],
  ]),
  /** For one special doll: it starts above her, and ends at her feet. */
  'shexiangji_come_qiuxuan-shexiangji_zhanshi_qiuxuan': cameraRide([
    [0, ...ON_GEM],
    [1.8, [-0.5, 1.5, 2.3], [0, 1.08, 0]],
    [2.9, [-1.4, 2.1, 3.1], [0, 0.95, 0]],
    [4.3, [1.1, 0.5, 3.5], [0, 1, 0]],
    [5.2, [0.2, 1.25, 2.2], [0, 1.2, 0]],
    [6, [0, 1.3, 1.95], [0, 1.22, 0]],
  ]),
  'shexiangji_jiechu-jiechu': cameraRide([
    [0, [0, 1.1, 2.1], [0, 1.05, 0]],
    [1.6, [0.2, 1.15, 1.9], [0, 1.1, 0]],
    [2.7, [-0.3, 0.9, 2.4], [0.05, 1.3, 0]],
    [3.6, [0, 1.1, 2.7], [0, 0.8, 0]],
    [5.1, [0, 1, 2.8], [0, 0.65, 0]],
    [6.5, [0, 0.9, 3], [0, 2.6, 0]],
    [7, [0, 0.9, 3], [0, 3, 0]],
  ]),
};

/** Where the gem waits for the tap, from the middle of the ceremony: in front of the doll's hands. */
const WAITS = [0.1, 0.9, 0.5] as const;
const LARGE = 0.72;

const gemClips: Readonly<Record<string, ClipFile>> = {
  /** A gem comes down from the sky in a wide turn. */
  'come-gemstone_come': motion(1.6, (t) => {
    const above = 1 - smooth(0, 1, t);
    const angle = above * 0.9 * TURN;
    return {
      gem: {
        place: [WAITS[0] + 0.75 * above * Math.sin(angle), WAITS[1] + 1.5 * above, WAITS[2] + 0.3 * above],
        turn: [0, 720 * above, 0],
        scale: mix(GONE, LARGE, smooth(0, 0.25, t)),
      },
    };
  }),
  'come-gemstone_zhanshi': loop(2.4, (t) => ({
    gem: {
      place: [WAITS[0], WAITS[1] + 0.022 * Math.sin(t * TURN), WAITS[2]],
      turn: [0, 26 * Math.sin(t * TURN), 0],
      scale: LARGE * (1 + 0.05 * Math.sin(2 * t * TURN)),
    },
  })),
  'come-gemstone_idle': loop(2.4, (t) => ({
    gem: { place: WAITS, turn: [0, 360 * t, 0], scale: LARGE },
  })),
  /** The farewell: the gem leaves the doll's heart and flies home. */
  'gs_jiechu-jiechu': motion(7, (_, now) => {
    const away = smooth(1.3, 2.6, now);
    return {
      gem: {
        place: [
          0.3 * smooth(0.5, 1.2, now) + 0.35 * away,
          1.05 + 0.05 * smooth(0.5, 1.1, now) + 1.15 * away,
          0.2 + 0.2 * smooth(0.4, 1, now),
        ],
        turn: [0, 500 * away, 0],
        scale: Math.max(GONE, 0.7 * clamp(smooth(0.4, 0.9, now) - smooth(2.2, 2.6, now))),
      },
    };
  }),
};

export default {
  models: {
    shexiangji_come: withStars('shexiangji_come', { e_wawahe_come: surprise }),
    shexiangji_jiechu: withStars('shexiangji_jiechu'),
    come: circlingStars,
  },
  clips: {
    ...rides,
    ...gemClips,
  },
} satisfies Props;
