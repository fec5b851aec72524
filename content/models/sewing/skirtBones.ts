/** Bones on which a skirt swings: eight chains around the hips. */
import { placeOf, type Skeleton } from '../doll/bones';
import { armless } from '../doll/figure';
import { scaled, shares, trunkWeights } from '../doll/weights';
import { clamp, mix, smooth, TURN } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import type { BoneShare, Shape } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';

const CHAINS = 8;
const JOINTS = 3;
const TIP = JOINTS - 1;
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

export const KNEE = placeOf('Bip001 L Calf').y;

/** The bones on which a skirt of this length swings: the tips of two chains, and above them more and more the hips. */
function swingShares({ x, y, z }: Vector3, hem: number): BoneShare[] {
  const spine = smooth(0.865, 0.945, y);
  const tip = mix(TOP, hem, TIP / JOINTS);
  const swing = clamp((TOP - y) / (TOP - tip)) * (1 - spine);
  const turn = (Math.atan2(x, z) / TURN) * CHAINS;
  const chain = Math.floor(turn);
  const side = turn - chain;
  return [
    ['Bip001 Spine', spine],
    ['Bip001 Pelvis', 1 - spine - swing],
    [bone(chain, TIP), swing * (1 - side)],
    [bone(chain + 1, TIP), swing * side],
  ];
}

const sumOf = (list: readonly BoneShare[]) => list.reduce((sum, [, share]) => sum + share, 0);

/**
 * A leg that moves cloth less than this does not count: it would take the place of a bone on which the cloth swings,
 * and tear it from its neighbour.
 */
const LEAST_LEG = 0.03;
interface BodyShares {
  readonly hips: readonly BoneShare[];
  readonly legs: readonly BoneShare[];
}
/** The bones that move a place of a skirt with the body. `room` is its distance from the skin. */
function bodyShares({ x, y, z }: Vector3, room: number, isNarrow: boolean): BodyShares {
  const spine = smooth(0.865, 0.945, y);
  // Behind her the cloth hangs from the seat, and passes to the thighs further down.
  const seat = 0.05 * smooth(0, -0.05, z);
  const legs = smooth(0.835 - seat, 0.755 - seat, y);
  // The shins take narrow cloth beside and behind them along. In front it would open between them.
  const shins = smooth(KNEE + 0.2, KNEE - 0.2, y);
  const calf = isNarrow ? shins * smooth(1, 0, Math.cos(Math.atan2(x, z))) : 0;
  // The farther away the cloth is, and between the shins, the softer it passes from one leg to the other.
  const middle = Math.max(0.005 + 0.25 * room, 0.1 * shins);
  const left = smooth(-middle, middle, x);
  // Cloth goes from thigh to shin on one leg first, so that it never needs more than three of these bones.
  const rightCalf = Math.min(calf, 1 - left);
  const leftCalf = calf - rightCalf;
  // Below the knee the thighs have less and less influence, so that the cloth falls back towards the feet.
  const thighs = legs * smooth(0, KNEE, y);
  return {
    hips: [
      ['Bip001 Spine', spine],
      ['Bip001 Pelvis', 1 - spine - legs],
    ],
    legs: [
      ['Bip001 L Thigh', thighs * (left - leftCalf)],
      ['Bip001 R Thigh', thighs * (1 - left - rightCalf)],
      ['Bip001 L Calf', legs * leftCalf],
      ['Bip001 R Calf', legs * rightCalf],
    ],
  };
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
    const reach = TOP - y;
    // Cloth lets go of her soon, so that it does not bend where it leaves the leg.
    const close = room < reach ? (1 - room / reach) ** 1.4 : 0;
    const body = bodyShares(place, room, isNarrow);
    const hips = scaled(body.hips, close);
    const legs = scaled(body.legs, close).filter(([, share]) => share > LEAST_LEG);
    const swing = scaled(swingShares(place, hem), 1 - sumOf(hips) - sumOf(legs));
    // A place has at most four bones. If others that drop out changed the shares of the legs, the cloth would crack.
    return shares([...legs, ...scaled(shares([...hips, ...swing], 4 - legs.length), 1 - sumOf(legs))]);
  });
}
