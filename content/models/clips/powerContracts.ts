/** How characters receive the power of fire or water, and how its spirit brings it. Seconds are those of the clips. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { TURN } from '../shape/numbers';
import { behindDoor, hidden, inBox, offering } from './contracts';
import { faceClip } from './face';
import { gesture, type Keys, onBothSides } from './gesture';
import { held } from './held';
import { repeated } from './lazyClip';
import { adores, arm, arms, body, onRight, resting, soaring, together, turned, waves } from './moves';
import { clip, type Pose } from './pose';

/** The character looks down at the flame that floats low in front of her. */
const overFlame = together(arms.open, body.low);

/**
 * The three poses set different bones, so nothing is overwritten when they are merged. The pose
 * gets its height and its turn from `soaring`, which puts its own `shift` and `root` last.
 */
const bird = together(arms.out, body.legBack, body.up);
/**
 * Differs from `bird` in the arms alone, so going from one to the other in flight moves the arms
 * while the legs, chest and head keep their pose.
 */
const arrow = together(arms.up, body.legBack, body.up);
/** Like a firebird she shoots out of the box, and glides down. */
const fireFromBox: Keys = [
  ...held(0, 0.85, together(hidden, turned(-720))),
  [0.9, together(inBox, turned(-720))],
  [1.5, soaring(arrow, -360, [0, 0.85, 0])],
  [2.3, soaring(bird, 0, [0, 0.7, 0])],
  [3.1, soaring(bird, 0, [0, 0.2, 0])],
  [3.5, together(arms.out, body.crouch)],
  [4.2, overFlame],
];
/**
 * The turn counts up from 0 through 180 to 360, so the poses after the landing must keep
 * `turned(360)`; without it the keys would ask for the whole turn back. 360 degrees faces the same
 * way as 0, so the idle clip can follow. The shift goes from 0.55 metres behind her place to 0.05
 * in front of it, and then to the place itself.
 */
const fireFromDoor: Keys = [
  ...held(0, 0.5, behindDoor),
  [0.95, soaring(bird, 0, [0, 0.25, -0.55])],
  [1.5, soaring(arrow, 180, [0, 0.6, 0.05])],
  [2.6, soaring(bird, 360, [0, 0.45, 0])],
  [3.5, together(arms.out, body.crouch, turned(360))],
  [4.2, together(overFlame, turned(360))],
];
/**
 * Arches backwards: the x turns have the opposite sign to those of `body.bow`. They add up along
 * the spine, so the head ends 14 + 14 + 10 = 38 degrees back.
 */
const dolphin: Pose = { ...arms.up, ...body.legBack, spine: [-14, 0, 0], chest: [-14, 0, 0], head: [-10, 0, 0] };
/**
 * Here the turn starts at -360 and runs out at 0, so the last two poses need no `turned`. The last
 * key must stay equal to the length given to `gesture` below, 10 / 3. It ends in `offering`, where
 * both the idle clip and `takesWater` begin.
 */
const waterFromBox: Keys = [
  ...held(0, 0.85, together(hidden, turned(-360))),
  [0.9, together(inBox, turned(-360))],
  [1.5, soaring(dolphin, -120, [0, 0.8, 0])],
  [2.1, soaring(bird, 0, [0, 0.4, 0])],
  [2.7, together(arms.skirt, body.curtsy)],
  [10 / 3, offering],
];
/**
 * Counts upwards like `fireFromDoor`, so the last three poses keep 360. She waits behind the door
 * until 0.8, and the whole clip takes 5 seconds, so its face below is made with 5 as well.
 */
const waterFromDoor: Keys = [
  ...held(0, 0.8, behindDoor),
  [1.4, soaring(dolphin, 0, [0, 0.2, -0.6])],
  [2.1, soaring(bird, 120, [0.12, 0.35, -0.1])],
  [2.9, soaring(together(arms.open, body.up), 360, [0, 0.2, 0])],
  [3.5, together(arms.skirt, body.curtsy, turned(360))],
  [4.2, together(arms.open, body.up, turned(360))],
  [5, together(offering, turned(360))],
];

