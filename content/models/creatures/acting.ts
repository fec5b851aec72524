/**
 * Writes the clips of creatures: a few poses and their times, between which they move softly. Breathing and blinking
 * are added, and loose parts (ears, tails, feelers) swing after the rest.
 */
import { Euler, Quaternion } from 'three';
import type { ClipFile, Track } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { lazyClip } from '../clips/lazyClip';
import { GONE, pathTo, SIDES, SIGN, type Side, type Skeleton } from '../doll/bones';
import { degrees, mix, smooth, TURN } from '../shape/numbers';

/** The pose of a creature. Whatever a pose leaves out is at rest. */
export interface Pose {
  /** Degrees around x, y and z: nodding, turning to its left, tilting to its right. */
  readonly turn?: Readonly<Record<string, Triple>>;
  /** Metres. */
  readonly move?: Readonly<Record<string, Triple>>;
  readonly size?: Readonly<Record<string, number | Triple>>;
  /** How far the lids are shut: 0 to 1, or the left one and the right one. */
  readonly lids?: number | readonly [left: number, right: number];
  /** 1 for eyes shut with joy. */
  readonly joy?: 0 | 1;
  /** 1 for a wide open mouth. */
  readonly laugh?: number;
}
/** If two poses both contain a value, the later pose counts. */
export function together(...poses: readonly Pose[]): Pose {
  const all: Pose = Object.assign({}, ...poses);
  const merged = (kind: 'turn' | 'move' | 'size') => Object.assign({}, ...poses.map((pose) => pose[kind]));
  return { ...all, turn: merged('turn'), move: merged('move'), size: merged('size') };
}
export type Keys = readonly (readonly [seconds: number, pose: Pose])[];

export interface Rig {
  readonly skeleton: Skeleton;
  /** How far bones swing after the bone that they hang on. 1 is a soft ear. */
  readonly loose: Readonly<Record<string, number>>;
}
export interface Scene {
  readonly seconds: number;
  readonly keys?: Keys;
  /** The moments at which it blinks. */
  readonly blinks?: readonly number[];
  /** Movements that never stop, such as beating wings, by the seconds since the start. */
  readonly always?: (seconds: number) => Pose;
  /** Where it is in the scene for which the clip is made. */
  readonly spot?: Spot;
  /** Breaths per second. */
  readonly breath?: number;
}
export interface Spot {
  readonly at?: Triple;
  readonly turn?: number;
  readonly size?: number;
  /** The animal sits on its cloud. */
  readonly isOnCloud?: boolean;
}

const KEYS_A_SECOND = 20;
/** The swing of loose bones is calculated in smaller steps. */
const FINE = 6;
const BLINK = 0.11;
/** The seconds in which loose bones start to move from rest, and come back to it. */
const CALM = 0.3;

/** How many degrees a half-shut lid is tilted, and how many metres it is in front of the eye. */
const LID_HANGS = 10;
const LID_FORWARD = 0.007;
/** From this value on, a lid counts as shut. */
const SHUT = 0.88;

/**
 * Lids are open, a little heavy, or shut. A lid on its way down cuts the eye in half, which looks cross, so it drops at
 * once.
 */
const fallen = (share: number) => (share > 0.5 ? 1 : 0.4 * share);
const add = (a: Triple, b: Triple): Triple => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
const scaled = (a: Triple, factor: number): Triple => [a[0] * factor, a[1] * factor, a[2] * factor];
const mixed = (a: Triple, b: Triple, share: number) => add(scaled(a, 1 - share), scaled(b, share));
/** The bone of the cloud on which some animals sit in the hub. */
export const CLOUD = 'cloud';
/** The bone that grows with each breath. */
const BODY = 'body';
const NONE: Triple = [0, 0, 0];
const WHOLE: Triple = [1, 1, 1];
const sizeOf = (size: number | Triple | undefined): Triple =>
  typeof size === 'number' ? [size, size, size] : (size ?? WHOLE);
const lidsOf = ({ lids = 0 }: Pose) => (typeof lids === 'number' ? ([lids, lids] as const) : lids);

/** Everything about one moment. */
interface Moment {
  readonly turn: Record<string, Triple>;
  readonly move: Record<string, Triple>;
  readonly size: Record<string, Triple>;
}

