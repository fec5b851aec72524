/** Things that move in the ceremonies with a power: cameras, doors, flames and drops instead of gems, and books. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { GONE } from '../../models/doll/bones';
import { between, clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { cameraRide, filmCamera, type Station } from './cameras';
import { bookMoves, door, knocked, trembling } from './humanContract';
import { DOOR_Z } from './magicDoor';
import { loop, motion } from './motion';
import type { Props } from './props';

/** The views at which the game waits for the second tap. That of fire looks up, because the flame floats low. */
const ON_FLAME = [
  [0, 1, 2.3],
  [0, 1.2, 0],
] as const;
const ON_DROP = [
  [0, 0.95, 4],
  [-0.12, 0.83, 0],
] as const;
/** The same view through the wide lens of the scenes with a door. */
const closer = (stations: readonly Station[]): Station[] =>
  stations.map(([second, from, to]) => [second, between(to, from, 0.44), to]);

const fireContract: readonly Station[] = [
  [0, ...ON_FLAME],
  [1.5, [0.25, 1.2, 1.5], [0, 1.25, -0.1]],
  [2.6, [0, 1.1, 1.7], [0, 1.15, 0]],
  [3.1, [0, 0.6, 2.6], [0, 1.35, 0]],
  [4.2, [-0.9, 0.7, 2.1], [0, 1.2, 0]],
  [5.2, [0, 1.25, 1.35], [0, 1.2, 0]],
  [6, [0, 1.27, 1.2], [0, 1.22, 0]],
];
const waterContract: readonly Station[] = [
  [0, ...ON_DROP],
  [1.4, [0.9, 1.2, 3.4], [0, 1.15, 0]],
  [2.6, [0, 1.2, 3], [0, 1.15, 0]],
  [3.2, [0, 0.9, 3.9], [0, 1.2, 0]],
  [4.3, [-1.2, 0.7, 3.6], [0, 1.05, 0]],
  [5.2, [0, 1.28, 2.2], [0, 1.2, 0]],
  [6, [0, 1.3, 1.95], [0, 1.22, 0]],
];
const rides: Readonly<Record<string, ClipFile>> = {
  /** The character flies so high that the camera does not see the floor, from which the box disappears meanwhile. */
  'shexiangji_come_huoqiyue-shexiangji_come03': cameraRide([
    [0, [0, 1, 3.9], [0, 0.66, 0]],
    [0.75, [0, 0.85, 1.9], [0, 0.6, 0]],
    [1.35, [0, 0.8, 2.2], [0, 1.95, 0]],
    [1.9, [0.3, 0.8, 2.3], [0, 1.95, 0]],
    [2.8, [-0.4, 0.7, 2.5], [0, 1.6, -0.3]],
    [3.5, [0, 0.8, 2.5], [0, 1.45, -0.3]],
    [4.2, ...ON_FLAME],
  ]),
  'shexiangji_come_huoqiyue-shexiangji_zhanshi': cameraRide(fireContract),
  'shexiangji_come_shuiqiyue-shexiangji_come03': cameraRide([
    [0, [0, 1, 3.9], [0, 0.66, 0]],
    [0.75, [0, 0.9, 3.3], [0, 0.6, 0]],
    [1.35, [0, 0.8, 3.9], [0, 2.1, 0]],
    [1.8, [0, 0.8, 4], [0, 1.9, 0]],
    [2.6, [0.5, 0.9, 3.9], [-0.1, 1.1, 0]],
    [10 / 3, ...ON_DROP],
  ]),
  'shexiangji_come_shuiqiyue-shexiangji_zhanshi': cameraRide(waterContract),

  'shexiangji_rl_huoqy-huoqy01': cameraRide([
    [0, [0.6, 1.5, 2.6], [0, 0.4, -1]],
    [1.3, [0.3, 0.6, 2.3], [0, 1.2, -1]],
    [2.6, [0, 0.95, 1.7], [0, 1.05, DOOR_Z]],
    [3.8, [0, 0.95, 1.55], [0, 1.05, DOOR_Z]],
  ]),
  'shexiangji_rl_huoqy-huoqy02': cameraRide([
    [0, [0, 0.95, 1.55], [0, 1.05, DOOR_Z]],
    [0.6, [0, 0.9, 1.2], [0, 1, DOOR_Z]],
    [1.4, [0, 0.7, 2], [0, 1.2, -0.4]],
    [2.3, [-0.5, 0.65, 2.4], [0, 1.6, -0.2]],
    [3.3, [0.2, 0.75, 2.5], [0, 1.45, -0.2]],
    [4.2, ...ON_FLAME],
  ]),
  'shexiangji_rl_huoqy-huoqy03': cameraRide([
    [0, ...ON_FLAME],
    [4, ...ON_FLAME],
  ]),
  'shexiangji_rl_huoqy-huoqy04': cameraRide(fireContract),

  'shexiangji_rl_shuiqy-shuiqy01': cameraRide([
    [0, [-0.6, 0.4, 1.9], [0, 1.7, -1]],
    [2.6, [0, 0.95, 1.35], [0, 1.05, DOOR_Z]],
    [3.8, [0, 0.95, 1.2], [0, 1.05, DOOR_Z]],
  ]),
  'shexiangji_rl_shuiqy-shuiqy02': cameraRide([
    [0, [0, 0.95, 1.2], [0, 1.05, DOOR_Z]],
    [0.6, [0, 0.9, 1], [0, 1, DOOR_Z]],
    [1.6, [0.3, 0.75, 1.7], [0, 1.1, -0.4]],
    [2.8, [-0.5, 0.85, 1.9], [0, 1.05, -0.1]],
    ...closer([
      [4.1, ...ON_DROP],
      [5, ...ON_DROP],
    ]),
  ]),
  'shexiangji_rl_shuiqy-shuiqy03': cameraRide(
    closer([
      [0, ...ON_DROP],
      [4, ...ON_DROP],
    ]),
  ),
  'shexiangji_rl_shuiqy-shuiqy04': cameraRide(closer(waterContract)),
};

