/** The poses of dolls in films. If a pose does not mention a part of the body, that part only moves with her breath. */
import { onBothSides } from '../../models/clips/gesture';
import { arm, arms, body, onRight, together } from '../../models/clips/moves';
import type { Pose } from '../../models/clips/pose';
import { leftHand } from '../../models/clips/reaching';

/**
 * `swing(3)` runs from -1 to 1 and back three times in about three seconds, and a whole number of times in a window.
 */
export type LivePose = (swing: (times: number) => number) => Pose;

const fist: Pose = { fingersR: [0, 0, 112] };
/** One foot is raised, and turned out so that it is visible from the front. */
const kick: Pose = { thighR: [2, 42, 0], kneeR: [62, 0, 0], footR: [28, 0, 0] };
const onHeart = leftHand([0.05, 1.06, 0.105], [-0.7, 0.7, 0], [0, 0, -1]);
const folded = onBothSides(leftHand([0.02, 1.075, 0.135], [-0.08, 1, 0.3], [-1, 0, 0]));
const atCheeks = onBothSides(leftHand([0.075, 1.19, 0.13], [0.45, 1, 0], [-0.6, 0, -1]));
const outstretched = (lift: number) => leftHand([0.29, 1.1 + 0.012 * lift, 0.19], [0.8, 0.15, 0.6], [-0.2, 1, 0.3]);
/** In the air her toes point down and one knee is bent. */
const airborne = (sway: number): Pose => ({
  thighL: [-4, 4, -2],
  kneeL: [10, 0, 0],
  footL: [42, 0, 0],
  thighR: [-12, -6, 2],
  kneeR: [44 + 5 * sway, 0, 0],
  footR: [40, 0, 0],
  shift: [0, 0.025 * sway, 0],
});
const wings = (lift: number): Pose =>
  onBothSides({ armL: [4, 0, 14 + lift], elbowL: [-8, 0, 12 + lift], handL: [0, 0, 18 + lift] });

export const poses = {
  stand: () => ({}),
  shy: (swing) => together(arms.back, { head: [9, 0, 9], chest: [2, 7 * swing(1), 0] }),
  wish: () => together(folded, { head: [9, 0, 4] }),
  sad: () => together(arms.down, body.low, { head: [5, 0, 11] }),
  gasp: () => together(atCheeks, body.tiptoe, { head: [-5, 0, 5] }),
  lookUp: () => together(folded, { head: [-11, 0, 3], chest: [-4, 0, 0] }),
  /** Towards the right of the screen, where the finger points. */
  reach: (swing) => together(onRight(onHeart), outstretched(swing(1)), { head: [0, 14, -5] }),
  /** The same towards the left of the screen. */
  offer: (swing) => together(onHeart, onRight(outstretched(swing(1))), { head: [0, -14, 5] }),
  welcome: () => together(arms.open, { head: [-3, 0, 6] }),
  wave: (swing) => together(arm.wave, { elbowL: [0, 0, 92 + 14 * swing(4), 40], head: [0, 0, 7] }),
  curtsy: () => together(arms.skirt, body.curtsy),
  proud: () => together(arms.hip, body.lean),
  cheer: (swing) => together(wings(44 + 5 * swing(3)), kick, { head: [-5, 0, 6] }),
  /** One hand at her cheek and one foot in the air: the pose for a last picture. */
  idol: () => together(arm.wave, onRight(arm.hip), body.lean, kick),
  dance: (swing) =>
    together({ armL: [0, 0, 66], elbowL: [0, 0, 36], handL: [0, 0, 16] }, onRight(arm.out), kick, {
      spine: [0, 0, 4 * swing(2)],
      head: [-4, 0, 8],
    }),
  twirl: () => together(wings(14), body.tiptoe, { kneeR: [56, 0, 0], head: [-6, 0, 6] }),
  float: (swing) => together(wings(7 * swing(1)), airborne(swing(1)), { head: [-4, 0, 5] }),
  dream: (swing) => together(folded, airborne(swing(1)), { head: [10, 0, 9] }),
  walk: (swing) => ({
    thighL: [-18 * swing(3), 0, 0],
    thighR: [18 * swing(3), 0, 0],
    kneeL: [14 - 10 * swing(3), 0, 0],
    kneeR: [14 + 10 * swing(3), 0, 0],
    armL: [14 * swing(3), 0, -17],
    armR: [-14 * swing(3), 0, 17],
  }),
  skip: (swing) =>
    together(
      wings(24 + 8 * swing(2)),
      { thighL: [-20, 10, 0], kneeL: [66, 0, 0], footL: [34, 0, 0], footR: [30, 0, 0], shift: [0, 0.03, 0] },
      { head: [-4, 0, 7] },
    ),
  hug: () =>
    together(onBothSides(leftHand([0.13, 1.08, 0.25], [-0.35, 0.2, 1], [-1, 0, -0.3])), {
      head: [5, 0, 9],
      chest: [5, 0, 0],
    }),
  /** With both hands on her cheeks she sways from side to side. */
  blush: (swing) =>
    together(atCheeks, kick, {
      head: [6, 0, 9 + 3 * swing(1)],
      chest: [0, 0, 4 * swing(1)],
      spine: [0, 0, -3 * swing(1)],
    }),
  /** Like a prince. */
  bow: () =>
    together(onHeart, onRight(arm.out), body.bow, { head: [-12, 0, 5], thighR: [10, -6, 0], kneeR: [14, 0, 0] }),
  listen: () => together(arm.cheek, onRight(arm.skirt), { head: [4, 0, 13], chest: [0, 0, 4] }),
  /** One arm points to the sky, on the right of the screen. */
  point: () =>
    together(onRight(arm.hip), leftHand([0.2, 1.42, 0.13], [0.45, 1, 0.1], [0, 0, 1]), { head: [-8, 10, -4] }),
  /** The hand on the left of the screen paints with a brush. */
  paint: (swing) =>
    together(
      fist,
      arm.hip,
      onRight(leftHand([0.24 + 0.05 * swing(2), 1.26 + 0.07 * swing(1), 0.2], [0.3, 0.1, 1], [-1, 0.1, 0.2])),
      { head: [-4, -10, 4] },
    ),
  /** Both hands pluck strings in front of her. */
  pluck: (swing) =>
    together(
      leftHand([0.2, 1.12 + 0.05 * swing(3), 0.2], [0.1, 0.2, 1], [-0.9, 0.1, 0]),
      onRight(leftHand([0.14, 1.06 - 0.05 * swing(3), 0.22], [-0.1, 0.2, 1], [-0.9, 0.1, 0])),
      { head: [7, 12, 6] },
    ),
  /** Both hands are in front of her, as if around a ball of light. */
  conjure: (swing) =>
    together(onBothSides(leftHand([0.11 + 0.01 * swing(2), 1, 0.19], [0.1, 0.3, 1], [-0.7, 0.7, 0])), {
      head: [7, 0, 0],
    }),
  /** With a staff upright beside her. */
  hold: (swing) =>
    together(fist, arm.hip, onRight(leftHand([0.225, 1.02 + 0.005 * swing(1), 0.14], [0.2, 0, 1], [-1, 0.13, 0]))),
  /** With a staff held high. */
  raise: (swing) =>
    together(
      fist,
      arm.out,
      kick,
      onRight(leftHand([0.28, 1.32 + 0.008 * swing(1), 0.12], [0.3, 0.25, 1], [-1, 0.28, 0])),
      {
        head: [-5, -8, -4],
      },
    ),
} satisfies Record<string, LivePose>;
export type PoseName = keyof typeof poses;
