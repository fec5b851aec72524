/**
 * Dances for two. A dance says where the two are, who turns, which hands they hold, and what else they do; the steps of
 * the feet and the path of the hands follow from that. It is written for the partner on the left, whose left arm is
 * next to the other dancer; the doll on the right does what `both` says as a mirror image.
 */
import { curve, degrees, type Knot, mix, smooth, TURN } from '../../../shape/numbers';
import { cross, times, type Vector3, v } from '../../../shape/vectors';
import { flowing, type Keys, mirroredPose } from '../../gesture';
import type { Pose } from '../../pose';
import { stand } from '../../stand';
import { legsOn, type Stand, type Way } from '../../walking';
import { reaching } from './hands';

/** The seconds of one beat of the ball's music. */
export const BEAT = 0.55;
/** Where the game puts the two, in metres from the middle of the floor. */
export const HOMES = { partner: -0.5, doll: 0.3 };

/**
 * A place where two hands meet, seen from the middle between the two: metres towards the doll, upwards, and towards the
 * camera as long as the doll is on the right. With `past`, each hand reaches this far beyond it, to the other one's arm
 * or waist.
 */
export type Hold = readonly [x: number, y: number, z: number, past?: number];

export interface Moment {
  /** Half of the distance between the two. */
  readonly apart?: number;
  /** How many degrees they have circled each other. */
  readonly round?: number;
  /** How many degrees they turn from each other towards the camera: 90 is side by side. */
  readonly open?: number;
  /** The middle between the two. */
  readonly at?: readonly [x: number, z: number];
  /** How many degrees each has turned on the spot. */
  readonly partnerSpins?: number;
  readonly dollSpins?: number;
  readonly both?: Pose;
  readonly partner?: Pose;
  readonly doll?: Pose;
  /** Where the hands meet that are next to each other when the two stand side by side, and the other two hands. */
  readonly near?: Hold;
  readonly far?: Hold;
}
export type Moments = readonly (readonly [beat: number, moment: Moment])[];

const ALONE = { apart: 0.4, round: 0, open: 90, at: [-0.1, 0], partnerSpins: 0, dollSpins: 0 } as const;

export interface Couple {
  readonly seconds: number;
  /** The poses at any second, seen from the middle of the floor. */
  partner(time: number): Pose;
  doll(time: number): Pose;
}

/** Half the length of a hand: the wrists are this far from the place where the hands meet. */
const PALM = 0.035;
const BOUNCE = 0.005;
/** The two rock from foot to foot with the beat, in degrees, and from side to side every two bars, in metres. */
const ROCK = { hips: 4.5, spine: -3, chest: -3.5, head: 5 };
const SWAY = 0.06;
const BAR = 3 * BEAT;
const STILL = BEAT / 4;
const UP = v(0, 1, 0);

export function couple(beats: number, moments: Moments): Couple {
  const seconds = beats * BEAT;
  const path = pathOf(moments, seconds);
  const dancer = (who: 'partner' | 'doll') => {
    const isDoll = who === 'doll';
    const [near, far] = isDoll ? (['R', 'L'] as const) : (['L', 'R'] as const);
    const keys: Keys = moments.map(([beat, moment]) => {
      const pose = { ...moment.both, ...moment[who] };
      return [beat * BEAT, isDoll ? mirroredPose(pose) : pose] as const;
    });
    const flow = flowing(seconds, keys, (share) => ({ ...stand(share), thighL: [0, 0, 0], thighR: [0, 0, 0] }));
    const way: Way = (time) => path(time)[who];
    const legs = legsOn(way, seconds, BEAT / 2);
    return (time: number): Pose => {
      const now = path(time);
      const { x, z, yaw } = now[who];
      const flowed = flow(time / seconds);
      const [, up] = flowed.shift ?? [0, 0, 0];
      const height = up + BOUNCE * (Math.cos((time / BEAT) * TURN) - 1) * now.moves;
      const rock = Math.sin((time / BEAT) * Math.PI) * now.moves;
      let pose: Pose = { ...rocking(flowed, rock), shift: [0, height, 0] };
      const seen = (way: Vector3) => way.applyAxisAngle(UP, -degrees(yaw));
      for (const [side, hold] of [
        [near, now.near],
        [far, now.far],
      ] as const) {
        if (!hold) continue;
        const towards = times(now.axis, isDoll ? -1 : 1);
        const wrist = hold.place
          .clone()
          .addScaledVector(towards, hold.past || -PALM)
          .sub(v(x, height, z));
        const isHigh = smooth(1.1, 1.3, hold.place.y);
        const fingers = times(towards, 1 - 0.8 * isHigh).add(v(0, 0.15 + isHigh, 0));
        // On its way up, a palm that faced the sky turns inwards before it faces the other one.
        const inwards = isDoll ? 0 : (side === 'L' ? 4 : -4) * isHigh * (1 - isHigh);
        const palm = times(towards, isHigh)
          .addScaledVector(cross(towards, UP), inwards)
          .add(v(0, isDoll ? -1 + isHigh : 1 - isHigh, 0));
        pose = reaching(pose, side, [seen(wrist), seen(fingers), seen(palm)], hold.share);
      }
      return { ...pose, ...legs(time, pose), root: [0, yaw, 0], shift: [x, height, z] };
    };
  };
  return { seconds, partner: dancer('partner'), doll: dancer('doll') };
}