/** The character steps out, and the door shuts and disappears. It sinks, or vanishes where it stands. */
const doorLeaves = (seconds: number, depth: number) =>
  motion(seconds, (_, now) => {
    const open = 1.08 * smooth(0.3, 0.9, now) - 0.08 * smooth(0.9, 1.3, now) - smooth(1.6, 2.1, now);
    const size = mix(1, GONE, depth ? smooth(3.3, 3.6, now) : smooth(2.1, 2.6, now));
    return door(-depth * smooth(2.2, 3.3, now), now < 0.3 ? trembling(now) : open, now, size);
  });
const doorClips: Readonly<Record<string, ClipFile>> = {
  /** The door whirls out of the ring of fire, and becomes a little too large for a moment. */
  'tmzm_rl_huoqy-huoqy01': motion(3.8, (_, now) => {
    const grown = smooth(0.7, 1.7, now) + 0.12 * Math.sin(clamp((now - 1.4) / 0.6) * Math.PI);
    return door(0, knocked(now), now, Math.max(GONE, grown), [0, -540 * (1 - smooth(0.7, 1.9, now)), 0]);
  }),
  'tmzm_rl_huoqy-huoqy02': doorLeaves(4.2, 0),
  /** The door rises from below, and sways while it rises. */
  'tmzm_rl_shuiqy-huoqy01': motion(3.8, (_, now) => {
    const below = 1 - smooth(0.2, 2.6, now);
    return door(-2.7 * below + 0.03 * Math.sin(now * 2), knocked(now), now, 1, [0, 0, 9 * below * Math.sin(now * 3)]);
  }),
  'tmzm_rl_shuiqy-huoqy02': doorLeaves(5, 2.7),
};

/**
 * The flame or the drop waits here for the tap, low in front of the character. The cameras of fire and water see it at
 * different heights.
 */
const WAITS = [0.02, 0.56, 0.85] as const;
const LARGE = 0.85;
const gemClips: Readonly<Record<string, ClipFile>> = {
  /** It falls fast, because a finger soon points at its place. */
  'come_huoqiyue-gemstone_come': motion(0.7, (t) => {
    const above = (1 - t) ** 3;
    const angle = above * TURN;
    return {
      gem: {
        place: [WAITS[0] + 0.8 * above * Math.sin(angle), WAITS[1] + 1.7 * above, WAITS[2] - 0.5 * above],
        turn: [0, 0, 0],
        scale: mix(GONE, LARGE, smooth(0, 0.25, t)),
      },
    };
  }),
  'come_huoqiyue-gemstone_idle': loop(2.4, (t) => ({
    gem: {
      place: [WAITS[0], WAITS[1] + 0.02 * Math.sin(t * TURN), WAITS[2]],
      turn: [0, 0, 8 * Math.sin(t * TURN)],
      scale: LARGE * (1 + 0.06 * Math.sin(2 * t * TURN)),
    },
  })),
};

/** A book flies around to its place, waits there, and opens in front of the character's heart. */
const bookClips = (name: string, [x, y, z]: Triple, size: number): Record<string, ClipFile> => ({
  [`mb_${name}-${name}02`]: motion(1.5, (t) => {
    const way = smooth(0, 0.95, t);
    const round = Math.sin(way * Math.PI);
    return bookMoves(
      [x + 0.7 * round, mix(1.7, y, way), mix(-0.4, z, way)],
      -540 * (1 - way),
      size * smooth(0, 0.25, t),
      0,
    );
  }),
  [`mb_${name}-${name}03`]: loop(3, (t) =>
    bookMoves(
      [x, y + 0.02 * Math.sin(t * TURN), z],
      12 * Math.sin(t * TURN),
      size,
      0.03 * (1 - Math.cos(2 * t * TURN)),
    ),
  ),
  [`mb_${name}-${name}04`]: motion(2.7, (t) => {
    const way = smooth(0.05, 0.5, t);
    const gone = smooth(0.85, 1, t);
    return bookMoves(
      [mix(x, 0, way), mix(y, 0.95, way), mix(z, 0.4, way) - 0.2 * gone],
      0,
      mix(size, 0.6, way) * (1 - gone),
      smooth(0.3, 0.6, t),
    );
  }),
});

export default {
  models: {
    // The sky is a separate effect.
    shexiangji_rl_huoqy: () => filmCamera('shexiangji_rl_huoqy'),
    shexiangji_rl_shuiqy: () => filmCamera('shexiangji_rl_shuiqy'),
  },
  clips: {
    ...doorClips,
    ...gemClips,
    ...bookClips('huoqy', WAITS, 0.62),
    ...bookClips('shuiqy', [0.06, 0.68, 0.5], 0.8),
    ...rides,
  },
} satisfies Props;
