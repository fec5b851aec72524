/**
 * The clapping game. The doll claps her own hands, then raises one for the player: it is highest in the middle of its
 * clip, where the game stops it.
 */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture, onBothSides } from './gesture';
import { arm, body, onRight, together } from './moves';
import type { Pose } from './pose';
import { leftHand } from './reaching';
import { stand } from './stand';

/** Between two claps the doll's hands wait in front of her, a little apart. */
const ready = onBothSides(leftHand([0.1, 1.02, 0.17], [-0.1, 0.9, 0.45], [-1, 0.1, 0.3]));
const ownClap = onBothSides(leftHand([0.02, 1.08, 0.19], [-0.05, 0.95, 0.3], [-1, 0, 0]));
const waiting = (share: number): Pose => ({ ...stand(share), ...ready });

/** The palm of the left hand, held out to the player beside the face, where it looks large. */
const palm = (x: number, y: number, z: number, lean: number) => leftHand([x, y, z], [lean, 1, -0.1], [0, 0.1, 1]);
const highFive = palm(0.31, 1.33, 0.12, 0.35);
const ahead = palm(0.3, 1.2, 0.2, 0.3);
const aside = palm(0.37, 1.26, 0.07, 0.5);
const above = palm(0.2, 1.45, 0.03, 0.15);
const lookUp: Pose = { head: [-8, 6, 5] };

const clap = (...poses: readonly Pose[]) => gesture(1, [[0.5, together(...poses)]], waiting);
/** The same with the right hand. */
const rightClap = (pose: Pose, ...more: readonly Pose[]) => clap(onRight(pose), ...more);

export default {
  [MODEL_ANIM.PAISHOU_IDLE]: clap(ownClap, { head: [5, 0, 3] }),
  [MODEL_ANIM.PAISHOU01]: rightClap(highFive, arm.hip, body.leanAway),
  [MODEL_ANIM.PAISHOU02]: clap(highFive, onRight(arm.hip), body.lean),
  [MODEL_ANIM.PAISHOU03]: clap(ahead, onRight(arm.skirt), body.tiptoe),
  [MODEL_ANIM.PAISHOU04]: clap(aside, onRight(arm.cheek), body.lean),
  [MODEL_ANIM.PAISHOU05]: rightClap(ahead, arm.hip, body.tiptoe),
  [MODEL_ANIM.PAISHOU06]: rightClap(highFive, arm.out, body.leapt, lookUp),
  [MODEL_ANIM.PAISHOU07]: rightClap(above, arm.skirt, body.tiptoe, lookUp),
  [MODEL_ANIM.PAISHOU08]: clap(aside, onRight(arm.hip), body.legBack),
  [MODEL_ANIM.PAISHOU09]: rightClap(aside, arm.out, body.leapt, body.legBack),
} satisfies Record<string, ClipFile>;
