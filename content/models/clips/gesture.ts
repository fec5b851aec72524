/** Writes a gesture as a few poses and their times. Between them she moves softly, and at both ends she stands. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { type BoneName, clip, type Pose, type Turn } from './pose';
import { stand } from './stand';

export type Keys = readonly (readonly [seconds: number, pose: Pose])[];

const soft = (share: number) => share * share * (3 - 2 * share);
const mixed = (from: readonly (number | undefined)[], to: readonly (number | undefined)[], share: number) =>
  [0, 1, 2, 3].map((i) => (from[i] ?? 0) * (1 - share) + (to[i] ?? 0) * share) as unknown as Turn;

const still: Turn = [0, 0, 0];

/** `rest` is how she holds herself wherever a pose says nothing. With a key at 0 she begins in that pose. */
export const gesture = (seconds: number, keys: Keys, rest = stand): ClipFile =>
  clip(seconds, flowing(seconds, keys, rest), Math.ceil(seconds * 20));

/** Her pose at each moment of a gesture, from 0 to 1. */
export function flowing(seconds: number, keys: Keys, rest = stand): (share: number) => Pose {
  const opening: Keys = keys[0]?.[0] === 0 ? [] : [[0, {}]];
  const all: Keys = [...opening, ...keys, [seconds, {}]];
  const bones = [...new Set(keys.flatMap(([, pose]) => Object.keys(pose)))].filter(
    (key) => key !== 'shift',
  ) as BoneName[];
  const isMoved = keys.some(([, { shift }]) => shift);
  return (share) => {
    const now = share * seconds;
    const next = Math.max(
      1,
      all.findIndex(([time]) => time >= now),
    );
    const [start, from] = all[next - 1]!;
    const [end, to] = all[next]!;
    const part = soft((now - start) / (end - start));
    const around = rest(share);
    const turnIn = (pose: Pose, bone: BoneName) => pose[bone] ?? around[bone] ?? still;
    return {
      ...around,
      ...Object.fromEntries(bones.map((bone) => [bone, mixed(turnIn(from, bone), turnIn(to, bone), part)])),
      ...(isMoved && {
        shift: mixed(from.shift ?? around.shift ?? still, to.shift ?? around.shift ?? still, part).slice(
          0,
          3,
        ) as unknown as Pose['shift'],
      }),
    };
  };
}

/** Adds to a pose of the doll's left side the same on her right. */
export function onBothSides(pose: Pose): Pose {
  const right = Object.entries(pose as Record<string, Turn>).flatMap(([bone, [x, y, z, twist = 0]]) =>
    bone.endsWith('L') ? [[`${bone.slice(0, -1)}R`, [x, -y, -z, -twist]]] : [],
  );
  return { ...pose, ...Object.fromEntries(right) };
}
