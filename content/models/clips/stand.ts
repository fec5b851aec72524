/** How the doll stands: the pose that all clips begin and end with, breathing and swaying a little. */
import { TURN } from '../shape/numbers';
import type { Pose } from './pose';

const wave = (share: number, times = 1, later = 0) => Math.sin((share * times + later) * TURN);

export const stand = (t: number): Pose => ({
  hips: [0, 0, 1.6 * wave(t)],
  spine: [0.5 * wave(t, 2), 0, -0.2 * wave(t)],
  chest: [0.8 * wave(t, 2, 0.1), 1.5 * wave(t), -0.8 * wave(t)],
  neck: [0, 0, 0.8 * wave(t, 1, 0.1)],
  head: [1.2 * wave(t, 2, 0.2), 2 * wave(t, 1, 0.1), 2.4 + 2 * wave(t, 1, 0.15)],
  collarL: [0, 0, 0.8 * wave(t, 2)],
  collarR: [0, 0, -0.8 * wave(t, 2)],
  armL: [6, 0, -17 + 1.6 * wave(t, 2, 0.1)],
  armR: [6, 0, 17 - 1.6 * wave(t, 2, 0.1)],
  elbowL: [-10, -14, 10 + 1.5 * wave(t, 2, 0.2)],
  elbowR: [-10, 14, -10 - 1.5 * wave(t, 2, 0.2)],
  handL: [0, 0, 26 + 3 * wave(t, 2, 0.3)],
  handR: [0, 0, -26 - 3 * wave(t, 2, 0.3)],
  thighL: [0, 8, -0.6 - 1.6 * wave(t)],
  thighR: [-7, -20, -1 - 1.6 * wave(t)],
  kneeR: [11, 0, 0],
  footR: [-4, 0, 0],
});