/** The two poses before and after a moment, and how far it is from one to the other. The first key is at 0. */
export function between<Posture>(
  keys: readonly (readonly [seconds: number, pose: Posture])[],
  now: number,
): readonly [from: Posture, to: Posture, share: number] {
  const next = keys.findIndex(([time]) => time > now);
  const [, last] = keys.at(-1)!;
  if (next < 0) return [last, last, 1];
  const [start, from] = keys[next - 1]!;
  const [end, to] = keys[next]!;
  return [from, to, smooth(start, end, now)];
}

function momentOf(rig: Rig, scene: Scene, keys: Keys, now: number): Moment {
  const { skeleton } = rig;
  const { blinks = [], always = (): Pose => ({}), breath = 0.4, seconds, spot = {} } = scene;
  const [from, to, share] = between(keys, now);
  const constant = always(now);
  const breaths = Math.max(1, Math.round(seconds * breath));
  const air = Math.sin((now / seconds) * breaths * TURN);
  const moment: Moment = { turn: {}, move: {}, size: {} };
  for (const bone of Object.keys(skeleton)) {
    const pick = (kind: 'turn' | 'move') =>
      add(mixed(from[kind]?.[bone] ?? NONE, to[kind]?.[bone] ?? NONE, share), constant[kind]?.[bone] ?? NONE);
    moment.turn[bone] = pick('turn');
    moment.move[bone] = pick('move');
    moment.size[bone] = mixed(sizeOf(from.size?.[bone]), sizeOf(to.size?.[bone]), share);
  }
  const [width, height, depth] = moment.size[BODY]!;
  moment.size[BODY] = [width * (1 + 0.018 * air), height * (1 + 0.012 * air), depth * (1 + 0.018 * air)];

  const blink = Math.max(0, ...blinks.map((at) => 1.6 * (1 - Math.abs(now - at - BLINK) / BLINK)));
  const hasJoy = (share < 0.5 ? from.joy : to.joy) === 1;
  for (const [i, side] of SIDES.entries()) {
    const shut = mix(lidsOf(from)[i]!, lidsOf(to)[i]!, share);
    moveLid(moment, side, hasJoy ? 1 : Math.max(fallen(shut), fallen(blink), 0.02), hasJoy);
  }
  const laugh = mix(from.laugh ?? 0, to.laugh ?? 0, share);
  moment.size.laugh = laugh > 0.05 ? [0.7 + 0.3 * laugh, laugh, 1] : NONE;
  moment.size.smile = laugh > 0.3 ? NONE : WHOLE;

  const { at = NONE, turn = 0, size = 1, isOnCloud = false } = spot;
  if (CLOUD in skeleton && !isOnCloud) moment.size[CLOUD] = NONE;
  moment.move.root = add(scaled(moment.move.root!, size), at);
  moment.turn.root = add(moment.turn.root!, [0, turn, 0]);
  moment.size.root = scaled(moment.size.root!, size);
  return moment;
}

/** Puts a lid this far `down`, from 0 to 1, and shows the line that belongs to such an eye. */
function moveLid({ turn, move, size }: Moment, side: Side, down: number, hasJoy: boolean) {
  // An open lid moves back into the head.
  const lid: Triple = [1, down, Math.min(1, 0.5 + 2 * down)];
  const isShut = down > SHUT;
  size[`lid${side}`] = lid;
  size[`flick${side}`] = isShut ? NONE : WHOLE;
  size[`rim${side}`] = isShut ? NONE : lid;
  size[`lash${side}`] = isShut && !hasJoy ? lid : NONE;
  size[`joy${side}`] = hasJoy ? WHOLE : NONE;
  // Half-shut lids hang lower at the outer ends, which looks sleepy and not cross.
  const hanging = 4 * down * (1 - down);
  for (const bone of [`lid${side}`, `rim${side}`]) {
    turn[bone] = [0, 0, -SIGN[side] * LID_HANGS * hanging];
    move[bone] = [0, 0, LID_FORWARD * Math.min(1, hanging + 0.15)];
  }
}

/** At the end of a whole turn nothing of it is left. */
const bend = (angle: number) => Math.sin(degrees(angle)) / degrees(1);

/** What shakes a loose bone: all turns above it, and how it is moved. */
function shakeOf({ skeleton }: Rig, { turn, move }: Moment, bone: string): Triple {
  let shake: Triple = NONE;
  for (let above = skeleton[bone]!.parent; above; above = skeleton[above]!.parent) {
    const [x, y, z] = move[above]!;
    const [nod, yaw, tilt] = turn[above]!;
    shake = add(shake, add([bend(nod), bend(yaw), bend(tilt)], [-160 * y - 60 * z, 0, 160 * x]));
  }
  return shake;
}

