/** Poses for building gestures. Those of one arm are written for the left side. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { v } from '../shape/vectors';
import { legTo } from './feet';
import { gesture, onBothSides } from './gesture';
import { clip, type Pose, type Turn } from './pose';
import { breathing, stand } from './stand';

/** The same pose with the right arm and leg instead of the left ones. */
export const onRight = (pose: Pose): Pose =>
  Object.fromEntries(Object.entries<Turn>(onBothSides(pose)).filter(([bone]) => !bone.endsWith('L')));
export const together = (...poses: readonly Pose[]): Pose => Object.assign({}, ...poses);

export const arm = {
  hip: { armL: [14, 24, -2], elbowL: [0, 0, -104], handL: [0, 0, -30] },
  up: { armL: [0, 0, 92], elbowL: [0, 0, 12], handL: [0, 0, 0] },
  out: { armL: [0, 0, 40], elbowL: [0, 0, 8], handL: [0, 0, 10] },
  ahead: { armL: [0, -78, 40], elbowL: [0, 0, 8], handL: [0, 0, 0] },
  wave: { armL: [0, -6, 18], elbowL: [0, 0, 104, 40], handL: [0, 0, 4, 50] },
  cheek: { armL: [-28, 0, -34], elbowL: [-118, 0, -58], handL: [0, 0, 10] },
  chest: { armL: [-8, -16, -30], elbowL: [-96, -30, -46], handL: [0, 0, 0] },
  shrug: { armL: [-24, -10, -30], elbowL: [-128, 0, -30], handL: [0, 0, 20] },
  back: { armL: [24, 30, -26], elbowL: [10, 0, -40], handL: [0, 0, 0] },
  skirt: { armL: [8, 0, -14], elbowL: [-14, 0, -6], handL: [0, 0, 34] },
  down: { armL: [4, 0, -32], elbowL: [-6, 0, 2], handL: [0, 0, 6] },
  open: { armL: [-14, -30, 2], elbowL: [-50, 0, 10], handL: [0, 0, 12, -60] },
} satisfies Record<string, Pose>;
export const arms = Object.fromEntries(Object.entries(arm).map(([name, pose]) => [name, onBothSides(pose)])) as Record<
  keyof typeof arm,
  Pose
>;

export const body = {
  bow: { spine: [16, 0, 0], chest: [14, 0, 0], head: [10, 0, 0] },
  curtsy: {
    spine: [8, 0, 0],
    head: [10, 0, 4],
    ...legTo('R', v(0.012, 0.135, -0.13), 46, undefined, v(0, -0.055, 0)),
    shift: [0, -0.055, 0],
  },
  tiptoe: { shift: [0, 0.03, 0] },
  crouch: { shift: [0, -0.05, 0] },
  leapt: { ...onBothSides({ thighL: [-6, 0, 0], kneeL: [26, 0, 0], footL: [30, 0, 0] }), shift: [0, 0.13, 0] },
  /** The toes of the right foot rest behind her. If they were higher, the shin would come through a long skirt. */
  legBack: legTo('R', v(-0.03, 0.16, -0.12), 58),
  look: { head: [0, 24, 4], neck: [0, 8, 0] },
  lookAway: { head: [0, -24, -4], neck: [0, -8, 0] },
  up: { head: [-12, 0, 2], chest: [-5, 0, 0] },
  low: { head: [9, 0, 7], neck: [2, 0, 0], chest: [6, 0, 0] },
  lean: { hips: [0, 0, 5], spine: [0, 0, -5], chest: [0, 0, -5], head: [0, 0, 9] },
  leanAway: { hips: [0, 0, -5], spine: [0, 0, 5], chest: [0, 0, 5], head: [0, 0, -9] },
} satisfies Record<string, Pose>;

/** The doll waves with her right hand, and leans to that side or to the other. */
export const waves = together(onRight(arm.wave), arm.hip, body.lean);
export const wavesBack = together(onRight(arm.wave), arm.hip, body.leanAway);

/** The doll holds her cheeks, and leans to one side or to the other. */
export const adores = together(arms.cheek, body.lean);
export const adoresBack = together(arms.cheek, body.leanAway);

/** Before a jump, and in the air. */
export const ready = together(arms.down, body.crouch);
export const cheer = together(arms.up, body.leapt, body.up);

/** Turned around on the spot, in degrees. */
export const turned = (angle: number): Pose => ({ root: [0, angle, 0] });
/** The pose in the air, turned around by an angle. */
export const soaring = (pose: Pose, angle: number, shift: Triple): Pose => ({ ...pose, ...turned(angle), shift });

/** One pose after the other, each for `step` seconds. Whole turns are not taken back at the end. */
export function sequence(step: number, ...poses: readonly Pose[]): ClipFile {
  const seconds = step * (poses.length + 1);
  const { root } = poses.at(-1)!;
  const keys = poses.map((pose, i) => [step * (i + 0.9), pose] as const);
  return gesture(seconds, root ? [...keys, [seconds - 0.01, { root }]] : keys);
}
/** A clip in which the doll stays in a pose and breathes. */
export const resting = (pose: Pose, seconds = 4): ClipFile =>
  clip(seconds, (t) => ({ ...stand(t), ...breathing(pose, t) }));
