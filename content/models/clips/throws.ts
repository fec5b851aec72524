/** Sorting waste: the doll holds a thing in her right hand, and throws it into a bin in front of her. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture } from './gesture';
import { arm, onRight, together } from './moves';
import type { Pose } from './pose';
import { leftHand } from './reaching';
import { stand } from './stand';

/** The thing leaves the hand in this frame of the throw, at 30 frames per second. */
const RELEASE = 15;
const LAST = 39;
const at = (frame: number) => frame / 30;

const held = onRight(leftHand([0.23, 1.1, 0.18], [0.1, 0.5, 1], [-0.5, 1, 0]));
const holding = (share: number): Pose => ({ ...stand(share), ...held });

const swungDown = onRight(leftHand([0.08, 0.95, 0.26], [0, -0.6, 1], [0, -1, -0.6]));

/** `turn` is how many degrees the doll turns to the bin. */
const thrown = (turn: number) =>
  gesture(
    at(LAST),
    [
      [at(9), together(onRight(leftHand([0.2, 1.3, -0.1], [0.2, 1, -0.4], [0, 0.3, 1])), { chest: [-6, -turn, 0] })],
      [
        at(RELEASE),
        together(onRight(leftHand([0.12, 1.2, 0.28], [0, 0.35, 1], [0, -1, 0.35])), arm.out, {
          chest: [8, turn, 0],
          head: [8, turn / 2, 0],
        }),
      ],
      [at(21), together(swungDown, { chest: [14, turn, 0] })],
      [at(28), together(swungDown, { chest: [12, turn, 0] })],
    ],
    holding,
  );

export default {
  [MODEL_ANIM.LAJI_IDLE]: gesture(4, [], holding),
  [MODEL_ANIM.LAJI_1]: thrown(-14),
  [MODEL_ANIM.LAJI_2]: thrown(14),
} satisfies Record<string, ClipFile>;
