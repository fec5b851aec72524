/** Writes a gesture as a few poses and their times. The figure moves softly between them, and stands at both ends. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { clamp, smooth } from '../shape/numbers';
import { planted } from './feet';
import { besideSkirt } from './hands';
import { lazyClip } from './lazyClip';
import { type BoneName, bonesOf, clip, type Pose, type Turn } from './pose';
import { breathing, stand } from './stand';
import { walking } from './walking';

export type Keys = readonly (readonly [seconds: number, pose: Pose])[];

/** A movement starts quickly, and ends slowly. */
const soft = (share: number) => smooth(0, 1, share ** 0.88);
function mixed(from: Turn, to: Turn, share: number): Turn {
  const part = (i: number) => (from[i] ?? 0) * (1 - share) + (to[i] ?? 0) * share;
  return [part(0), part(1), part(2), part(3)];
}

const still: Turn = [0, 0, 0];
/** How many seconds later than the rest a part of the body moves, as weight follows a movement; the eyes lead. */
const LATE: Partial<Record<BoneName, number>> = {
  head: -0.05,
  elbowL: 0.045,
  elbowR: 0.045,
  handL: 0.1,
  handR: 0.1,
};
/** All parts start and end together. */
const TOGETHER = 0.35;

/** The time for a step with one foot, in seconds. */
const PACE = 0.26;
/** Above this height, in metres, she does not leap but flies. */
const LEAP = 0.2;

/** `rest` is the pose of all that other poses don't mention. With a key at 0 the gesture starts in that pose. */
export function gesture(seconds: number, keys: Keys, rest = stand): ClipFile {
  const flow = flowing(seconds, keys, rest);
  const moments = Math.ceil(seconds * 20);
  return lazyClip(
    seconds,
    () => clip(seconds, besideSkirt(seconds, onFoot(seconds, keys, flow), moments), moments).tracks,
  );
}

/** A figure that these keys move or turn goes on her own feet, unless she flies. */
export function onFoot(seconds: number, keys: Keys, at: (share: number) => Pose): (share: number) => Pose {
  const flies = keys.some(([, { shift }]) => shift && shift[1] > LEAP);
  const goes = keys.some(([, { root, shift }]) => root?.[1] || shift?.[0] || shift?.[2]);
  return goes && !flies ? walking(seconds, PACE, at) : at;
}

/** The pose at each moment of a gesture, from 0 to 1. */
export function flowing(seconds: number, keys: Keys, rest = stand): (share: number) => Pose {
  const opening: Keys = keys[0]?.[0] === 0 ? [] : [[0, {}]];
  const all: Keys = [...opening, ...keys, [seconds, {}]];
  const bones = bonesOf(...keys.map(([, pose]) => pose));
  const isMoved = keys.some(([, { shift }]) => shift);
  /** The two poses before and after a moment, and how far it is from one to the other. */
  const between = (time: number) => {
    const next = Math.max(
      1,
      all.findIndex(([end]) => end >= time - 1e-9),
    );
    const [start, from] = all[next - 1]!;
    const [end, to] = all[next]!;
    return { from, to, part: soft(clamp((time - start) / (end - start))) };
  };
  return (share) => {
    const now = share * seconds;
    const around = rest(share);
    const turnIn = (pose: Pose, bone: BoneName) => {
      if (pose[bone]) return breathing(pose, share)[bone]!;
      // Where one pose moves a leg, the others say where it stands.
      return around[bone] ?? planted({ ...around, ...pose })[bone] ?? still;
    };
    const turns = bones.map((bone) => {
      const late = (LATE[bone] ?? 0) * smooth(0, TOGETHER, now) * smooth(seconds, seconds - TOGETHER, now);
      const { from, to, part } = between(now - late);
      return [bone, mixed(turnIn(from, bone), turnIn(to, bone), part)];
    });
    const { from, to, part } = between(now);
    const { shift = still } = around;
    const [x, y, z] = mixed(from.shift ?? shift, to.shift ?? shift, part);
    return { ...around, ...Object.fromEntries(turns), ...(isMoved && { shift: [x, y, z] }) };
  };
}

const flipped = ([x, y, z, twist = 0]: Turn): Turn => [x, -y, -z, -twist];
const otherSide = (bone: string) => bone.replace(/[LR]$/, (side) => (side === 'L' ? 'R' : 'L'));

/** The mirror image of a pose. */
export function mirroredPose({ shift, ...turns }: Pose): Pose {
  const bones = Object.entries<Turn>(turns).map(([bone, turn]) => [otherSide(bone), flipped(turn)]);
  return { ...Object.fromEntries(bones), ...(shift && { shift: [-shift[0], shift[1], shift[2]] }) };
}
/** Adds the mirror image of a pose of the left side on the right side. */
export function onBothSides(pose: Pose): Pose {
  const left = Object.entries<Turn>(pose).filter(([bone]) => bone.endsWith('L'));
  return { ...pose, ...Object.fromEntries(left.map(([bone, turn]) => [otherSide(bone), flipped(turn)])) };
}