function rocking(pose: Pose, share: number): Pose {
  const turns = Object.entries(ROCK).map(([name, angle]) => {
    const [x, y, z] = pose[name as keyof typeof ROCK] ?? [0, 0, 0];
    return [name, [x, y, z + angle * share]];
  });
  return { ...pose, ...Object.fromEntries(turns) };
}

/** Two hands at a place, or on their way there. */
interface Held {
  readonly place: Vector3;
  readonly past: number;
  /** How far they are on that way: 1 is at the place. */
  readonly share: number;
}
interface Scene {
  readonly partner: Stand;
  readonly doll: Stand;
  /** From the partner to the doll. */
  readonly axis: Vector3;
  readonly near: Held | null;
  readonly far: Held | null;
  /** 1 while they dance, 0 at both ends. */
  readonly moves: number;
}
type Known = Required<Omit<Moment, 'both' | 'partner' | 'doll' | 'near' | 'far'>>;
interface Key extends Known, Pick<Moment, 'near' | 'far'> {
  readonly time: number;
}

function pathOf(moments: Moments, seconds: number): (time: number) => Scene {
  // What a moment does not mention stays as it is.
  let last: Known = ALONE;
  const keys = moments.map(([beat, moment]): Key => {
    last = { ...last, ...moment };
    return { ...last, time: beat * BEAT, near: moment.near, far: moment.far };
  });
  const end = { ...keys.at(-1)!, near: undefined, far: undefined };
  // The two stand still for a moment at both ends, so that they set off softly.
  const all: readonly Key[] = [
    { ...ALONE, time: 0 },
    { ...ALONE, time: STILL },
    ...keys,
    { ...end, time: seconds - STILL },
    { ...end, time: seconds },
  ];
  const flow = (value: (key: Key) => number) => curve(...all.map((key): Knot => [key.time, value(key)]));
  const apart = flow((key) => key.apart);
  const round = flow((key) => key.round);
  const open = flow((key) => key.open);
  const x = flow((key) => key.at[0]);
  const z = flow((key) => key.at[1]);
  const partnerSpins = flow((key) => key.partnerSpins);
  const dollSpins = flow((key) => key.dollSpins);
  const hold = (name: 'near' | 'far', time: number, axis: Vector3, middle: Vector3) => {
    const next = Math.max(
      1,
      all.findIndex((key) => key.time >= time),
    );
    const from = all[next - 1]!;
    const to = all[next]!;
    const start = from[name];
    const end = to[name];
    if (!start && !end) return null;
    const share = smooth(from.time, to.time, time);
    const first = (start ?? end)!;
    const second = (end ?? start)!;
    const value = (part: number) => mix(first[part] ?? 0, second[part] ?? 0, share);
    const front = v(-axis.z, 0, axis.x);
    const place = middle.clone().addScaledVector(axis, value(0)).addScaledVector(front, value(2)).setY(value(1));
    return { place, past: value(3), share: mix(start ? 1 : 0, end ? 1 : 0, share) };
  };
  return (time) => {
    const angle = round(time);
    const axis = v(Math.cos(degrees(angle)), 0, -Math.sin(degrees(angle)));
    const moves = smooth(0, BEAT, time) * smooth(seconds, seconds - BEAT, time);
    const middle = v(x(time) + SWAY * moves * Math.sin((time / BAR) * Math.PI), 0, z(time));
    const turns = open(time) * Math.cos(degrees(angle));
    const place = (sign: number, yaw: number): Stand => {
      const at = middle.clone().addScaledVector(axis, sign * apart(time));
      return { x: at.x, z: at.z, yaw };
    };
    return {
      partner: place(-1, 90 + angle - turns + partnerSpins(time)),
      doll: place(1, -90 + angle + turns + dollSpins(time)),
      axis,
      near: hold('near', time, axis, middle),
      far: hold('far', time, axis, middle),
      moves,
    };
  };
}