/** Lets loose bones lag behind and swing out. They are at rest at both ends, so that clips join. */
function swing(rig: Rig, moments: readonly Moment[], seconds: number, step: number) {
  const STIFF = 190;
  const CALMING = 11;
  for (const [bone, softness] of Object.entries(rig.loose)) {
    const shakes = moments.map((moment) => shakeOf(rig, moment, bone));
    let off: Triple = NONE;
    let speed: Triple = NONE;
    for (const [i, moment] of moments.entries()) {
      const before = shakes[Math.max(i - 1, 0)]!;
      const after = shakes[Math.min(i + 1, shakes.length - 1)]!;
      const jolt = scaled(add(add(before, after), scaled(shakes[i]!, -2)), -1 / (step * step));
      const pull = add(scaled(off, -STIFF), add(scaled(speed, -CALMING), scaled(jolt, 0.55 * softness)));
      speed = add(speed, scaled(pull, step));
      off = add(off, scaled(speed, step));
      const now = i * step;
      const calm = smooth(0, CALM, now) * smooth(0, CALM, seconds - now);
      moment.turn[bone] = add(moment.turn[bone]!, scaled(off, calm));
    }
  }
}

export const act = (rig: Rig, scene: Scene): ClipFile => lazyClip(scene.seconds, () => tracksOf(rig, scene));

function tracksOf(rig: Rig, scene: Scene): Track[] {
  const { seconds, keys = [] } = scene;
  const opening: Keys = keys[0]?.[0] === 0 ? [] : [[0, {}]];
  const closing: Keys = (keys.at(-1)?.[0] ?? 0) < seconds ? [[seconds, {}]] : [];
  const all = [...opening, ...keys, ...closing];
  const count = Math.ceil(seconds * KEYS_A_SECOND);
  const step = seconds / count / FINE;
  const fine = Array.from({ length: count * FINE + 1 }, (_, i) => momentOf(rig, scene, all, i * step));
  swing(rig, fine, seconds, step);
  const moments = fine.filter((_, i) => i % FINE === 0);
  const times = moments.map((_, i) => i * step * FINE);

  return Object.entries(rig.skeleton).flatMap(([bone, { place, parent, scale = 1 }]): Track[] => {
    const path = pathTo(rig.skeleton, bone);
    const rest = parent ? place.clone().sub(rig.skeleton[parent]!.place) : place;
    const track = (part: Track['part'], usual: readonly number[], read: (moment: Moment) => readonly number[]) => {
      const thin = thinned(times, moments.map(read), part === 'rotation' ? 0.0015 : 0.0004);
      const isUsual = thin.length === 1 && thin[0]![1].every((value, i) => Math.abs(value - usual[i]!) < 1e-4);
      if (isUsual) return [];
      const values = Float32Array.from(thin.flatMap(([, value]) => value));
      return [{ path, part, times: Float32Array.from(thin, ([time]) => time), values }];
    };
    return [
      ...track('position', rest.toArray(), ({ move }) => add(move[bone]!, rest.toArray())),
      ...track('rotation', [0, 0, 0, 1], ({ turn }) => rotation(turn[bone]!).toArray()),
      ...track('scale', [scale, scale, scale], ({ size }) => size[bone]!.map((value) => Math.max(value, GONE))),
    ];
  });
}

export const rotation = ([x, y, z]: Triple) =>
  new Quaternion().setFromEuler(new Euler(degrees(x), degrees(y), degrees(z), 'YXZ'));

type Key = readonly [time: number, value: readonly number[]];
/** Leaves out the keys that are on the way between their neighbours. */
export function thinned(times: readonly number[], values: readonly (readonly number[])[], tolerance: number): Key[] {
  const isBetween = (from: number, to: number) => {
    for (let i = from + 1; i < to; i++) {
      const share = (times[i]! - times[from]!) / (times[to]! - times[from]!);
      const far = values[i]!.map((value, part) =>
        Math.abs(value - (values[from]![part]! * (1 - share) + values[to]![part]! * share)),
      );
      if (Math.max(...far) > tolerance) return false;
    }
    return true;
  };
  const last = values.length - 1;
  const kept: Key[] = [[times[0]!, values[0]!]];
  for (let from = 0, to = 1; from < last; from = to, to++) {
    while (to < last && isBetween(from, to + 1)) to += 1;
    kept.push([times[to]!, values[to]!]);
  }
  const isStill = kept.every(([, value]) => value.every((part, i) => Math.abs(part - kept[0]![1][i]!) < tolerance));
  return isStill ? kept.slice(0, 1) : kept;
}
