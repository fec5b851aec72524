/** Keeps the doll's hands out of her skirt, however wide it is. */
import { Quaternion, type Vector3 } from 'three';
import { inHand, placeOf, SIDES, SIGN, type Side } from '../doll/bones';
import { curve, smooth } from '../shape/numbers';
import { mirrored } from '../shape/vectors';
import type { BoneName, Pose, Turn } from './pose';
import { rotation } from './rotation';

const WAIST = 0.942;
/** The radius of the widest skirt, by metres below the waist. */
const widest = curve([0, 0.086], [0.04, 0.122], [0.12, 0.18], [0.25, 0.245], [0.4, 0.29], [0.6, 0.33]);

const HIPS = placeOf('Bip001 Pelvis');
/** The bones from the hips to the hand. */
const WAY = [
  ['spine', 'Bip001 Spine'],
  ['chest', 'Bip001 Spine1'],
  ['collar', 'Bip001 L Clavicle'],
  ['arm', 'Bip001 L UpperArm'],
  ['elbow', 'Bip001 L Forearm'],
  ['hand', 'Bip001 L Hand'],
] as const;
/** The largest angle by which an upper arm moves out of the way, in degrees. */
const OUT = 42;
/** Places on her left hand: the middle of the palm and the fingertips. */
const PALM = inHand(0.025, 0);
const TIPS = inHand(0.065, 0);

/** The arm when it has moved a fraction of the way out: the upper arm swings out, and the elbow opens. */
function givingWay(pose: Pose, side: Side, share: number): Pose {
  const [x, y, z, twist = 0]: Turn = pose[`arm${side}`] ?? [0, 0, 0];
  const [pitch, yaw, bend, roll = 0]: Turn = pose[`elbow${side}`] ?? [0, 0, 0];
  return {
    [`arm${side}`]: [x, y, z + SIGN[side] * OUT * share, twist],
    [`elbow${side}`]: [pitch, yaw * (1 - share), bend * (1 - share), roll],
  };
}

/** How deep a hand is in the skirt, which moves with the hips. */
function depthOf(pose: Pose, side: Side): number {
  const own = (place: Vector3) => (side === 'L' ? place : mirrored(place));
  const turn = new Quaternion();
  const at = HIPS.clone();
  let last = HIPS;
  for (const [name, bone] of WAY) {
    const joint = own(placeOf(bone));
    at.add(joint.clone().sub(last).applyQuaternion(turn));
    last = joint;
    const key: BoneName = name === 'spine' || name === 'chest' ? name : `${name}${side}`;
    turn.multiply(rotation(pose[key] ?? [0, 0, 0], key));
  }
  const depths = [PALM, TIPS].map((place) => {
    const { x, y, z } = own(place).clone().sub(last).applyQuaternion(turn).add(at);
    return y > WAIST ? 0 : widest(WAIST - y) - Math.hypot(x, z / 0.92);
  });
  return Math.max(...depths);
}

/** A hand may touch the cloth. */
const TOUCH = 0.003;

/** The smallest fraction, at least `least`, by which an arm must move out so that its hand stays outside the skirt. */
function shareOf(pose: Pose, side: Side, least = 0): number {
  const isOutside = (share: number) => depthOf({ ...pose, ...givingWay(pose, side, share) }, side) <= TOUCH;
  if (isOutside(least)) return least;
  const STEP = 0.05;
  let high = least + STEP;
  while (high < 1 && !isOutside(high)) high += STEP;
  let low = high - STEP;
  for (let step = 0; step < 5; step++) {
    const middle = (low + high) / 2;
    if (isOutside(middle)) high = middle;
    else low = middle;
  }
  return Math.min(high, 1);
}

/** An arm starts to move out this many seconds before it must, and comes back as slowly. */
const EARLY = 0.25;

/** The same movement, given at this many moments, with arms that swing out around the skirt on their way. */
export function besideSkirt(seconds: number, at: (share: number) => Pose, moments: number): (share: number) => Pose {
  const poses = Array.from({ length: moments + 1 }, (_, i) => at(i / moments));
  const reach = Math.ceil((EARLY * moments) / seconds);
  const sides = SIDES.map((side) => {
    const shares = poses.map((pose) => shareOf(pose, side));
    const eased = shares.map((own, i) => {
      // Clips follow each other, so nothing is added at both ends.
      const inside = Math.min(1, i / reach, (moments - i) / reach);
      const first = Math.max(0, i - reach);
      const near = shares.slice(first, i + reach + 1);
      const coming = near.map((share, k) => share * smooth(reach + 1, 0, Math.abs(first + k - i)));
      return Math.max(own, inside * Math.max(...coming));
    });
    return { side, eased };
  });
  const moved = poses.map((pose, i): Pose => {
    const arms = sides.map(({ side, eased }) => {
      const share = eased[i]! && shareOf(pose, side, eased[i]);
      return share > 0 ? givingWay(pose, side, share) : {};
    });
    return Object.assign({}, pose, ...arms);
  });
  return (share) => moved[Math.round(share * moments)]!;
}
