/** Things that move in the ceremony of a human character's contract: the magic door, the book, and the cameras. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { GONE } from '../../models/doll/bones';
import { clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { cameraRide, filmCamera } from './cameras';
import { DOOR_Z, doorOpen } from './magicDoor';
import { loop, type Move, motion } from './motion';
import type { Props } from './props';

/** The door is this far above its place, and is open from 0 to 1. */
export const door = (
  up: number,
  open: number,
  second: number,
  size = 1,
  turn: Triple = [0, 0, 0],
): Readonly<Record<string, Move>> => ({
  men: { place: [0, up, DOOR_Z], turn, scale: size },
  ...doorOpen(open, second),
});
export const trembling = (second: number) => 0.035 * Math.abs(Math.sin(second * 2 * TURN));
/** After its arrival something knocks from inside. */
export const knocked = (second: number) => (second > 2.9 ? trembling(second - 2.9) : 0);

const doorClips: Readonly<Record<string, ClipFile>> = {
  /** It rises out of the clouds. */
  'tmzm_rl_ptqy-ptqy01': motion(3.8, (_, now) => {
    const below = 1 - smooth(0.2, 2.4, now);
    const settles = 0.05 * Math.sin(clamp((now - 2.4) / 0.5) * Math.PI);
    return door(-2.7 * below + settles, knocked(now), now);
  }),
  'tmzm_rl_ptqy-ptqy02': motion(5, (_, now) => {
    const flies = 1.08 * smooth(0.5, 1.15, now) - 0.08 * smooth(1.15, 1.7, now);
    return door(0, now < 0.5 ? trembling(now) : flies, now);
  }),
  'tmzm_rl_ptqy-ptqy03': loop(3.5, (_, now) => door(0, 1, now)),
  /** It closes behind the character and sinks back into the clouds. */
  'tmzm_rl_ptqy-ptqy04': motion(6, (_, now) => door(-2.7 * smooth(2.2, 3.6, now), 1 - smooth(0.9, 1.7, now), now)),
  /** The farewell: the door comes for the character, and carries her home. */
  'tmzm_rl_jcqy-tmzm_rl_jcqy': motion(6.5, (_, now) => {
    const below = 1 - smooth(0.5, 1.9, now);
    const away = smooth(4.9, 6.4, now);
    return door(-2.7 * below + 3.4 * away, smooth(2, 2.6, now) - smooth(4.1, 4.7, now), now);
  }),
};

/** The book waits here for the tap, in front of her hands. */
const WAITS = [0.1, 0.72, 0.5] as const;
export const bookMoves = (
  place: Triple,
  turn: number,
  scale: number,
  open: number,
): Readonly<Record<string, Move>> => ({
  magicbook_bip: { place, turn: [-6, turn, 0], scale: Math.max(GONE, scale) },
  'magicbook_bip/cover': { turn: [0, -4 - 140 * open, 0] },
});

const bookClips: Readonly<Record<string, ClipFile>> = {
  /** The book flies out of the door and around to her hands. */
  'magicbook-lahuilai01': motion(2.6, (t) => {
    const way = smooth(0, 0.92, t);
    const round = Math.sin(way * Math.PI);
    return bookMoves(
      [WAITS[0] + 0.75 * round, mix(1.25, WAITS[1], way) + 0.35 * round, mix(DOOR_Z, WAITS[2], way)],
      -540 * (1 - way),
      0.85 * smooth(0, 0.25, t),
      0,
    );
  }),
  'magicbook-lahuilai02': loop(3, (t) =>
    bookMoves(
      [WAITS[0], WAITS[1] + 0.02 * Math.sin(t * TURN), WAITS[2]],
      12 * Math.sin(t * TURN),
      0.85,
      0.03 * (1 - Math.cos(2 * t * TURN)),
    ),
  ),
  /** The book opens in front of her heart, and its light goes into her. */
  'magicbook-lahuilai03': motion(2.3, (t) => {
    const way = smooth(0.1, 0.6, t);
    const gone = smooth(0.82, 1, t);
    return bookMoves(
      [mix(WAITS[0], 0, way), mix(WAITS[1], 0.82, way), mix(WAITS[2], 0.36, way) - 0.2 * gone],
      0,
      mix(0.85, 0.6, way) * (1 - gone),
      smooth(0.3, 0.65, t),
    );
  }),
  'mb_jcqy-mb_jcqy': motion(2, (t) =>
    bookMoves([0, 1.05 + 0.5 * t, 0.3], 360 * t, 0.7 * smooth(0, 0.3, t), smooth(0.2, 0.6, t)),
  ),
};

/** The view at which the game waits for a tap on the book. */
export const ON_BOOK = [
  [0, 1, 1.72],
  [0, 0.86, 0],
] as const;

const rides: Readonly<Record<string, ClipFile>> = {
  'shexiangji_rl_ptqy-ptqy01': cameraRide([
    [0, [0.5, 0.5, 1.9], [0.1, 1.9, -1]],
    [2.6, [0, 0.95, 1.35], [0, 1.05, DOOR_Z]],
    [3.8, [0, 0.95, 1.2], [0, 1.05, DOOR_Z]],
  ]),
  'shexiangji_rl_ptqy-ptqy02': cameraRide([
    [0, [0, 0.95, 1.2], [0, 1.05, DOOR_Z]],
    [0.6, [0, 0.9, 1], [0, 1, DOOR_Z]],
    [1.6, [0, 0.8, 1.7], [0, 0.95, -0.4]],
    [3, [-0.4, 0.95, 1.7], [0, 0.9, 0]],
    [3.9, ...ON_BOOK],
    [5, ...ON_BOOK],
  ]),
  'shexiangji_rl_ptqy-ptqy03': cameraRide([
    [0, ...ON_BOOK],
    [1.6, [0.15, 1.2, 1.3], [0, 1.08, 0]],
    [2.2, [0.15, 1.2, 1.3], [0, 1.08, 0]],
    [3, [0.8, 0.65, 1.75], [0, 1, 0]],
    [4.3, [-0.65, 0.75, 1.75], [0, 0.98, 0]],
    [5.2, [0, 1.24, 1.3], [0, 1.16, 0]],
    [6, [0, 1.26, 1.2], [0, 1.18, 0]],
  ]),
  'shexiangji_rl_jcqy-jcqy': cameraRide([
    [0, [0, 1.1, 2.2], [0, 1.05, 0]],
    [2.4, [0.25, 1, 2.5], [0, 1, 0]],
    [4.2, [0, 1, 2.6], [0, 1, -0.5]],
    [5, [0, 1, 2.6], [0, 1, -0.5]],
    [6.5, [0, 0.9, 2.8], [0, 3, -0.7]],
  ]),
};

export default {
  models: {
    // The sky of an arrival is a separate effect.
    shexiangji_rl_ptqy: () => filmCamera('shexiangji_rl_ptqy'),
    shexiangji_rl_jcqy: () => filmCamera('shexiangji_rl_jcqy', { backdrop: 'sunrise' }),
  },
  clips: {
    ...doorClips,
    ...bookClips,
    ...rides,
  },
} satisfies Props;
