/** Turns a motion that is written as functions of time into the keys of an animation. */
import type { AnimationEntry, BoneKeys, SlotKeys } from '../../src/platform/skeleton/skeletonFile';
import type { Point } from '../../src/tables/types';
import { mix } from '../models/shape/numbers';
import { namesOf } from '../pipeline/namesOf';

/** The player shows this many poses per second. */
export const RATE = 30;

/** What a bone adds to its rest pose. */
export interface BonePose {
  readonly rotate?: readonly [degrees: number];
  readonly move?: Point;
  readonly scale?: Point;
}
/** Keys that a straight line between their neighbours would miss by less than this are left out. */
const TOLERANCE = { rotate: 0.25, move: 0.15, scale: 0.002 };

/** A time and its values. */
type Key = readonly number[];

/** Keeps the first key, the last, and those between them that bend the line. */
function thinned(keys: readonly Key[], tolerance: number): Key[] {
  const first = keys[0]!;
  const last = keys.at(-1)!;
  const misses = keys.map((key) => {
    const share = (key[0]! - first[0]!) / (last[0]! - first[0]!);
    return Math.max(...key.map((value, i) => Math.abs(mix(first[i]!, last[i]!, share) - value)));
  });
  const worst = misses.indexOf(Math.max(...misses));
  if (misses[worst]! <= tolerance) return [first, last];
  return [...thinned(keys.slice(0, worst + 1), tolerance), ...thinned(keys.slice(worst), tolerance).slice(1)];
}

const rounded = (value: number, digits: number) => Number(value.toFixed(digits));

/** `poseAt` returns all bones at a phase of the motion, which runs from 0 to 1. */
export function boneKeys(
  seconds: number,
  poseAt: (phase: number) => Readonly<Record<string, BonePose>>,
): Record<string, BoneKeys> {
  const count = Math.round(seconds * RATE);
  const poses = Array.from({ length: count + 1 }, (_, index) => poseAt(index / count));
  const bones: Record<string, Record<string, Key[]>> = {};
  for (const bone of Object.keys(poses[0]!)) {
    for (const kind of namesOf(TOLERANCE)) {
      if (!poses[0]![bone]![kind]) continue;
      const keys = poses.map((pose, index) => [
        rounded((seconds * index) / count, 3),
        ...pose[bone]![kind]!.map((value) => rounded(value, kind === 'scale' ? 3 : 1)),
      ]);
      const atRest = kind === 'scale' ? 1 : 0;
      if (keys.every(([, ...values]) => values.every((value) => value === atRest))) continue;
      bones[bone] = { ...bones[bone], [kind]: thinned(keys, TOLERANCE[kind]) };
    }
  }
  return bones;
}

/** `picturesAt` returns, for each slot, the kind of picture at a time ("mouth" shows "mouth/grin"), or nothing. */
function slotKeys(
  seconds: number,
  picturesAt: (time: number) => Readonly<Record<string, string | undefined>>,
): Record<string, SlotKeys> {
  const shows: Record<string, [time: number, picture: string | null][]> = {};
  for (let frame = 0; frame < Math.round(seconds * RATE); frame++) {
    for (const [slot, kind] of Object.entries(picturesAt(frame / RATE))) {
      const picture = kind ? `${slot}/${kind}` : null;
      shows[slot] ??= [];
      // The key is rounded down, or it would come after the pose of its own frame.
      if (shows[slot].at(-1)?.[1] !== picture) shows[slot].push([Math.floor((frame / RATE) * 1000) / 1000, picture]);
    }
  }
  return Object.fromEntries(Object.entries(shows).map(([slot, show]) => [slot, { show }]));
}

/** An animation whose bones, and pictures if they change, follow functions of time. */
export const animationOf = (
  name: string,
  seconds: number,
  poseAt: Parameters<typeof boneKeys>[1],
  picturesAt?: Parameters<typeof slotKeys>[1],
): AnimationEntry => ({
  name,
  duration: seconds,
  bones: boneKeys(seconds, poseAt),
  ...(picturesAt && { slots: slotKeys(seconds, picturesAt) }),
});
