/** The doll packs a customer's order: she holds the gift box, closes it, lifts it and throws it to the customer. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture, onBothSides } from './gesture';
import { arm, body, cheer, onRight, together } from './moves';
import type { Pose } from './pose';
import { leftHand } from './reaching';
import { stand } from './stand';

/** Both hands at the sides of the box, `lift` metres above its place. */
export const hold = (lift = 0) => onBothSides(leftHand([0.125, 0.9 + lift, 0.2], [-0.15, 0.1, 1], [-1, 0, 0]));
const look: Pose = { head: [9, 0, 3] };
const holding = (share: number): Pose => ({ ...stand(share), ...hold(), ...look });

export default {
  [MODEL_ANIM.LIHE_IDLE]: gesture(2, [], holding),
  // The box itself, `rooms/props/presents.ts`, has the same times.
  [MODEL_ANIM.LIHE_CLOSE]: gesture(64 / 30, [
    [0, together(hold(), look)],
    [0.45, together(hold(), { head: [13, 0, -3] })],
    [0.9, together(hold(0.08), body.tiptoe, { head: [-3, 0, 6] })],
    [1.35, together(hold(-0.03), body.crouch, look)],
    [1.55, cheer],
    [1.85, together(arm.wave, onRight(arm.hip), body.lean)],
  ]),
} satisfies Record<string, ClipFile>;
