/** Bones on which a skirt swings: eight chains around the hips. */
import { ANKLE, placeOf, type Skeleton } from '../doll/bones';
import { armless } from '../doll/figure';
import { scaled, shares, trunkWeights } from '../doll/weights';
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
export const KNEE = placeOf('Bip001 L Calf').y;

/** The bones on which a skirt of this length swings. The waist stays with the hips. */
function swingShares({ x, y, z }: Vector3, hem: number): BoneShare[] {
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
  return joints;
}

/** Below the knee the thighs have less and less influence, so that the cloth falls back towards the feet. */
const belowKnee = (y: number) => (y < KNEE ? (clamp((y - ANKLE) / (KNEE - ANKLE)) * (HIP - KNEE)) / (HIP - y) : 1);

/** The bones that move a place of a skirt with the body. `room` is its distance from the skin. */
function bodyShares({ x, y, z }: Vector3, room: number, isNarrow: boolean): BoneShare[] {
  const spine = smooth(0.865, 0.945, y);
  // Behind her the cloth hangs from the seat, and passes to the thighs further down.
  const seat = 0.05 * smooth(0, -0.05, z);
  const legs = smooth(0.835 - seat, 0.755 - seat, y);
  // The shins take narrow cloth beside and behind them along. In front it would open between them at each step.
  const shins = smooth(KNEE + 0.08, KNEE - 0.08, y);
  const calf = isNarrow ? shins * smooth(0.95, 0.6, Math.cos(Math.atan2(x, z))) : 0;
  const thigh = (1 - calf) * belowKnee(y);
  // The farther away the cloth is, and between the shins, the softer it passes from one leg to the other.
  const middle = Math.max(0.005 + 0.25 * room, 0.06 * shins);
  const left = smooth(-middle, middle, x);
  return [
    ['Bip001 Spine', spine],
    ['Bip001 Pelvis', 1 - spine - legs],
    ['Bip001 L Thigh', legs * left * thigh],
    ['Bip001 R Thigh', legs * (1 - left) * thigh],
    ['Bip001 L Calf', legs * left * calf],
    ['Bip001 R Calf', legs * (1 - left) * calf],
  ];
}

/**
 * Cloth swings where it has room, and moves with the body where a lifted leg would come through. If it is narrow below
 * the knees, it follows the shins as well.
 */
export function hangFromHips(shape: Shape, hem: number, isNarrow = false): Shape {
  return shape.lead((place) => {
    const { x, y, z } = place;
    if (y > 0.945) return trunkWeights(place);
    const room = Math.max(0, armless(x, y, z));
    const reach = TOP - Math.max(y, KNEE);
    const close = room < reach ? 1 - room / reach : 0;
    const body = scaled(bodyShares(place, room, isNarrow), close);
    const free = body.reduce((left, [, share]) => left - share, 1);
    return shares([...body, ...scaled(swingShares(place, hem), free)]);
  });
}
