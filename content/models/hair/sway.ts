/** The bones on which hair swings behind the doll. */
import type { Skeleton } from '../doll/bones';
import { shares } from '../doll/weights';
import { clamp, smooth } from '../shape/numbers';
import { type BoneShare, Shape } from '../shape/Shape';
import { mirrored, type Vector3, v } from '../shape/vectors';
import { HAIR_HOLDER, TAIL_HOLDER } from '../wardrobe/swing';

const bone = (chain: string, joint: number) => `tf_${chain}${joint + 1}`;

function chain(name: string, places: readonly Vector3[], holder: string): Skeleton {
  return Object.fromEntries(
    places.map((place, joint) => [bone(name, joint), { place, parent: joint ? bone(name, joint - 1) : holder }]),
  );
}

// Long hair: three chains that start between the shoulders, so that it does not turn with the head.
const heights = [1.12, 0.99, 0.86];
const down = (x: number, z: number) => heights.map((y) => v(x, y, z));
export const hangingBones: Skeleton = {
  [HAIR_HOLDER]: { place: v(0, 1.12, -0.02), parent: 'Bip001 Spine1' },
  ...chain('b', down(0, -0.13), HAIR_HOLDER),
  ...chain('l', down(0.14, 0.04), HAIR_HOLDER),
  ...chain('r', down(-0.14, 0.04), HAIR_HOLDER),
};
export function hangingWeights({ x, y, z }: Vector3): BoneShare[] {
  const head = smooth(1.02, 1.2, y);
  const low = smooth(1.08, 0.95, y);
  const end = smooth(0.95, 0.82, y);
  const front = smooth(-0.07, 0, z);
  const left = smooth(-0.03, 0.03, x);
  const joints = (name: string, share: number): BoneShare[] => [
    [bone(name, 0), share * (1 - low)],
    [bone(name, 1), share * low * (1 - end)],
    [bone(name, 2), share * low * end],
  ];
  return shares([
    ['Bip001 Head', head],
    ...joints('b', (1 - head) * (1 - front)),
    ...joints('l', (1 - head) * front * left),
    ...joints('r', (1 - head) * front * (1 - left)),
  ]);
}

/** Tails and braids: a chain each, which starts where it is tied. */
interface Tail {
  readonly bones: Skeleton;
  readonly lead: (shape: Shape) => Shape;
}
export function tail(name: string, places: readonly Vector3[]): Tail {
  const lead = (shape: Shape) =>
    shape.lead((place) => {
      // How far down the chain the place is, counted in joints.
      let along = 0;
      let nearest = Number.POSITIVE_INFINITY;
      for (const [joint, from] of places.slice(0, -1).entries()) {
        const way = places[joint + 1]!.clone().sub(from);
        const share = clamp(place.clone().sub(from).dot(way) / way.lengthSq());
        const distance = from.clone().addScaledVector(way, share).distanceTo(place);
        if (distance < nearest) [along, nearest] = [joint + share, distance];
      }
      const joint = Math.floor(along);
      const next = along - joint;
      const last = places.length - 1;
      return shares([
        [joint ? bone(name, joint) : 'Bip001 Head', 1 - next],
        [bone(name, Math.min(joint + 1, last)), next],
      ]);
    });
  return {
    bones: { [TAIL_HOLDER]: { place: v(0, 1.4, -0.02), parent: 'Bip001 Head' }, ...chain(name, places, TAIL_HOLDER) },
    lead,
  };
}
/** A tail on each side. Both are given by the places and the shape of the left one. */
export function twoTails(places: readonly Vector3[]): Tail {
  const left = tail('l', places);
  const right = tail('r', places.map(mirrored));
  return {
    bones: { ...left.bones, ...right.bones },
    lead: (shape) => Shape.join(left.lead(shape), right.lead(shape.twin())),
  };
}