/**
 * The spirit embraces her until 2.2; at 2.75 the fire breaks out, and she rises in it. She ends with a flame in her
 * hand.
 */
const takesFire = (last: Pose) =>
  gesture(6, [
    [0, overFlame],
    [0.6, together(arms.ahead, body.lean)],
    [1.4, together(arms.chest, body.low)],
    [2.6, together(arms.chest, body.low, body.crouch)],
    [3, soaring(arrow, 120, [0, 0.35, 0])],
    [3.9, soaring(bird, 540, [0, 0.45, 0])],
    [4.5, together(arms.out, body.crouch, turned(720))],
    ...held(5.1, 6, together(last, turned(720))),
  ]);
/**
 * The water lifts her, she curls up in it, and opens like a flower when the wave breaks at 2.8. Then she twirls down.
 */
const takesWater = (last: Pose) =>
  gesture(6, [
    [0, offering],
    [0.8, together(arms.open, body.up)],
    [1.7, soaring(together(arms.out, body.lean, body.legBack), 14, [0, 0.25, 0])],
    [2.6, soaring(together(arms.chest, body.low, body.leapt), -8, [0, 0.3, 0])],
    [3.1, soaring(together(arms.up, body.up, body.tiptoe), 0, [0, 0.34, 0])],
    [4.1, soaring(bird, 270, [0, 0.2, 0])],
    [4.6, together(arms.skirt, body.curtsy, turned(360))],
    ...held(5.2, 6, together(last, turned(360))),
  ]);
/**
 * `from` is about the moment when the magic breaks out. With the default and 6 seconds, joy lasts
 * from 1.4 to 2.8 and the laugh from 2.9 to 5.7. A `from` below 1.2 would start the joy before the
 * clip, and the laugh needs a `duration` of more than `from + 0.6`.
 */
const shining = (duration: number, from = 2.6) =>
  faceClip({ duration, joy: [[from - 1.2, from + 0.2]], laugh: [[from + 0.3, duration - 0.3]] });

// The spirits. The spirit of fire stands behind her like a great bird, the spirit of water swims to her side.

const wings: Pose = {
  ...onBothSides({ armL: [0, 0, 74], elbowL: [0, 0, -8], handL: [0, 0, 10] }),
  ...body.low,
  ...body.legBack,
};
/** Hovers in a pose. One round takes 4 seconds. */
const hovers = ({ shift: [x, y, z] = [0, 0, 0], ...pose }: Pose, rise = 0.05) =>
  repeated(
    clip(4, (t) => ({
      ...pose,
      shift: [x, y + rise * Math.sin(t * TURN), z],
    })),
  );
/** The spirit looks over her shoulder. `away` is how far behind her it stays. */
const fireSpirit = (away: number) => {
  // Left limbs have a positive x, so this is towards the figure's right side.
  const aside = -0.3;
  // The spirit overshoots this height by 0.2 metres, to 0.54, when it arrives and again when it
  // sets off.
  const above = 0.34;
  // The last key of `arrives`, the base of `waits` and the first key of `leaves`. Sharing one pose
  // lets the three clips join without a jump, as the hovering starts with a rise of 0.
  const guard = soaring(wings, 10, [aside, above, -away]);
  // Each `shift` must follow the spread pose, or the one of `body.crouch` would win over it. The
  // last two places in `leaves` do not depend on `away`: from either distance the spirit ends 0.42
  // metres behind her, close enough for the embrace in `takesFire`, which also lasts until 2.2.
  return {
    arrives: gesture(1.4, [
      [0, { ...together(arms.chest, body.low, body.crouch), shift: [aside, -0.7, -away] }],
      [0.8, { ...together(arms.up, body.up), shift: [aside, above + 0.2, -away] }],
      [1.4, guard],
    ]),
    waits: hovers(guard),
    leaves: gesture(2.2, [
      [0, guard],
      [0.8, { ...together(arms.up, body.up), shift: [aside, above + 0.2, -away] }],
      [1.7, { ...together(arms.ahead, body.lean, body.low), shift: [-0.16, 0.3, -0.46] }],
      [2.2, { ...together(arms.chest, body.lean, body.low), shift: [-0.16, 0.26, -0.42] }],
    ]),
  };
};
/**
 * Starts further back, so in `leaves` this one glides forward from 0.72 to 0.46 metres behind her.
 */
