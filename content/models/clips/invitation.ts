/** A princess catches an envelope and gives it to a friend, who comes in with a leap. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture } from './gesture';
import { repeated } from './lazyClip';
import { arm, arms, body, onRight, soaring, together, turned } from './moves';
import { hold } from './packing';
import { stand } from './stand';

const ENTRY = 3.167;
const holding = together(hold(0.03), { head: [8, 0, 3] });
/** How a girl stands while she waits. */
const waiting = together(arms.skirt, body.lean);

export default {
  // The envelope itself, `rooms/props/invitation.ts`, has the same times.
  [ANIMATION_DB_ID.zhaopian_anim_in]: gesture(ENTRY, [
    // The edge of the screen is close to her right hand.
    [0.5, together(arm.up, onRight(arm.cheek), body.up, body.lookAway)],
    [1.1, together(arm.wave, onRight(arm.cheek), body.up, body.look)],
    [1.8, together(arm.out, onRight(arm.hip), body.tiptoe, body.lookAway)],
    [2.5, holding],
    [2.75, together(hold(-0.01), body.crouch, { head: [12, 0, -2] })],
    [ENTRY, holding],
  ]),
  [ANIMATION_DB_ID.zhaopian_anim_idle]: repeated(
    gesture(
      3,
      [
        [0.75, together(hold(0.038), { head: [6, 4, -4] })],
        [1.5, together(hold(0.042), { head: [9, 0, 5] })],
        [2.25, together(hold(0.036), { head: [5, -4, -3] })],
      ],
      (share) => ({ ...stand(share), ...holding }),
    ),
  ),
  [ANIMATION_DB_ID.zhaopian_anim_song]: gesture(2.4, [
    [0, holding],
    [0.28, together(hold(-0.02), body.crouch)],
    [0.6, together(arms.ahead, body.tiptoe)],
    [1.3, together(arms.ahead, body.lean)],
    [1.9, together(arms.chest, body.lean)],
  ]),

  [ANIMATION_DB_ID.nv_jincang_nv_jincang]: gesture(2, [
    [0, soaring(together(arms.out, body.leapt), -360, [0.85, 0.1, -0.1])],
    [0.45, soaring(together(arms.up, body.leapt), -200, [0.4, 0.2, 0])],
    [0.95, together(arms.out, body.crouch, turned(0))],
    [1.4, together(onRight(arm.wave), arm.hip, body.tiptoe, turned(0))],
    [2, together(waiting, turned(0))],
  ]),
} satisfies Record<string, ClipFile>;
