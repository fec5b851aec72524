/**
 * How a doll arrives for her contract, how she makes it, and how she leaves. In each scene the clips of body and face
 * are equally long.
 */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { faceClip } from './face';
import { gesture } from './gesture';
import { held } from './held';
import { repeated } from './lazyClip';
import { adores, arm, arms, body, onRight, resting, soaring, together, turned, waves, wavesBack } from './moves';
import type { Pose } from './pose';

/** The doll hides far below the floor; otherwise her wings and her face would shine through it. */
export const hidden: Pose = { ...arms.chest, ...body.crouch, ...body.low, shift: [0, -12, 0] };
/** From here the doll leaps out of the box, or sinks into it. */
export const inBox: Pose = { ...hidden, shift: [0, -1, 0] };
const leaping = together(arms.up, body.up, body.legBack);
/** The doll's open hands are in front of her, and the gem floats above them. */
export const offering = together(arms.open, body.lean);
/** The end of a twirl, which is not turned back. */
const TWICE = 720;

const contract = (pose: Pose, up: Pose) =>
  gesture(6, [
    [0, offering],
    [0.9, together(arms.ahead, body.lean)],
    ...held(1.6, 2.1, together(arms.chest, body.low)),
    [2.7, soaring(up, 90, [0, 0.16, 0])],
    [3.5, soaring(together(arms.out, body.tiptoe, body.up), 400, [0, 0.3, 0])],
    [4.2, soaring(up, TWICE, [0, 0.12, 0])],
    [4.6, together(arms.skirt, body.curtsy, turned(TWICE))],
    ...held(5.2, 6, together(pose, turned(TWICE))),
  ]);

/** The doll waits in the magic door, in front of its sky. */
export const behindDoor: Pose = { ...arms.chest, ...body.low, shift: [0, 0.02, -1.15] };

const humans: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.rl_ptqy_ptqy02]: gesture(5, [
    ...held(0, 1, behindDoor),
    [1.5, { ...arms.open, ...body.legBack, ...body.up, shift: [0, 0.1, -0.75] }],
    [2, { ...arms.out, ...body.leapt, shift: [0, 0.2, -0.3] }],
    [2.4, together(arms.out, body.crouch)],
    [2.9, together(arms.skirt, body.curtsy)],
    [3.4, waves],
    [3.9, wavesBack],
    [4.4, together(arms.open, body.up)],
    [5, offering],
  ]),
  [ANIMATION_DB_ID.face_rl_ptqy_ptqy02]: faceClip({ duration: 5, shut: [[0.9, 1.7]], laugh: [[2, 4]] }),
  [ANIMATION_DB_ID.rl_ptqy_ptqy03]: repeated(resting(offering)),
  [ANIMATION_DB_ID.face_rl_ptqy_ptqy03]: faceClip({ duration: 2 }),
  [ANIMATION_DB_ID.rl_jcqy_rl_jcqy]: gesture(6.5, [
    [0.6, together(arms.chest, body.low)],
    [1.2, together(arms.open, body.up)],
    [1.8, together(onRight(arm.wave), arm.chest, body.lean)],
    [2.3, together(onRight(arm.wave), arm.chest, body.leanAway)],
    [2.8, together(arms.skirt, body.curtsy)],
    [3.3, together(onRight(arm.wave), arm.chest, body.lean)],
    [4.1, together(behindDoor, onRight(arm.wave))],
    // The door has shut, and will rise.
    [4.75, behindDoor],
    ...held(4.85, 6.5, hidden),
  ]),
  [ANIMATION_DB_ID.face_rl_jcqy_face_rl_jcqy]: faceClip({
    duration: 6.5,
    shut: [[0.5, 1]],
    laugh: [[1.6, 2.7]],
    joy: [[3.1, 4.4]],
  }),
};

export default {
  ...humans,
  [MODEL_ANIM.SHENTI_COME]: gesture(4.8, [
    ...held(0, 0.85, together(hidden, turned(-540))),
    [0.9, together(inBox, turned(-540))],
    [1.3, soaring(leaping, -330, [0, 0.5, 0])],
    [1.65, soaring(leaping, -130, [0, 0.42, 0])],
    [2.05, together(arms.out, body.crouch)],
    [2.5, together(arms.skirt, body.curtsy)],
    [3, waves],
    [3.5, wavesBack],
    [4.1, together(arms.open, body.up)],
    [4.8, offering],
  ]),
  [MODEL_ANIM.FACE_COME]: faceClip({
    duration: 4.8,
    joy: [[-0.2, 2]],
    laugh: [
      [0.9, 2.1],
      [2.7, 3.8],
    ],
  }),
  [MODEL_ANIM.SHENTI_IDLE]: repeated(resting(offering)),
  [MODEL_ANIM.FACE_IDLE]: faceClip({ duration: 2 }),

  [MODEL_ANIM.COME_ZHANSHI]: contract(adores, together(arms.up, body.up)),
  [MODEL_ANIM.FACE_ZHANSHI]: faceClip({
    duration: 6,
    shut: [[1.4, 2.2]],
    joy: [[2.5, 4.3]],
    laugh: [
      [2.5, 4.3],
      [4.9, 5.8],
    ],
  }),
  [MODEL_ANIM.COME_ZHANSHI_QX]: contract(waves, together(arms.out, body.legBack)),
  [MODEL_ANIM.FACE_ZHANSHI_QX]: faceClip({
    duration: 6,
    shut: [[1.4, 2.6]],
    laugh: [[3, 4.2]],
    joy: [[4.8, 5.7]],
  }),

  [MODEL_ANIM.SHENTI_JIECHU]: gesture(7, [
    [0.6, together(arms.chest, body.low)],
    [1.1, together(arms.open, body.up)],
    [1.8, together(onRight(arm.wave), arm.chest, body.up, body.lean)],
    [2.3, together(onRight(arm.wave), arm.chest, body.up, body.leanAway)],
    [2.8, together(onRight(arm.wave), arm.chest, body.lean)],
    ...held(3.4, 4, together(arms.skirt, body.curtsy)),
    [4.25, adores],
    [4.55, together(inBox, arms.cheek)],
    ...held(4.6, 7, together(hidden, arms.cheek)),
  ]),
  [MODEL_ANIM.FACE_JIECHU]: faceClip({
    duration: 7,
    shut: [[0.5, 1]],
    laugh: [[1.6, 2.9]],
    joy: [[3.9, 7]],
  }),
} satisfies Record<string, ClipFile>;
