/** What the doll does with her pets. They are on her left side, as high as her hand or her shoulder. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture, type Keys } from './gesture';
import { held } from './held';
import { arm, arms, body, onRight, together } from './moves';
import type { Pose } from './pose';

/** The doll turns to her pet. */
const toPet: Pose = { head: [6, 26, -6], neck: [0, 8, 0], chest: [0, 8, -3] };
/** The two ends of a stroke over the pet's fur. */
const near = together(toPet, { armL: [0, -34, 62], elbowL: [0, 0, 16], handL: [0, 0, -18] });
const far = together(toPet, { armL: [0, -40, 56], elbowL: [0, 0, 8], handL: [0, 0, -26] });
/** The doll's hand moves back and forth this many times. */
const strokes = (count: number): Keys => Array.from({ length: count }, (_, i) => [0.8 + i * 0.4, i % 2 ? far : near]);
/** A perch for the bird. */
const offersHand = together(toPet, { armL: [0, -20, 44], elbowL: [0, 0, 10] });
const hugs = together(toPet, { armL: [-10, -30, 44], elbowL: [-40, 0, 30] }, onRight(arm.chest));

export default {
  /** The doll calls the deer: the wand goes up, and she floats. */
  [MODEL_ANIM.SHENTI_ZHAO_HUAN]: gesture(5.2, [
    [0.7, together(arms.chest, body.low)],
    ...held(1.5, 3.2, together(onRight(arm.up), arm.hip, body.up)),
    ...held(4, 4.6, together(onRight(arm.up), arm.out, body.tiptoe, body.up)),
  ]),
  /** The deer lays its cheek into her hand. */
  [MODEL_ANIM.SHENTI_HUDONG]: gesture(4, [...strokes(6), [3.5, body.lean]]),
  /** The doll hugs the bear and the fox. */
  [ANIMATION_DB_ID.zjm_wymx_zjm_wymx_idle02]: gesture(4, [...strokes(4), [2.8, hugs], [3.4, hugs]]),
  /** The doll offers the bird her hand, and listens to its song. */
  [ANIMATION_DB_ID.poyuque_idle02_idle02_poyuque]: gesture(4, [
    [0.6, offersHand],
    [1.4, together(offersHand, onRight(arm.cheek), { head: [0, 26, 8] })],
    [2.4, together(offersHand, onRight(arm.cheek), { head: [0, 26, -6] })],
    [3.2, together(onRight(arm.wave), body.up)],
  ]),
  /** The butterfly kisses the doll's cheek. */
  [ANIMATION_DB_ID.twd_zj_idle02_twd_zj_idle02]: gesture(4, [
    [0.6, together(toPet, { armL: [0, -20, 50], elbowL: [0, 0, 20] })],
    [1.2, { head: [-10, 10, 0], neck: [0, 4, 0], armL: [0, -20, 50], elbowL: [0, 0, 20] }],
    [1.9, together({ head: [0, 8, -12] }, onRight(arm.chest))],
    [2.5, together({ head: [4, 4, -14] }, arms.cheek)],
    [3.3, together({ head: [4, 0, 6] }, arms.cheek)],
  ]),
  /** The doll claps with the rabbit. */
  [ANIMATION_DB_ID.zj_tuzi_idel02_idel02]: gesture(4, [
    [0.5, toPet],
    ...[0.8, 1.1, 1.4, 1.7].map((at, i): Keys[number] => [at, together(toPet, i % 2 ? arms.chest : arms.open)]),
    [2.3, together(body.leapt, arms.up)],
    [2.6, together(body.crouch, arms.out)],
    [2.9, together(body.leapt, arms.up)],
    [3.3, together(body.lean, arms.cheek)],
  ]),
} satisfies Record<string, ClipFile>;
