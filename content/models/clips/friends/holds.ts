/**
 * How friends hold the things of the new year, and how their hands are turned then: the props are made to fit. Like the
 * acts, these poses are written for the friend on the left, whose far arm is the right one.
 */
import { Quaternion } from 'three';
import { mirroredPose, onBothSides } from '../gesture';
import { onRight, together } from '../moves';
import type { BoneName, Pose } from '../pose';
import { leftHand } from '../reaching';
import { rotation } from '../rotation';

const fist = { left: { fingersL: [0, 0, -96] }, right: { fingersR: [0, 0, 96] } } satisfies Record<string, Pose>;

export const holds = {
  /** A scroll hangs from the far hand. */
  scroll: together(onRight(leftHand([0.215, 1.32, 0.13], [-0.2, 1, 0.1], [0, 0, 1])), fist.right),
  /** A lantern hangs from a rod in the far hand. */
  lantern: together(onRight(leftHand([0.17, 1.08, 0.19], [0.3, 0.3, 1], [-1, 0, 0.3])), fist.right),
  /** A sign is shown in the far hand, beside the face. */
  sign: together(onRight(leftHand([0.21, 1.14, 0.14], [0, 1, 0.1], [0, 0, 1])), fist.right),
  /** Something small lies on the near hand. */
  onPalm: leftHand([0.1, 1.02, 0.22], [0.1, 0.15, 1], [0, 1, 0]),
  /** One thing in each hand, held out. */
  both: together(onBothSides(leftHand([0.14, 1.06, 0.2], [-0.2, 1, 0.5], [-0.4, 0, 1])), fist.left, fist.right),
} satisfies Record<string, Pose>;
export type Hold = keyof typeof holds;

const ARM_CHAIN = ['collar', 'arm', 'elbow', 'hand'] as const;
/** How a hand is turned in a hold, seen from the shoulders. For the friend on the right everything is mirrored. */
export function turnOfHand(hold: Hold, hand: 'L' | 'R', isRightFriend: boolean): Quaternion {
  const pose: Pose = isRightFriend ? mirroredPose(holds[hold]) : holds[hold];
  return ARM_CHAIN.reduce((turn, joint) => {
    const bone: BoneName = `${joint}${hand}`;
    return turn.multiply(rotation(pose[bone] ?? [0, 0, 0], bone));
  }, new Quaternion());
}
