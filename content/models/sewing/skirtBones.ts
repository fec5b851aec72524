/** Bones on which a skirt swings: eight chains around the hips. */
import { ANKLE, placeOf, type Skeleton } from '../doll/bones';
import { shares, trunkWeights } from '../doll/weights';
import { clamp, mix, smooth, TURN } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import type { BoneShare, Shape } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';

const CHAINS = 8;
const JOINTS = 3;
const TOP = 0.9;
const bone = (chain: number, joint: number) => `qb_${(chain + CHAINS) % CHAINS}_${joint + 1}`;

/** The bones for a skirt that ends at the height `hem`, and is as wide as `radius` there. */
export function skirtBones(hem: number, radius: number): Skeleton {
  const joints = ringOf(CHAINS, (angle, chain) =>
    Array.from({ length: JOINTS }, (_, joint) => {
      const share = joint / JOINTS;
      const far = mix(0.09, radius, Math.sqrt(share));
      const place = v(Math.sin(angle) * far, mix(TOP, hem, share), Math.cos(angle) * far);
      return [bone(chain, joint), { place, parent: joint ? bone(chain, joint - 1) : 'Bip001 Pelvis' }] as const;
    }),
  );
  return Object.fromEntries(joints.flat());
}

const HIP = placeOf('Bip001 L Thigh').y;
const KNEE = placeOf('Bip001 L Calf').y;

/**
 * How much each thigh moves a place of a narrow skirt. Below the knee the thighs have less and less influence, so that
 * the cloth falls back towards the feet, like the shins.
 */
function thighShares({ x, y }: Vector3, cling: number): BoneShare[] {
  const belowKnee = (clamp((y - ANKLE) / (KNEE - ANKLE)) * (HIP - KNEE)) / (HIP - y);
  const share = cling * (y < KNEE ? belowKnee : smooth(0.835, 0.755, y));
  const left = smooth(-0.04, 0.04, x);
  const both: BoneShare[] = [
    ['Bip001 L Thigh', share * left],
    ['Bip001 R Thigh', share * (1 - left)],
  ];
  return both.filter(([, own]) => own > 0);
}

/** The waist stays with the hips, the hem swings. `cling` is how much the cloth moves with the thighs. */
export function hangFromHips(shape: Shape, hem: number, cling = 0): Shape {
  return shape.lead((place) => {
    const { x, y, z } = place;
    if (y > 0.945) return trunkWeights(place);
    const spine = smooth(0.865, 0.945, y);
    const along = clamp((TOP - y) / (TOP - hem)) * JOINTS;
    const turn = (Math.atan2(x, z) / TURN) * CHAINS;
    const chain = Math.floor(turn);
    const side = turn - chain;
    const joints: BoneShare[] = [
      ['Bip001 Pelvis', (1 - clamp(along)) * (1 - spine)],
      ['Bip001 Spine', spine],
    ];
    for (const joint of [1, 2]) {
      const own = joint === JOINTS - 1 ? clamp(along - joint + 1) : clamp(1 - Math.abs(along - joint));
      joints.push(
        [bone(chain, joint), own * (1 - side) * (1 - spine)],
        [bone(chain + 1, joint), own * side * (1 - spine)],
      );
    }
    const thighs = thighShares(place, cling);
    const free = thighs.reduce((left, [, share]) => left - share, 1);
    // A place has at most four bones, and the thighs must keep their full shares.
    const swinging = shares(shares(joints).slice(0, 4 - thighs.length));
    return shares([...thighs, ...swinging.map(([name, share]): BoneShare => [name, share * free])]);
  });
}
