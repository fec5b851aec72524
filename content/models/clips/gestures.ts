/** What she does with her body, by the ids that code and tables name. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture, onBothSides } from './gesture';
import type { Pose } from './pose';

const waving = (swing: number): Pose => ({
  armR: [0, 6, -18],
  elbowR: [0, 0, -104 + swing, 40],
  handR: [0, 0, -4 + swing * 0.7, 50],
  head: [0, -3, -6],
});
const cheeks = (tilt: number): Pose => ({
  ...onBothSides({ armL: [-28, 0, -34], elbowL: [-118, 0, -58], handL: [0, 0, 10] }),
  head: [4, 0, tilt],
  chest: [3, 0, tilt / 3],
});

export const gestures: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.MAIN_HUDONG1]: gesture(2.8, [
    [0.5, waving(14)],
    [0.8, waving(-14)],
    [1.1, waving(14)],
    [1.4, waving(-14)],
    [1.7, waving(14)],
    [2.0, waving(-10)],
  ]),
  [MODEL_ANIM.MAIN_HUDONG2]: gesture(3, [
    [0.5, cheeks(7)],
    [1.1, cheeks(-7)],
    [1.7, cheeks(7)],
    [2.3, cheeks(0)],
  ]),
};
