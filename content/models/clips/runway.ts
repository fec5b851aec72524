/** What the doll does on a runway: she walks, poses and changes. Her partner comes to her there. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { mix, smooth } from '../shape/numbers';
import { gait } from './gait';
import { gesture } from './gesture';
import { repeated } from './lazyClip';
import { arm, arms, body, onRight, resting, together, turned } from './moves';
import { clip, type Pose } from './pose';
import { stand } from './stand';
import { walking } from './walking';

/** The game moves the doll one metre per second, and the music has a beat for each step. */
const WALK = { speed: 1, seconds: 0.9 };

const proud = together(arm.hip, onRight(arm.down), body.lean);

/** A whole turn with another pose in its middle, as if the doll were in a new mood. */
const change = (middle: Pose, end: Pose): ClipFile =>
  gesture(1.1, [
    [0.2, together(arms.chest, body.crouch)],
    [0.55, together(middle, body.tiptoe, turned(190))],
    [0.85, together(end, turned(360))],
    [1.09, turned(360)],
  ]);

// The partner comes in from the side, and waits beside the place where the doll poses.

const PARTNER = { from: -1.9, to: -0.58, turned: 16 };
const ARRIVES = { seconds: 1.8, walks: 1.5 };
const partnerComes = (share: number): Pose => {
  const second = share * ARRIVES.seconds;
  const left = 1 - smooth(0, ARRIVES.walks, second);
  const stride = Math.min(1, left * 4);
  const swing = Math.sin(second * 7.4) * stride;
  const at = stand(share);
  return {
    ...at,
    armL: [20 * swing, 0, -17],
    armR: [-20 * swing, 0, 17],
    root: [0, PARTNER.turned + 66 * stride, 0],
    shift: [mix(PARTNER.to, PARTNER.from, left), -0.014 * stride, 0],
  };
};
const bowing = together(arm.open, onRight(arm.chest), body.look);

export default {
  [ANIMATION_DB_ID.zouxiu_move_zouxiu_move]: gait(WALK),

  /** The doll turns once, rests a hand on her hip, and blows a kiss. */
  [ANIMATION_DB_ID.zouxiu_show_zouxiu_show]: gesture(3.3, [
    [0.35, together(arms.out, body.tiptoe)],
    [0.8, together(arm.up, onRight(arm.hip), body.tiptoe, turned(200))],
    [1.2, together(proud, turned(360))],
    [1.75, { ...proud, ...onRight(arm.cheek), ...turned(360), head: [4, 0, -7] }],
    [2.2, together(proud, onRight(arm.open), body.up, turned(360))],
    [2.8, together(proud, onRight(arm.hip), body.leanAway, turned(360))],
    [3.29, turned(360)],
  ]),

  [ANIMATION_DB_ID.zbs_xuanze01]: resting({ ...onRight(arm.hip), ...arm.skirt, ...body.leanAway, head: [0, 10, -5] }),
  [ANIMATION_DB_ID.zbs_xuanze02]: resting({ ...arm.hip, ...onRight(arm.wave), ...body.lean, head: [0, -4, 9] }),
  [ANIMATION_DB_ID.zbs_xuanze03]: resting({ ...arm.cheek, ...onRight(arm.chest), ...body.lean, head: [2, 6, 8] }),

  /** A little smile behind her hand. */
  [ANIMATION_DB_ID.xiaodongzuo_huaixiao_xiaodongzuo_huaixiao]: gesture(2, [
    [0.4, together(arm.cheek, onRight(arm.hip), body.look, body.low)],
    [0.7, together(arm.cheek, onRight(arm.hip), body.look, body.crouch)],
    [1, together(arm.cheek, onRight(arm.hip), body.look)],
    [1.3, together(arm.cheek, onRight(arm.hip), body.look, body.crouch)],
    [1.65, together(arm.hip, onRight(arm.hip), body.up)],
  ]),
  /** The doll folds her arms and looks away. */
  [ANIMATION_DB_ID.xiaodongzuo_baiyan_xiaodongzuo_baiyan]: gesture(2, [
    [0.4, together(arms.chest, body.look)],
    [0.9, together(arms.chest, body.lookAway, body.up, body.leanAway)],
    [1.5, together(arms.chest, body.lookAway, body.leanAway)],
  ]),

  [ANIMATION_DB_ID.zouxiu_huanzhuang_hz01]: change(arms.up, arms.open),
  [ANIMATION_DB_ID.zouxiu_huanzhuang_hz02]: change(arms.out, together(arm.up, onRight(arm.hip))),
  [ANIMATION_DB_ID.zouxiu_huanzhuang_hz03]: change(arms.skirt, together(arms.skirt, body.curtsy)),

  [ANIMATION_DB_ID.zouxiu_jc_nan_zouxiu_nan_move]: clip(
    ARRIVES.seconds,
    walking(ARRIVES.seconds, 0.4, partnerComes),
    40,
  ),
  [ANIMATION_DB_ID.zouxiu_jc_nan_zouxiu_nan_idle]: repeated(
    clip(4, (t) => ({ ...stand(t), ...bowing, root: [0, PARTNER.turned, 0], shift: [PARTNER.to, 0, 0] })),
  ),
} satisfies Record<string, ClipFile>;
