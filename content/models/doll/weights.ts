/** Which bones move a place on the doll. Body and clothes follow the same rule, so they never separate. */
import { smooth } from '../shape/numbers';
import type { BoneShare } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';
import { ARM, FOREARM, SHOULDER, SIDES, type Side, UPPER_ARM } from './bones';
import { torso, wholeArm } from './figure';

/** Two shares that differ by less than this are equal. */
const SAME = 1e-6;
/** Smaller shares do not count. */
const LEAST_SHARE = 0.004;

/**
 * Keeps the `most` largest shares, and scales them to add up to 1. Equal ones are sorted by name: where two pieces of
 * cloth meet, their corners have the same shares in the same order, so that rounding does not separate them.
 */
export function shares(all: readonly BoneShare[], most = 4): BoneShare[] {
  const sums = new Map<string, number>();
  for (const [bone, share] of all) if (share > LEAST_SHARE) sums.set(bone, (sums.get(bone) ?? 0) + share);
  const strongest = [...sums]
    .sort(([one, a], [other, b]) => (Math.abs(a - b) > SAME ? b - a : one < other ? -1 : 1))
    .slice(0, most);
  const total = strongest.reduce((sum, [, share]) => sum + share, 0) || 1;
  return strongest.map(([bone, share]) => [bone, share / total]);
}

export function bodyWeights(place: Vector3): BoneShare[] {
  const side = v(Math.abs(place.x), place.y, place.z);
  const isNearArm = side.x > 0.05 && side.y > 0.7;
  const asArm = isNearArm ? smooth(-0.016, 0.016, torso(side.x, side.y, side.z) - wholeArm(side.x, side.y, side.z)) : 0;
  return shares([...scaled(armWeights(side, place.x >= 0 ? 'L' : 'R'), asArm), ...scaled(trunk(place), 1 - asArm)]);
}
/** The weights for anything that touches no arm. */
export const trunkWeights = (place: Vector3) => shares(trunk(place));

export const scaled = (list: readonly BoneShare[], factor: number) =>
  factor > 0 ? list.map(([bone, share]): BoneShare => [bone, share * factor]) : [];

function armWeights(place: Vector3, side: Side): BoneShare[] {
  const down = place.clone().sub(SHOULDER).dot(ARM);
  const wrist = UPPER_ARM + FOREARM;
  const upper = smooth(-0.018, 0.022, down);
  const lower = smooth(UPPER_ARM - 0.022, UPPER_ARM + 0.022, down);
  const hand = smooth(wrist - 0.012, wrist + 0.012, down);
  // The thumb stays with the hand when the fingers close.
  const isThumb = down - wrist <= 0.0465 && place.z + 0.006 >= 0.0212;
  const fingers = isThumb ? 0 : smooth(wrist + 0.026, wrist + 0.04, down);
  return [
    [`Bip001 ${side} Clavicle`, 1 - upper],
    [`Bip001 ${side} UpperArm`, upper * (1 - lower)],
    [`Bip001 ${side} Forearm`, lower * (1 - hand)],
    [`Bip001 ${side} Hand`, hand * (1 - fingers)],
    [`Bip001 ${side} Finger1`, hand * fingers],
  ];
}

function trunk({ x, y, z }: Vector3): BoneShare[] {
  const spine = smooth(0.865, 0.945, y);
  const chest = smooth(0.98, 1.08, y);
  const neck = smooth(1.18, 1.22, y);
  const head = smooth(1.235, 1.275, y);
  const collar = smooth(0.03, 0.085, Math.abs(x)) * smooth(1.1, 1.17, y) * 0.6 * (1 - neck);
  const thigh = smooth(0.835, 0.755, y);
  const calf = smooth(0.465, 0.415, y);
  const foot = smooth(0.098, 0.07, y);
  const toes = foot * smooth(0.036, 0.058, z);
  const left = smooth(-0.012, 0.012, x);
  const legs = SIDES.flatMap((side): BoneShare[] => {
    const own = side === 'L' ? left : 1 - left;
    return [
      [`Bip001 ${side} Thigh`, own * thigh * (1 - calf)],
      [`Bip001 ${side} Calf`, own * calf * (1 - foot)],
      [`Bip001 ${side} Foot`, own * foot * (1 - toes)],
      [`Bip001 ${side} Toe0`, own * toes],
    ];
  });
  return [
    ['Bip001 Pelvis', (1 - spine) * (1 - thigh)],
    ['Bip001 Spine', spine * (1 - chest)],
    ['Bip001 Spine1', chest * (1 - neck) * (1 - collar)],
    [`Bip001 ${x >= 0 ? 'L' : 'R'} Clavicle`, chest * (1 - neck) * collar],
    ['Bip001 Neck', neck * (1 - head)],
    ['Bip001 Head', head],
    ...legs,
  ];
}
