/** A girl with a broken book: she is sad, pieces come back, and she holds the whole book again. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { TURN } from '../shape/numbers';
import { gesture } from './gesture';
import { arm, arms, body, onRight, together } from './moves';
import { clip, type Pose } from './pose';
import { stand } from './stand';

/** One hand dries the eyes, the other holds the skirt. */
const sobbing = (t: number): Pose => {
  const sob = Math.max(0, Math.sin(t * 3 * TURN)) ** 3;
  return {
    ...stand(t),
    ...together(arm.cheek, onRight(arm.skirt), body.low),
    head: [15 - 5 * sob, 5 * Math.sin(t * TURN), 7],
    chest: [6 - 4 * sob, 0, 3],
    shift: [0, 0.004 * sob, 0],
  };
};

export default {
  [ANIMATION_DB_ID.tzz_shuhuifu_kuqi]: clip(4, sobbing, 72),
  [ANIMATION_DB_ID.tzz_shuhuifu_huoqu01]: gesture(2.2, [
    [0.5, together(arms.chest, body.up)],
    [1.1, together(arms.open, body.tiptoe)],
    [1.7, together(arms.open, body.lean)],
  ]),
  [ANIMATION_DB_ID.tzz_shuhuifu_huoqu02]: gesture(2, [
    [0.5, together(arms.open, body.up)],
    [1.2, together(arms.chest, body.lean)],
  ]),
} satisfies Record<string, ClipFile>;
