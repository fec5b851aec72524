/** Bones on which hanging hair swings behind her: three chains that start between her shoulders. */
import type { Skeleton } from '../doll/bones';
import { smooth } from '../shape/numbers';
import type { BoneShare } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';
import { shares } from '../doll/weights';
import { HAIR_HOLDER } from '../wardrobe/swing';


const heights = [1.12, 0.99, 0.86];
const chains = { b: v(0, 0, -0.13), l: v(0.14, 0, 0.04), r: v(-0.14, 0, 0.04) };
const bone = (chain: string, joint: number) => `tf_${chain}${joint + 1}`;

export const hangingBones: Skeleton = {
  [HAIR_HOLDER]: { place: v(0, 1.12, -0.02), parent: 'Bip001 Spine1' },
  ...Object.fromEntries(
    Object.entries(chains).flatMap(([chain, { x, z }]) =>
      heights.map((y, joint) => [
        bone(chain, joint),
        { place: v(x, y, z), parent: joint ? bone(chain, joint - 1) : HAIR_HOLDER },
      ]),
    ),
  ),
};

export function hangingWeights({ x, y, z }: Vector3): BoneShare[] {
  const head = smooth(1.02, 1.2, y);
  const low = smooth(1.08, 0.95, y);
  const end = smooth(0.95, 0.82, y);
  const front = smooth(-0.07, 0, z);
  const left = smooth(-0.03, 0.03, x);
  const chain = (name: string, share: number): BoneShare[] => [
    [bone(name, 0), share * (1 - low)],
    [bone(name, 1), share * low * (1 - end)],
    [bone(name, 2), share * low * end],
  ];
  return shares([
    ['Bip001 Head', head],
    ...chain('b', (1 - head) * (1 - front)),
    ...chain('l', (1 - head) * front * left),
    ...chain('r', (1 - head) * front * (1 - left)),
  ]);
}
