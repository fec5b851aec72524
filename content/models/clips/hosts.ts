/** The hosts of the new-year show and the quiz look at the guests; a man and a woman have different clips. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gait } from './gait';
import { gesture } from './gesture';
import { held } from './held';
import { arm, arms, body, onRight, resting, together } from './moves';
import type { Pose } from './pose';

const nod: Pose = { head: [12, 4, 2] };
/** A hand at the chin. */
const thinking = together(arm.chest, onRight(arm.cheek));
const bowing = together(onRight(arm.chest), arm.back, body.bow);
const hat = together(arm.back, onRight(arm.up), body.up);
const presents = {
  left: together(arm.out, onRight(arm.back), body.look),
  right: together(onRight(arm.out), arm.back, body.lookAway),
};

/** The game moves a host five metres in three seconds. */
const WALK = { speed: 5 / 3, seconds: 0.72, lift: 0.09 };

/** A look at a guest takes three seconds. Then the host walks away, or says who has won. */
export default {
  [ANIMATION_DB_ID.zhaohuanwu_idle]: resting(together(arms.back, body.up)),
  [ANIMATION_DB_ID.wudao_daliang_daliang01]: gesture(3, [
    ...held(0.5, 0.9, bowing),
    [1.5, presents.left],
    ...held(2.2, 2.6, presents.right),
  ]),
  [ANIMATION_DB_ID.wudao_daliang_daliang02]: gesture(3, [
    [0.5, together(thinking, body.look)],
    [1, together(thinking, body.lean, nod)],
    [1.5, together(thinking, body.lookAway, body.leanAway)],
    [2.1, together(arms.chest, body.up)],
    [2.5, together(arms.open, body.up)],
  ]),
  [ANIMATION_DB_ID.wudao_daliang_yaoqing]: gesture(2.4, [
    [0.6, hat],
    ...held(1.2, 1.9, together(onRight(arm.ahead), arm.back, body.bow)),
  ]),

  [ANIMATION_DB_ID.nan_move_nan_move]: gait({ ...WALK, sway: 2, swing: 24, width: 0.05 }),

  [ANIMATION_DB_ID.nv_dance_idle_nv_dance_idle]: resting(together(arms.skirt, body.lean)),
  [ANIMATION_DB_ID.nv_daliang_daliang01]: gesture(3, [
    ...held(0.5, 0.9, together(arms.skirt, body.curtsy)),
    [1.5, together(arm.open, onRight(arm.skirt), body.look)],
    ...held(2.2, 2.6, together(onRight(arm.open), arm.skirt, body.lookAway)),
  ]),
  [ANIMATION_DB_ID.nv_daliang_daliang02]: gesture(3, [
    [0.5, together(onRight(arm.cheek), arm.hip, body.lean)],
    [1, together(onRight(arm.cheek), arm.hip, body.leanAway, body.look)],
    [1.6, together(arms.cheek, body.tiptoe)],
    [2.1, together(arms.chest, body.up)],
    [2.5, together(arms.open, body.tiptoe)],
  ]),
  [ANIMATION_DB_ID.nv_daliang_yaoqing]: gesture(2.4, [
    [0.6, together(arms.skirt, body.curtsy)],
    ...held(1.2, 1.9, together(onRight(arm.ahead), arm.skirt, body.lean)),
  ]),
  [ANIMATION_DB_ID.nv_move_nv_move]: gait({ ...WALK, sway: 5, swing: 16 }),
} satisfies Record<string, ClipFile>;
