/** What the three toys do with each thing, and how their story ends. */
import type { ModelId } from '../../../contracts/rows';
import {
  type Deed,
  getsPart,
  getsWell,
  moves,
  plays,
  type Scene,
  type Step,
  sounds,
  takes,
  tips,
  turns,
  vanishes,
} from './deeds';

/** The robot turns to the kitten, and the kitten to the piggy bank. */
const robotOffers = turns('robot', [45, 0.5], [30, 0.2]);
const kittenOffers = turns('kitten', [15, 0.5], [0, 0.2]);

/** The piggy bank eats something sweet, and the kitten would have liked some as well. */
const treat = (thing: ModelId): Scene => ({
  thing,
  x: 0.9,
  caughtAt: 1.3,
  seen: [plays('pig', 4, 3)],
  caught: [takes('pig', 'L', [0.1, 0.1, -0.1], [0, 90, 90]), plays('kitten', 7, 2), sounds('story_tzqz')],
  next: [[1, vanishes, sounds('story_jzjj')], [0.3]],
});
/** The piggy bank keeps the treasure. */
const riches = (thing: ModelId, turnX: number): Scene => ({
  thing,
  x: 0.9,
  caughtAt: 1.1,
  seen: [plays('pig', 6, 3)],
  caught: [takes('pig', 'L', [0.1, 0.1, -0.1], [turnX, 90, 90]), plays('kitten', 7, 2), sounds('story_jzw')],
  next: [[2, vanishes, sounds('story_jzx')], [0.3]],
});
/** The robot gives its treasure to the kitten. */
const gift = (thing: ModelId): Scene => ({
  thing,
  x: -0.7,
  caughtAt: 1.2,
  seen: [plays('robot', 9, 10)],
  caught: [robotOffers, takes('robot', 'R', [0.1, 0.1, 0.05], [0, 90, 90])],
  next: [
    [0.6, plays('kitten', 4)],
    [0.9, plays('kitten', 9, 2)],
    [0.5, vanishes, plays('robot', 11, 1), sounds('story_mgdd')],
    [1],
  ],
});

