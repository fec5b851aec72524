/** Brings a hand to a place, even while the figure bends or turns her back. */
import { MathUtils, Matrix4, Quaternion, Vector4 } from 'three';
import type { Triple } from '../../../../../src/tables/types';
import { ARM, placeOf, type Side } from '../../../doll/bones';
import { smooth, TURN } from '../../../shape/numbers';
import type { Vector3 } from '../../../shape/vectors';
import { onRight } from '../../moves';
import type { BoneName, Pose, Turn } from '../../pose';
import { leftHand, turnOf } from '../../reaching';
import { rotation } from '../../rotation';

/** Bones that hang on each other, from the first one outwards. */
export type Chain = readonly (readonly [BoneName, string])[];
/** From the hips to the shoulders. */
const BACK: Chain = [
  ['spine', 'Bip001 Spine'],
  ['chest', 'Bip001 Spine1'],
];
const JOINTS = ['arm', 'elbow', 'hand'] as const;
const GRIP = 45;

/** How a pose moves what hangs on the end of a chain. */
export function movedBy(pose: Pose, chain: Chain): Matrix4 {
  const moved = new Matrix4();
  for (const [bone, name] of chain) {
    const { x, y, z } = placeOf(name);
    moved
      .multiply(new Matrix4().makeTranslation(x, y, z))
      .multiply(new Matrix4().makeRotationFromQuaternion(rotation(pose[bone] ?? [0, 0, 0], bone)))
      .multiply(new Matrix4().makeTranslation(-x, -y, -z));
  }
  return moved;
}

const mirrored = ([x, y, z]: Triple) => [-x, y, z] as const;

/**
 * The pose with a hand at a place, seen from the middle between the feet. `share` is how far the hand has moved from
 * its place in the pose to the new one.
 */
export function reaching(
  pose: Pose,
  side: Side,
  [wrist, fingers, palm]: readonly [Vector3, Vector3, Vector3],
  share: number,
): Pose {
  if (share <= 0) return pose;
  const back = movedBy(pose, BACK).invert();
  const goal = wrist.clone().applyMatrix4(back).toArray();
  const along = fingers.clone().transformDirection(back).toArray();
  const out = palm.clone().transformDirection(back).toArray();
  const held =
    side === 'L'
      ? withForearm(leftHand(goal, along, out))
      : onRight(withForearm(leftHand(mirrored(goal), mirrored(along), mirrored(out))));
  const turns = JOINTS.map((joint): readonly [BoneName, Turn] => {
    const bone: BoneName = `${joint}${side}`;
    return [bone, between(pose[bone] ?? [0, 0, 0], held[bone]!, share, bone)];
  });
  const curled = (side === 'L' ? -GRIP : GRIP) * share;
  return {
    ...pose,
    [`collar${side}`]: [0, 0, 0],
    [`fingers${side}`]: [0, 0, curled],
    ...Object.fromEntries(turns),
  };
}

/** A hand turns at most this far outwards, and from there only inwards. */
const OUTWARDS = (TURN * 5) / 12;
/** Half of a hand's turn around its arm comes from the forearm. */
function withForearm(pose: Pose): Pose {
  const forearm = rotation(pose.elbowL!, 'elbowL');
  const hand = rotation(pose.handL!, 'handL');
  const { x, y, z, w } = hand;
  const around = 2 * Math.atan2(ARM.dot({ x, y, z }), w);
  const half = new Quaternion().setFromAxisAngle(
    ARM,
    (OUTWARDS - MathUtils.euclideanModulo(OUTWARDS - around, TURN)) / 2,
  );
  return { ...pose, elbowL: turnOf(forearm.multiply(half)), handL: turnOf(hand.premultiply(half.invert())) };
}

/** A joint whose turn is larger than this, as the cosine of its half, lets go instead of bending the wrong way. */
const LETS_GO = 0.3;
/** From one turn to another, past the bone at rest: otherwise a hand would twist around its wrist. */
function between(from: Turn, to: Turn, share: number, bone: BoneName): Turn {
  const numbersOf = (turn: Turn) => {
    const { x, y, z, w } = rotation(turn, bone);
    return new Vector4(x, y, z, w).multiplyScalar(w < 0 ? -1 : 1);
  };
  const end = numbersOf(to);
  const { x, y, z, w } = numbersOf(from)
    .lerp(end, share * smooth(0, LETS_GO, end.w))
    .normalize();
  return turnOf(new Quaternion(x, y, z, w));
}
