/** How a character is locked away: she steps out of the magic door, is called back, and waves while she floats home. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { behindDoor, offering } from './contracts';
import { faceClip } from './face';
import { gesture } from './gesture';
import { repeated } from './lazyClip';
import { arm, arms, body, onRight, resting, together, waves, wavesBack } from './moves';

/** The seconds of her three clips. While she waits, all others wait as long. */
const COMES = 4.2;
const WAITS = 3;
const LEAVES = 2.4;

export default {
  [MODEL_ANIM.SHENTI_LAHUILAI01]: gesture(COMES, [
    [0, behindDoor],
    [0.5, { ...arms.open, ...body.legBack, ...body.up, shift: [0, 0.1, -0.75] }],
    [1, { ...arms.out, ...body.leapt, shift: [0, 0.2, -0.3] }],
    [1.4, together(arms.out, body.crouch)],
    [1.9, together(arms.skirt, body.curtsy)],
    [2.5, waves],
    [3, wavesBack],
    [3.6, together(arms.open, body.up)],
    [COMES, offering],
  ]),
  [MODEL_ANIM.FACE_LAHUILAI01]: faceClip({ duration: COMES, shut: [[0.1, 0.8]], laugh: [[1, 3.2]] }),
  [MODEL_ANIM.SHENTI_LAHUILAI02]: repeated(resting(offering, WAITS)),
  [MODEL_ANIM.FACE_LAHUILAI02]: faceClip({ duration: WAITS, looping: true, shut: [[1.4, 1.5]] }),
  [MODEL_ANIM.SHENTI_LAHUILAI03]: gesture(LEAVES, [
    [0, offering],
    [0.5, together(arms.cheek, body.up)],
    [1, { ...onRight(arm.wave), ...arm.out, ...body.legBack, shift: [0, 0.12, -0.1] }],
    [1.5, { ...onRight(arm.wave), ...arm.out, ...body.legBack, ...body.lean, shift: [0, 0.14, -0.5] }],
    [2.1, together(behindDoor, onRight(arm.wave))],
    [LEAVES, behindDoor],
  ]),
  [MODEL_ANIM.FACE_LAHUILAI03]: faceClip({ duration: LEAVES, joy: [[1, 2.3]], laugh: [[0.3, 2.3]], brows: 'raised' }),
} satisfies Record<string, ClipFile>;
