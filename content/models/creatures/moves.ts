/** Movements of animals, built from poses: hops, glances, joy. */
import type { Triple } from '../../../src/tables/types';
import { act, type Keys, type Pose, type Rig, type Scene, together } from './acting';

const DOWN: Triple = [1.07, 0.88, 1.07];
const UP: Triple = [0.95, 1.07, 0.95];
const LANDS: Triple = [1.05, 0.92, 1.05];

/** A hop that starts at `start` and takes half a second. `pose` is held during the hop. */
export const hop = (start: number, height: number, pose: Pose): Keys => [
  [start, pose],
  [start + 0.12, together(pose, { size: { root: DOWN } })],
  [start + 0.28, together(pose, { move: { root: [0, height, 0] }, size: { root: UP } })],
  [start + 0.44, together(pose, { size: { root: LANDS } })],
  [start + 0.56, pose],
];
/** Holds a pose from one moment to another, and takes `pause` seconds to get there and back. */
export const hold = (from: number, to: number, pose: Pose, pause = 0.35): Keys => [
  [from - pause, {}],
  [from, pose],
  [to, pose],
  [to + pause, {}],
];

/** The head turns to its left, towards the doll on the other side, or up and down. */
export const looks = {
  aside: { turn: { head: [-4, 24, 4] } },
  toDoll: { turn: { head: [-6, -28, 8] } },
  up: { turn: { head: [-16, 0, 0] } },
  down: { turn: { head: [14, 0, 0] } },
  tilted: { turn: { head: [0, 0, 13] } },
  tiltedAway: { turn: { head: [0, 0, -13] } },
} as const satisfies Record<string, Pose>;

export const glad: Pose = { joy: 1, laugh: 1 };
export const asleep: Pose = { lids: 1 };

/** The animal comes from far behind, turns around once and settles. It ends after two seconds. */
export const floatsIn: Keys = [
  [0, { move: { root: [0.5, 0.7, -2.4] }, size: { root: 0.05 } }],
  [0.7, { move: { root: [0.25, 0.42, -1.1] }, size: { root: 0.6 }, turn: { root: [0, -200, 0] } }],
  [1.4, { move: { root: [0, 0.12, 0.05] }, turn: { root: [0, -360, 0] }, ...glad }],
  [1.41, { move: { root: [0, 0.12, 0.05] }, ...glad }],
  [1.7, { move: { root: [0, -0.02, 0] }, size: { root: LANDS }, ...glad }],
  [2, glad],
];

const dozes = together(asleep, looks.down);

/** What every animal can do in a film, at the place where the film puts it. */
export const stageClips = (rig: Rig, always?: Scene['always']) => ({
  waits: act(rig, { seconds: 4, blinks: [1, 2.9], always, keys: hold(1.8, 2.3, looks.tilted) }),
  cheers: act(rig, { seconds: 2, always, keys: [[0.2, glad], ...hop(0.3, 0.09, glad), ...hop(0.95, 0.09, glad)] }),
  bows: act(rig, {
    seconds: 2,
    always,
    keys: [
      [0.7, together(glad, looks.down)],
      [1.2, together(glad, looks.down)],
    ],
  }),
  sleeps: act(rig, {
    seconds: 4,
    breath: 0.25,
    keys: [
      [0, dozes],
      [4, dozes],
    ],
  }),
  wakes: act(rig, {
    seconds: 3,
    always,
    blinks: [2],
    keys: [
      [0, dozes],
      [0.8, { lids: 0.5 }],
      [1.4, looks.up],
      [2.4, glad],
    ],
  }),
});
