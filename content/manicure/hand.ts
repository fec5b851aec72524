/**
 * The hand on which nails are done. A guest lays it on the table, so the fingers point towards the player.
 *
 * 0, 0 is between the knuckles; all values are in design pixels, y points down. Drawing, nail places, ring places and
 * masks all follow from the joints below.
 */
import { between, clamp, mix, smoothWay } from '../models/shape/numbers';

export type Joint = readonly [x: number, y: number, radius: number];

/** From the wrist to the tip. The order is that of the nail slots, which count from 1. */
export const fingers = {
  thumb: [
    [-44, -266, 44],
    [-132, -180, 44],
    [-204, -98, 35],
    [-238, -34, 32],
    [-250, 6, 28],
  ],
  index: [
    [-34, -290, 42],
    [-88, -88, 46],
    [-130, 46, 35.5],
    [-153, 134, 33],
    [-169, 202, 28],
  ],
  middle: [
    [-8, -294, 44],
    [-21, -74, 46],
    [-34, 78, 36],
    [-41, 178, 33.5],
    [-45, 254, 28.5],
  ],
  ring: [
    [20, -294, 42],
    [45, -84, 44],
    [68, 60, 35],
    [82, 150, 32.5],
    [92, 220, 28],
  ],
  little: [
    [36, -288, 40],
    [94, -172, 44],
    [114, -108, 40],
    [154, -12, 30.5],
    [180, 58, 28.5],
    [197, 112, 24.5],
  ],
} as const satisfies Record<string, readonly Joint[]>;
export const fingerList: readonly (readonly Joint[])[] = Object.values(fingers);

/** The forearm continues beyond the top edge of the tallest screen. */
export const forearm: readonly Joint[] = [
  [2, -280, 62],
  [4, -356, 62],
  [8, -520, 74],
  [12, -700, 88],
  [16, -1000, 104],
];

/** How far a place is outside the hand, and how thick the hand is there. */
interface Depth {
  /** Negative inside. */
  readonly out: number;
  readonly thickness: number;
}

interface Bone {
  readonly from: Joint;
  readonly to: Joint;
}
const bonesOf = (joints: readonly Joint[]): Bone[] => joints.slice(1).map((to, i) => ({ from: joints[i]!, to }));

/** The pieces of a smooth line from one joint to the next. */
const STEPS = 6;
/** A smooth line through the joints, so that fingers bend softly. */
function rounded(joints: readonly Joint[]): Joint[] {
  const line: Joint[] = [];
  for (let i = 0; i + 1 < joints.length; i++) {
    const a = joints[Math.max(0, i - 1)]!;
    const b = joints[i]!;
    const c = joints[i + 1]!;
    const d = joints[Math.min(joints.length - 1, i + 2)]!;
    for (let step = 0; step < STEPS; step++) {
      const at = (axis: 0 | 1 | 2) => smoothWay(a[axis], b[axis], c[axis], d[axis], step / STEPS);
      line.push([at(0), at(1), at(2)]);
    }
  }
  return [...line, joints.at(-1)!];
}

const limbs = [...fingerList, forearm].map((joints) => bonesOf(rounded(joints)));

function depthOfBone({ from, to }: Bone, x: number, y: number): Depth {
  const dx = to[0] - from[0];
  const dy = to[1] - from[1];
  const t = clamp(((x - from[0]) * dx + (y - from[1]) * dy) / (dx * dx + dy * dy));
  const thickness = mix(from[2], to[2], t);
  return { out: Math.hypot(x - from[0] - dx * t, y - from[1] - dy * t) - thickness, thickness };
}

/** How softly the fingers join: more on the back of the hand, less at the webs between them. */
const softnessAt = (y: number) => 15 + 39 * clamp((-60 - y) / 160);

function depthOfLimb(limb: readonly Bone[], x: number, y: number): Depth {
  const depths = limb.map((bone) => depthOfBone(bone, x, y));
  return depths.reduce((nearest, depth) => (depth.out < nearest.out ? depth : nearest));
}

/** Where both limbs are near, one flows into the other. */
function joined(one: Depth, other: Depth, softness: number): Depth {
  const share = clamp(0.5 + (0.5 * (one.out - other.out)) / softness);
  return {
    out: mix(one.out, other.out, share) - softness * share * (1 - share),
    thickness: mix(one.thickness, other.thickness, share),
  };
}

export function depthAt(x: number, y: number): Depth {
  const softness = softnessAt(y);
  return limbs.map((limb) => depthOfLimb(limb, x, y)).reduce((one, other) => joined(one, other, softness));
}

/** A nail or a ring on its finger. The turn is in degrees, and 0 points down. */
export interface Place {
  readonly x: number;
  readonly y: number;
  readonly turn: number;
  /** Compared with that of the middle finger. */
  readonly scale: number;
}

/** How many degrees a line between two places is turned; 0 points down. */
export const turnOf = (from: Joint, to: Joint) => (Math.atan2(from[0] - to[0], to[1] - from[1]) * 180) / Math.PI;

export const nailPlaces: readonly Place[] = fingerList.map((joints) => {
  const [before, tip] = joints.slice(-2) as [Joint, Joint];
  const [x, y] = between(before, tip, 0.86);
  return { x, y, turn: turnOf(before, tip), scale: tip[2] / 27 };
});

/** Rings are between the web and the next joint; on the thumb they are between its joints. */
export const ringPlaces: readonly Place[] = fingerList.map((joints) => {
  const [from, to] = joints.slice(-4, -2) as [Joint, Joint];
  const [x, y, radius] = between(from, to, joints === fingers.thumb ? 0.72 : 0.76);
  return { x, y, turn: turnOf(from, to), scale: radius / 38 };
});
