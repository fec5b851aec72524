/**
 * Writes the clips of the toys: a few poses and their times, between which they move softly. A pose gives the places of
 * the hands, and the rubber arms follow.
 */
import { Matrix4, QuadraticBezierCurve3, Quaternion } from 'three';
import type { ClipFile, Track } from '../../src/platform/files3d/write';
import type { Triple } from '../../src/tables/types';
import { lazyClip } from '../models/clips/lazyClip';
import { between, rotation, thinned } from '../models/creatures/acting';
import { GONE, pathTo, SIDES, SIGN, type Side } from '../models/doll/bones';
import { clamp, mix, smooth } from '../models/shape/numbers';
import { sum, type Vector3, v } from '../models/shape/vectors';
import { type Emote, type Eyes, emotes, eyes, type Mouth, mouths } from './faces';
import { ARM_BONES, armBone, HIP, hand, leg, shoulder, skeleton } from './rig';

/** The pose of a toy. Whatever a pose leaves out is at rest. Metres and degrees. */
export interface Pose {
  /** The whole toy, from its own place. */
  readonly at?: Triple;
  readonly turn?: Triple;
  /** Above 1 the toy is stretched, below 1 it is squashed. */
  readonly tall?: number;
  /** The trunk, from the hips. */
  readonly lean?: Triple;
  readonly head?: Triple;
  /** How far the ears, or other loose things on the head, are from their place. */
  readonly off?: Triple;
  /** Where the hands are, seen from the place between the feet. */
  readonly left?: Triple;
  readonly right?: Triple;
  /** The thing in the left hand tips over by these angles. */
  readonly tip?: Triple;
  /** The legs, forwards. */
  readonly steps?: readonly [left: number, right: number];
  readonly ears?: Triple;
  readonly eyes?: Eyes;
  readonly mouth?: Mouth;
  readonly emote?: Emote;
}

/**
 * The directions of a hand's own axes. The script decides how a thing lies in a hand, so the hand itself must point the
 * right way: each grip keeps the thing upright.
 */
const grips = {
  /** Beside the toy, for things that fall from above. */
  upright: [v(0, 0, 1), v(1, 0, 0), v(0, 1, 0)],
  /** In front of the toy, to pass something to the left or to take it from there. */
  giving: [v(1, 0, 0), v(0, 0, -1), v(0, 1, 0)],
  taking: [v(-1, 0, 0), v(0, 0, -1), v(0, -1, 0)],
  /** A bottle tips over towards the mouth. */
  drinking: [v(-1, 0, 0), v(0, 0, 1), v(0, 1, 0)],
  carrying: [v(0, 0, 1), v(-1, 0, 0), v(0, -1, 0)],
} satisfies Record<string, readonly [Vector3, Vector3, Vector3]>;
type Grip = keyof typeof grips;

export type Keys = readonly (readonly [seconds: number, pose: Pose])[];
interface Scene {
  readonly seconds: number;
  readonly keys: Keys;
  /** Movements that never stop, by the seconds since the start. */
  readonly always?: (seconds: number) => Pose;
  readonly blinks?: readonly number[];
  readonly grip?: Partial<Record<Side, Grip>>;
}

const KEYS_A_SECOND = 24;
const BLINK = 0.13;
const NONE: Triple = [0, 0, 0];
const REST: Record<Side, Triple> = { L: [0.225, 0.3, 0.05], R: [-0.225, 0.3, 0.05] };
/** If the arm is stretched more than this, it is straight. */
const HOSE = 0.4;

/** If two poses both contain a value, the later pose counts. */
export const together = (...poses: readonly Pose[]): Pose => Object.assign({}, ...poses);

interface Stand {
  readonly place: Vector3;
  readonly turn: Quaternion;
  readonly size: Triple;
}
type Moment = Record<string, Stand>;

/**
 * A hose from the shoulder to the hand. If it is too long for the distance, it bends outwards; if the hand is above the
 * head, it reaches around the head.
 */
function arm(side: Side, from: Vector3, to: Vector3): Stand[] {
  const way = to.clone().sub(from);
  const slack = Math.sqrt(Math.max(0, HOSE ** 2 - way.lengthSq()));
  const aside = 0.32 * slack + 0.2 * smooth(0.1, 0.45, way.y);
  const elbow = from
    .clone()
    .addScaledVector(way, 0.5)
    .add(v(SIGN[side] * aside, -0.12 * slack, -0.1 * slack));
  const hose = new QuadraticBezierCurve3(from, elbow, to);
  return Array.from({ length: ARM_BONES }, (_, i) => {
    const share = i / (ARM_BONES - 1);
    const turn = new Quaternion().setFromUnitVectors(v(0, -1, 0), hose.getTangent(share));
    return { place: hose.getPoint(share), turn, size: [1, 1, 1] };
  });
}

