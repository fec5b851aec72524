/** The doll raises her wand and turns around once, while a camera flies around her; she keeps looking into it. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { smooth } from '../shape/numbers';
import { gesture } from './gesture';
import { arm, body, onRight, together } from './moves';
import { stand } from './stand';

export const MAGIC_SECONDS = 2.833;
/** How far the doll and the camera have turned at a fraction of the time, in degrees. */
export const magicTurn = (share: number) => 360 * smooth(0, 1, share);

const raised = onRight(arm.up);
export default {
  [MODEL_ANIM.ZHUAN_SHEN]: gesture(
    MAGIC_SECONDS,
    [
      [0.5, together(onRight(arm.chest), arm.hip, body.crouch)],
      [1.1, together(raised, arm.out, body.up)],
      [2.3, together(raised, arm.out, body.tiptoe)],
      [MAGIC_SECONDS, together(raised, arm.hip, body.lean)],
    ],
    (share) => ({ ...stand(share), root: [0, magicTurn(share), 0] }),
  ),
} satisfies Record<string, ClipFile>;
