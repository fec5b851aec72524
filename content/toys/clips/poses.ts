/** What all toys can do. */
import { TURN } from '../../models/shape/numbers';
import { act, type Keys, type Pose, together } from '../acting';

/** Movements that never stop: a sine of this many rounds in this many seconds. */
export const wave = (now: number, seconds: number, rounds = 1) => Math.sin((now / seconds) * rounds * TURN);

export const glad: Pose = { eyes: 'joy', mouth: 'laugh' };
/** Something comes from above. */
export const looksUp: Pose = { head: [-20, 0, 0], eyes: 'wide', mouth: 'oh' };
export const armsUp: Pose = { left: [0.3, 0.98, 0.06], right: [-0.3, 0.98, 0.06] };

/** What the fizzy drink does: first the toy hiccups, and then it is dizzy. */
export const hiccups: Pose = { tall: 1.14, at: [0, 0.06, 0], eyes: 'wide', mouth: 'oh', emote: 'bubbles' };
export const isDizzy: Pose = {
  eyes: 'dizzy',
  mouth: 'tongue',
  emote: 'bubbles',
  left: [0.3, 0.42, 0.08],
  right: [-0.3, 0.42, 0.08],
};

/** Two poses in turn, at these times. */
export const inTurn = (times: readonly number[], pose: (isFirst: boolean) => Pose): Keys =>
  times.map((at, i) => [at, pose(i % 2 === 0)]);

/** A hop that starts at `start` and takes half a second. `pose` is held during the hop. */
export function hop(start: number, height: number, pose: Pose): Keys {
  const [x, y, z] = pose.at ?? [0, 0, 0];
  return [
    [start, pose],
    [start + 0.11, together(pose, { tall: 0.84 })],
    [start + 0.27, together(pose, { at: [x, y + height, z], tall: 1.1 })],
    [start + 0.42, together(pose, { tall: 0.86 })],
    [start + 0.54, pose],
  ];
}

/** The toy stands in this pose, breathes and sways, and its ears bob. */
export function stands(blinks: readonly number[], pose: Pose = {}) {
  const seconds = 2.4;
  return act({
    seconds,
    keys: [[0, pose]],
    always: (now) => ({
      tall: 1 + 0.018 * wave(now, seconds, 2),
      lean: [0, 0, 1.6 * wave(now, seconds)],
      ears: [0, 0, 5 * wave(now, seconds, 2)],
    }),
    blinks,
  });
}

/** The dizzy toy sways. */
export function dizzy(side: 1 | -1) {
  const seconds = 2.4;
  return act({
    seconds,
    keys: [[0, isDizzy], ...hop(1.5, 0.07, together(isDizzy, { mouth: 'oh' })), [seconds, isDizzy]],
    always: (now) => ({
      lean: [7 * wave(now, seconds), 0, 9 * side * Math.cos((now / seconds) * TURN)],
      head: [9 * wave(now, seconds), 0, 12 * side * Math.cos((now / seconds) * TURN - 0.7)],
      ears: [0, 0, 14 * wave(now, seconds, 2)],
    }),
  });
}
