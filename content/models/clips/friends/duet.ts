/**
 * Acts for two friends. One script moves both: it is written for the friend on the left of the picture, whose left arm
 * is next to the other one. The friend on the right does the same as a mirror image, unless a beat says otherwise.
 */
import type { ClipFile } from '../../../../src/platform/files3d/write';
import type { Triple } from '../../../../src/tables/types';
import { faceClip, type Mood } from '../face';
import { flowing, type Keys, mirroredPose, onFoot } from '../gesture';
import { clip, type Pose } from '../pose';
import { leftHand } from '../reaching';
import { turnedBy } from '../rotation';
import { stand } from '../stand';

/** Seconds, what both do, and what the friend on the right does if that is different. */
type Beat = readonly [seconds: number, both: Pose, right?: Pose];
interface Part {
  readonly seconds: number;
  readonly beats: readonly Beat[];
  readonly mood?: Mood;
  /** The mood of the friend on the right, if it is different. */
  readonly moodRight?: Mood;
}
/** Where the two stand: metres from the middle, and how many degrees they turn to each other. */
export interface Spot {
  readonly apart: number;
  readonly turned: number;
  /** The middle between them. */
  readonly middle?: readonly [x: number, y: number, z: number];
}
interface Act extends Spot {
  /** The pose in which the first part ends and the second one starts. */
  readonly end: Pose;
  readonly endRight?: Pose;
  /** Without an opening they start with the loop. */
  readonly intro?: Part;
  readonly loop: Part;
  /** How many degrees the two circle each other in the loop. */
  readonly circle?: number;
  /** How far from the middle the game puts each of them, usually 0; the clips only add the rest. */
  readonly home?: number;
}
interface Clips {
  readonly body: readonly [intro: ClipFile, loop: ClipFile];
  readonly face: readonly [intro: ClipFile, loop: ClipFile];
}
export interface Duet {
  readonly left: Clips;
  readonly right: Clips;
}

/** The head is turned to the other friend. */
export const look: Pose = { head: [0, 16, 4], neck: [0, 6, 0] };

/** The near hand at a place seen from the middle between the two; the directions are also those of the room. */
export function meet({ apart, turned }: Spot, [x, y, z]: Triple, fingers: Triple, palm: Triple = [1, 0, 0]): Pose {
  const seen = (place: Triple) => turnedBy(place, -turned);
  return leftHand(seen([apart + x, y, z]), seen(fingers), seen(palm));
}

/** How fingers point when two hands meet in the air. */
export const UP: Triple = [0.1, 1, 0];

/** Where the friends make a heart, each with one hand. `farArm` is what the other arm does. */
export const HEART = { apart: 0.235, turned: 12 };
export const halfHeart = (farArm: Pose): Pose => ({
  ...meet(HEART, [-0.035, 1.1, 0.2], [0.55, 0.8, 0.1], [0.7, -0.6, 0]),
  ...farArm,
  head: [2, 4, -13],
  neck: [0, 0, -5],
  spine: [0, 0, -3],
});

/** Moves a pose, written around the figure's own feet, to where the left friend stands. */
function placed(pose: Pose, { apart, turned }: Spot): Pose {
  const [x, y, z] = turnedBy(pose.shift ?? [0, 0, 0], turned);
  const [lean = 0, turn = 0, tilt = 0] = pose.root ?? [];
  return { ...pose, root: [lean, turn + turned, tilt], shift: [x - apart, y, z] };
}
/** Turns a placed pose around the middle between the two, and then moves it with that middle. */
function led(pose: Pose, angle: number, [right, up, ahead]: Triple): Pose {
  const [x, y, z] = turnedBy(pose.shift!, angle);
  const [lean, turn, tilt] = pose.root!;
  return { ...pose, root: [lean, turn + angle, tilt], shift: [x + right, y + up, z + ahead] };
}

export function duet(act: Act): Duet {
  const { loop, intro = loop, end, endRight, circle = 0, home = 0, middle = [0, 0, 0], ...spot } = act;
  const KEYS = 20;
  function clipsOf(side: 'left' | 'right'): Clips {
    const isRight = side === 'right';
    const last = (isRight && endRight) || end;
    const [x, y, z] = middle;
    const from = [isRight ? x - home : x + home, y, z] as const;
    const keysOf = ({ beats }: Part): Keys =>
      beats.map(([seconds, both, right]) => [seconds, (isRight && right) || both] as const);
    const moodOf = ({ mood = {}, moodRight }: Part) => (isRight && moodRight) || mood;
    const moving = (part: Part, flow: (share: number) => Pose, round: number) => {
      const { seconds } = part;
      const at = (share: number) => {
        const pose = placed(flow(share), spot);
        return led(isRight ? mirroredPose(pose) : pose, share * round, from);
      };
      const way = onFoot(seconds, [...keysOf(part), [seconds, { root: [0, round, 0] }]], at);
      return clip(seconds, way, Math.ceil(seconds * KEYS));
    };
    const opening = flowing(intro.seconds, [...keysOf(intro), [intro.seconds, last]]);
    const going = flowing(loop.seconds, keysOf(loop), (share) => ({ ...stand(share), ...last }));
    const faceOf = (part: Part) => faceClip({ duration: part.seconds, ...moodOf(part) });
    return {
      body: [moving(intro, opening, 0), moving(loop, going, circle)],
      face: [faceOf(intro), faceOf(loop)],
    };
  }
  return { left: clipsOf('left'), right: clipsOf('right') };
}

/** The ids of a friend's clips; those of the face contain the word "face". */
export const friendClips = (name: string, part: 'intro' | 'idle') => ({
  body: `${name}-${part}`,
  face: `${name}_lian-${part}`,
});
/** The clips of one side of an act, under the names of all figures that play it. */
export function named({ body, face }: Clips, ...names: readonly string[]): Record<string, ClipFile> {
  const parts = ['intro', 'idle'] as const;
  return Object.fromEntries(
    names.flatMap((name) =>
      parts.flatMap((part, index) => [
        [friendClips(name, part).body, body[index]!],
        [friendClips(name, part).face, face[index]!],
      ]),
    ),
  );
}