/** The name gives the step and the button: `playAction23` is for the third thing of the second step. */
export const scenes = {
  playAction11: {
    thing: 'story_tz_tou',
    x: -0.7,
    caughtAt: 1.2,
    seen: [plays('robot', 2, 3)],
    caught: [robotOffers, takes('robot', 'R', [0, 0.2, 0.2], [0, 90, 90])],
    next: [
      [0.5, vanishes, getsPart('kitten', 'tz_t'), plays('kitten', 3, 2), sounds('story_az', 'story_mgx', 'story_tzy')],
      [1, plays('robot', 1)],
    ],
  },
  playAction12: {
    thing: 'story_jz_shoubi',
    x: -0.05,
    caughtAt: 1.2,
    seen: [plays('kitten', 5, 2)],
    caught: [kittenOffers, takes('kitten', 'L', [0, 0, 0], [90, -90, -90])],
    next: [[0.5, vanishes, getsPart('pig', 'jz_s'), plays('pig', 2), sounds('story_az')], [0.3]],
  },
  playAction13: {
    thing: 'story_tz_shoubi',
    x: -0.5,
    caughtAt: 1.2,
    seen: [plays('robot', 4, 3)],
    caught: [robotOffers, takes('robot', 'L', [0.05, 0, 0], [0, 90, 90])],
    next: [
      [0.5, vanishes, getsPart('kitten', 'tz_s'), sounds('story_az', 'story_mgx')],
      [1, plays('robot', 1)],
    ],
  },
  playAction14: {
    thing: 'story_mtr_tui',
    x: -0.7,
    caughtAt: 1.2,
    seen: [plays('robot', 5, 1)],
    caught: [takes('robot', 'R', [0, 0.1, 0.1], [0, 90, 90])],
    next: [[0.5, vanishes, getsPart('robot', 'mtr_t'), sounds('story_az')], [0.3]],
  },

  playAction21: treat('story_dangao'),
  /** The old drumstick: the kitten does not want it, and the robot should not have eaten it. */
  playAction22: {
    thing: 'story_lanjitui',
    x: -0.7,
    caughtAt: 1.2,
    seen: [plays('robot', 6, 7)],
    caught: [robotOffers, takes('robot', 'R', [0.1, 0.1, 0], [0, 90, 90])],
    next: [
      [0.6, plays('kitten', 4)],
      [0.9, plays('kitten', 8, 2)],
      [1, vanishes, plays('robot', 8), sounds('story_dddx')],
      [1, plays('robot', 1)],
      [0.3],
    ],
  },
  /** The kitten gives her drumstick to the piggy bank. */
  playAction23: {
    thing: 'story_jitui',
    x: -0.2,
    caughtAt: 1.4,
    seen: [plays('kitten', 6, 2)],
    caught: [kittenOffers, takes('kitten', 'L', [0, 0.12, 0], [90, -90, -90])],
    next: [
      [0.3, plays('pig', 5, 3)],
      [0.3, takes('pig', 'R', [0, 0.12, 0], [90, 90, -90])],
      [0.5, vanishes, sounds('story_jzjj', 'story_tzx')],
      [0.3],
    ],
  },
  playAction24: treat('story_regou'),

  playAction31: riches('story_qian', 0),
  playAction32: gift('story_jinbi'),
  playAction33: riches('story_shouji', 180),
  playAction34: gift('story_nuojiya'),

  /** The fizzy drinks, which make everything spin. */
  playAction41: {
    thing: 'story_duyao',
    x: -0.6,
    caughtAt: 1.2,
    seen: [plays('robot', 12, 13)],
    caught: [takes('robot', 'L', [0.1, 0.1, -0.05], [0, 90, 90]), tips],
    next: [
      [2, vanishes, sounds('story_hdy')],
      [0.5, sounds('story_du')],
    ],
  },
  playAction42: {
    thing: 'story_duyao',
    x: 0.8,
    z: 0.8,
    caughtAt: 1.1,
    seen: [plays('pig', 7, 8)],
    caught: [takes('pig', 'L', [0.1, 0.1, -0.1], [0, 180, 90])],
    next: [
      [1, vanishes, sounds('story_hdy')],
      [0.3, sounds('story_du')],
    ],
  },
  /** The kitten keeps the box with plasters until she knows whom to help. */
  playAction43: {
    thing: 'story_yiliaoxiang',
    x: -0.2,
    turn: [-90, 90, 0],
    caughtAt: 1.4,
    seen: [plays('kitten', 10, 11)],
    caught: [takes('kitten', 'L', [0, 0.1, 0], [0, 180, 0])],
    next: [[2]],
  },
} as const satisfies Record<string, Scene>;
export type SceneName = keyof typeof scenes;

const cure = (...deeds: readonly Deed[]): Deed[] => [vanishes, sounds('story_cure'), ...deeds];

/** The kitten helps the robot, or the piggy bank. */
export const endings = {
  playActionEnd1: [
    [0.3, plays('kitten', 12, 2)],
    [0.3, turns('kitten', [-30, 0.3], [-30, 1.7], [0, 0.3]), ...cure(getsWell('robot', [-0.2, 0.5, 0.5]))],
    [0.1, plays('robot', 1)],
    [0.5, plays('robot', 14, 15), turns('robot', [90, 0.3]), sounds('story_mgbb')],
    [
      1.4,
      plays('robot', 16),
      plays('kitten', 14),
      moves('robot', { localPositionX: -0.8 }),
      moves('kitten', { localPositionX: -0.1, localPositionZ: 0.15 }),
    ],
    [2],
  ],
  playActionEnd2: [
    [0.3, plays('kitten', 13, 2)],
    [0.3, turns('kitten', [30, 0.3], [30, 0.3], [0, 0.3]), ...cure(getsWell('pig', [0.2, 0.5, 0.5]))],
    [0.1, plays('pig', 1)],
    [0.5, plays('pig', 9), plays('kitten', 15), moves('kitten', { localPositionZ: 0.2 })],
    [2],
  ],
} as const satisfies Record<string, readonly Step[]>;
export type EndingName = keyof typeof endings;