const overDoll = fireSpirit(0.72);
/**
 * Already as far back as the embrace at 1.7, so it hardly moves forward in `leaves`.
 */
const overHuman = fireSpirit(0.46);
/**
 * The left arm reaches ahead because the spirit floats at her right, which puts its left hand
 * nearer to her.
 */
const beside = together(onRight(arm.back), arm.ahead, body.legBack, body.leanAway);
/**
 * Joins the three water clips, as `guard` does for the fire.
 */
const guarding = soaring(beside, 24, [-0.46, 0.22, -0.3]);
/**
 * Bends forward, unlike `dolphin`. It has no place of its own: `soaring` gives one at every use.
 */
const swimming: Pose = { ...arms.up, ...body.legBack, spine: [12, 0, 0] };
/**
 * One set serves both the doll and the other characters, since no distance varies. On arrival the
 * spirit sinks from 2.3 to 0.22 metres while it crosses from her right to her left and back, and
 * turns from -320 to 24 degrees, almost a full round.
 */
const waterSpirit = {
  arrives: gesture(3.3, [
    [0, soaring(swimming, -320, [-1.7, 2.3, -2])],
    [0.9, soaring(swimming, -250, [-1.1, 1.6, -1.6])],
    [1.7, soaring(swimming, -130, [0.9, 1.1, -1.4])],
    [2.5, soaring(together(arms.out, body.legBack), -40, [0.2, 0.6, -1])],
    [3.3, guarding],
  ]),
  waits: hovers(guarding, 0.07),
  leaves: gesture(2.3, [
    [0, guarding],
    // The spirit stays behind her, where even a narrow screen shows all of it.
    [0.7, soaring(together(arms.out, body.legBack), 40, [-0.38, 0.3, -0.6])],
    [1.5, soaring(together(arms.out, body.legBack), 0, [0.3, 0.42, -0.8])],
    [2.3, soaring(swimming, -40, [0.05, 0.6, -1])],
  ]),
};
/**
 * Four seconds is also the length of `resting` by default and of `hovers`, so face and body repeat
 * in step. Change them together.
 */
const smiles = faceClip({ duration: 4, looping: true, shut: [[1.8, 1.9]] });
/**
 * The laugh lasts to the very end, so `duration` must be more than 0.5 and should be that of the
 * body clip beside it.
 */
const glad = (duration: number) => faceClip({ duration, laugh: [[0.5, duration]] });

/**
 * Body and face are separate clips, so the two lengths in a pair must agree. Each arrival ends in
 * the pose in which its idle clip rests and from which the power is taken: `overFlame` for fire,
 * `offering` for water. Whoever changes one of these poses must keep all three alike.
 */
