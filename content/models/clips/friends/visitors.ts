/** A partner who visits for a manicure: waiting, asking for pretty nails, and holding out a hand for the work. */
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { faceClip } from '../face';
import { gesture, onBothSides } from '../gesture';
import { arm, arms, body, onRight, together } from '../moves';
import type { Pose } from '../pose';
import { leftHand } from '../reaching';

/** The visitor holds the back of her hand in front of her eyes. */
const seesNails: Pose = leftHand([0.06, 1.16, 0.2], [-0.7, 0.7, 0], [0, 0, -1]);
const showsBoth: Pose = onBothSides(leftHand([0.12, 1.1, 0.2], [0, 1, 0.4], [0, -0.3, -1]));

export default {
  'guke_meijia-deng': gesture(4, [
    [1, together(seesNails, onRight(arm.hip), { head: [8, 4, 6] })],
    [2, together(seesNails, onRight(arm.hip), { head: [8, -2, -6] })],
    [3, together(arms.back, body.lean)],
  ]),
  'guke_meijia-shuo': gesture(3.6, [
    [0.6, showsBoth],
    [1.3, together(showsBoth, body.lean)],
    [2, together(showsBoth, body.leanAway)],
    [2.8, together(arms.cheek, body.tiptoe)],
  ]),
  'guke_meijia-kaishi': gesture(2.4, [
    [0.6, together(arms.up, body.leapt)],
    [1.2, together(arms.chest, body.crouch)],
    [1.8, together(arm.ahead, onRight(arm.back), body.tiptoe)],
  ]),
  'guke_meijia_lian-deng': faceClip({
    duration: 4,
    shut: [
      [1.6, 1.75],
      [3.2, 3.35],
    ],
  }),
  'guke_meijia_lian-shuo': faceClip({
    duration: 3.6,
    joy: [[2.4, 3.2]],
    laugh: [
      [0.4, 1],
      [1.3, 1.8],
      [2.2, 3.2],
    ],
  }),
  'guke_meijia_lian-kaishi': faceClip({ duration: 2.4, joy: [[0.4, 2]], laugh: [[0.3, 2.1]] }),
} satisfies Record<string, ClipFile>;