function momentOf({ keys, always, blinks = [], grip = {} }: Scene, now: number): Moment {
  const [from, to, share] = between(keys, now);
  const more = always?.(now) ?? {};
  type Part = 'at' | 'turn' | 'lean' | 'head' | 'off' | 'left' | 'right' | 'tip' | 'ears';
  const three = (part: Part, rest = NONE): Triple => {
    const a = from[part] ?? rest;
    const b = to[part] ?? rest;
    const extra = more[part] ?? NONE;
    const axis = (i: 0 | 1 | 2) => mix(a[i], b[i], share) + extra[i];
    return [axis(0), axis(1), axis(2)];
  };
  const stand = (turn: Quaternion | Triple, move: Triple = NONE, size: Triple = [1, 1, 1]): Stand => ({
    place: v(...move),
    turn: turn instanceof Quaternion ? turn : rotation(turn),
    size,
  });

  const at = three('at');
  const tall = mix(from.tall ?? 1, to.tall ?? 1, share) * (more.tall ?? 1);
  const wide = 1 / Math.sqrt(tall);
  const lean = rotation(three('lean'));
  const shade = 1 - clamp(at[1]) * 0.7;
  const moment: Moment = {
    root: stand(three('turn'), at, [wide, tall, wide]),
    shadow: stand(NONE, [at[0], 0, at[2]], [shade, 1, shade]),
    body: stand(lean),
    head: stand(three('head')),
    top: stand(three('ears'), three('off')),
  };

  const toTrunk = lean.clone().invert();
  for (const [index, side] of SIDES.entries()) {
    const isLeft = side === 'L';
    const place = v(...three(isLeft ? 'left' : 'right', REST[side]))
      .sub(HIP)
      .applyQuaternion(toTrunk);
    const bones = arm(side, shoulder(side).sub(HIP), place);
    for (const [i, bone] of bones.entries()) moment[armBone(side, i)] = bone;
    const turn = new Quaternion().setFromRotationMatrix(new Matrix4().makeBasis(...grips[grip[side] ?? 'upright']));
    const held = isLeft ? rotation(three('tip')).multiply(turn) : turn;
    moment[hand(side)] = { place, turn: toTrunk.clone().multiply(held), size: [1, 1, 1] };
    const step = ({ steps }: Pose) => steps?.[index] ?? 0;
    moment[leg(side)] = stand([-mix(step(from), step(to), share) - step(more), 0, 0]);
  }

  const isBlinking = blinks.some((blink) => now >= blink && now < blink + BLINK);
  const { eyes: gaze = 'open', mouth: lips = 'smile' } = share < 0.5 ? from : to;
  const look = isBlinking && gaze === 'open' ? 'shut' : gaze;
  // When one clip fades into the next, eyes close and open like this, and never sink into the head.
  const print = (isShown: boolean) => stand(NONE, NONE, [1, isShown ? 1 : GONE, 1]);
  for (const name of eyes) moment[name] = print(name === look);
  for (const name of mouths) moment[name] = print(name === lips);
  for (const name of emotes) {
    const grown = Math.max(GONE, mix(Number(from.emote === name), Number(to.emote === name), share));
    const sway = Math.sin(now * 9);
    moment[name] = stand([0, 0, 8 * sway], [0, 0.012 * sway, 0], [grown, grown, grown]);
  }
  return moment;
}

/** The bones whose places are relative to their parents; the places of others are relative to their rest. */
const followsBody = new Set(
  SIDES.flatMap((side) => [hand(side), ...Array.from({ length: ARM_BONES }, (_, i) => armBone(side, i))]),
);

type Key = readonly [time: number, value: readonly number[]];
const prints = new Set<string>([...eyes, ...mouths]);
/** A print is replaced by the next one between two frames. */
const switched = (keys: readonly Key[]): readonly Key[] =>
  keys.flatMap((key, i) => {
    const before = keys[i - 1];
    return before && before[1][1] !== key[1][1] ? [[key[0] - 0.001, before[1]], key] : [key];
  });

export const act = (scene: Scene): ClipFile => lazyClip(scene.seconds, () => tracksOf(scene));

function tracksOf(scene: Scene): Track[] {
  const count = Math.ceil(scene.seconds * KEYS_A_SECOND);
  const times = Array.from({ length: count + 1 }, (_, i) => (i * scene.seconds) / count);
  const moments = times.map((time) => momentOf(scene, time));
  return Object.entries(skeleton).flatMap(([bone, { place, parent }]): Track[] => {
    const rest = followsBody.has(bone) ? v(0, 0, 0) : parent ? place.clone().sub(skeleton[parent]!.place) : place;
    const track = (part: Track['part'], read: (stand: Stand) => readonly number[]): Track => {
      const keys = thinned(
        times,
        moments.map((moment) => read(moment[bone]!)),
        part === 'rotation' ? 0.0015 : 0.0004,
      );
      const thin = prints.has(bone) ? switched(keys) : keys;
      return {
        path: pathTo(skeleton, bone),
        part,
        times: Float32Array.from(thin, ([time]) => time),
        values: Float32Array.from(thin.flatMap(([, value]) => value)),
      };
    };
    return [
      track('position', (stand) => sum(stand.place, rest).toArray()),
      track('rotation', ({ turn }) => turn.toArray()),
      track('scale', ({ size }) => size),
    ];
  });
}