export default {
  [MODEL_ANIM.SHENTI_COME_HQY]: gesture(4.2, fireFromBox),
  [MODEL_ANIM.FACE_COME_HQY]: shining(4.2, 1.3),
  [MODEL_ANIM.SHENTI_IDLE_HQY]: repeated(resting(overFlame)),
  [MODEL_ANIM.FACE_IDLE_HQY]: smiles,
  [MODEL_ANIM.COME_ZHANSHI_HQY]: takesFire(together(arm.wave, onRight(arm.hip), body.lean)),
  [MODEL_ANIM.FACE_ZHANSHI_HQY]: shining(6),
  [ANIMATION_DB_ID.rl_huoqy_huoqy02]: gesture(4.2, fireFromDoor),
  [ANIMATION_DB_ID.face_rl_huoqy_huoqy02]: shining(4.2, 1.3),
  [ANIMATION_DB_ID.rl_huoqy_huoqy03]: repeated(resting(overFlame)),
  [ANIMATION_DB_ID.face_rl_huoqy_huoqy03]: smiles,
  [ANIMATION_DB_ID.rl_huoqy_huoqy04]: takesFire(together(arms.hip, body.leanAway)),
  [ANIMATION_DB_ID.face_rl_huoqy_huoqy04]: shining(6),

  [MODEL_ANIM.SHENTI_COME_SQY]: gesture(10 / 3, waterFromBox),
  [MODEL_ANIM.FACE_COME_SQY]: shining(10 / 3, 1.3),
  [MODEL_ANIM.SHENTI_IDLE_SQY]: repeated(resting(offering)),
  [MODEL_ANIM.FACE_IDLE_SQY]: smiles,
  [MODEL_ANIM.COME_ZHANSHI_SQY]: takesWater(adores),
  [MODEL_ANIM.FACE_ZHANSHI_SQY]: shining(6),
  [ANIMATION_DB_ID.rl_shuiqy_shuiqy02]: gesture(5, waterFromDoor),
  [ANIMATION_DB_ID.face_rl_shuiqy_shuiqy02]: shining(5, 1.5),
  [ANIMATION_DB_ID.rl_shuiqy_shuiqy03]: repeated(resting(offering)),
  [ANIMATION_DB_ID.face_rl_shuiqy_shuiqy03]: smiles,
  [ANIMATION_DB_ID.rl_shuiqy_shuiqy04]: takesWater(waves),
  [ANIMATION_DB_ID.face_rl_shuiqy_shuiqy04]: shining(6),

  [MODEL_ANIM.NPC_SHENTI_COME_HQY]: overDoll.arrives,
  [MODEL_ANIM.NPC_FACE_COME_HQY]: glad(1.4),
  [MODEL_ANIM.NPC_SHENTI_IDLE_HQY]: overDoll.waits,
  [MODEL_ANIM.NPC_FACE_IDLE_HQY]: smiles,
  [MODEL_ANIM.NPC_COME_ZHANSHI_HQY]: overDoll.leaves,
  [MODEL_ANIM.NPC_FACE_ZHANSHI_HQY]: glad(2.2),
  [ANIMATION_DB_ID.npc_rl_huoqy_huoqy02]: overHuman.arrives,
  [ANIMATION_DB_ID.npc_rl_huoqy_face_huoqy02]: glad(1.4),
  [ANIMATION_DB_ID.npc_rl_huoqy_huoqy03]: overHuman.waits,
  [ANIMATION_DB_ID.npc_rl_huoqy_face_huoqy03]: smiles,
  [ANIMATION_DB_ID.npc_rl_huoqy_huoqy04]: overHuman.leaves,
  [ANIMATION_DB_ID.npc_rl_huoqy_face_huoqy04]: glad(2.2),

  [MODEL_ANIM.NPC_SHENTI_COME_SQY]: waterSpirit.arrives,
  [MODEL_ANIM.NPC_FACE_COME_SQY]: glad(3.3),
  [MODEL_ANIM.NPC_SHENTI_IDLE_SQY]: waterSpirit.waits,
  [MODEL_ANIM.NPC_FACE_IDLE_SQY]: smiles,
  [MODEL_ANIM.NPC_COME_ZHANSHI_SQY]: waterSpirit.leaves,
  [MODEL_ANIM.NPC_FACE_ZHANSHI_SQY]: glad(2.3),
  [ANIMATION_DB_ID.npc_rl_shuiqy_shuiqy02]: waterSpirit.arrives,
  [ANIMATION_DB_ID.npc_rl_shuiqy_face_shuiqy02]: glad(3.3),
  [ANIMATION_DB_ID.npc_rl_shuiqy_shuiqy03]: waterSpirit.waits,
  [ANIMATION_DB_ID.npc_rl_shuiqy_face_shuiqy03]: smiles,
  [ANIMATION_DB_ID.npc_rl_shuiqy_shuiqy04]: waterSpirit.leaves,
  [ANIMATION_DB_ID.npc_rl_shuiqy_face_shuiqy04]: glad(2.3),
} satisfies Record<string, ClipFile>;
