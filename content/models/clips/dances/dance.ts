/**
 * Writes a dance for one figure. It says where her feet and her arms are at each count; the rest follows as with a real
 * dancer: the knees bend with the beat, the hips move over the leg that carries her, the chest balances them, and
 * elbows, hands and head come a moment later. A dance repeats without a jump.
 */
import { MathUtils, Quaternion } from 'three';
import type { ClipFile } from '../../../../src/platform/files3d/write';
import type { Triple } from '../../../../src/tables/types';
import { ANKLE, SIDES, SIGN } from '../../doll/bones';
import { clamp, mix, smooth, TURN } from '../../shape/numbers';
import { v } from '../../shape/vectors';
import { faceClip, type Spans } from '../face';
import { HIP, LEG, legTo } from '../feet';
import { besideSkirt } from '../hands';
import { together } from '../moves';
import { type BoneName, clip, type Pose, type Turn } from '../pose';
import { turnOf } from '../reaching';
import { rotation, turnedBy } from '../rotation';
import type { Foot, Step } from './steps';

/** The seconds of one count. Six counts are two bars of the ball's waltz. */
const COUNT = 0.55;
const KEYS_PER_SECOND = 20;
/** The length of a dance, in counts. */
const COUNTS = 6;
const SECONDS = COUNTS * COUNT;

type Line<Value> = readonly (readonly [count: number, value: Value])[];

export interface Dance {
  /** Evenly spread over the dance, from its start. */
  readonly steps: readonly Step[];
  /** Both arms at some counts. */
  readonly arms: Line<Pose>;
  /** How the dancer bends and looks, in addition to what follows from the steps. Turns are in degrees. */
  readonly body: Line<Pose>;
  /** Whole turns: from one count to another, by this many degrees. */
  readonly turns?: readonly (readonly [from: number, to: number, angle: number])[];
  /** Jumps: from one count to another, and how high. */
  readonly leaps?: readonly (readonly [from: number, to: number, height: number])[];
  /** How deep the knees bend with each count, in metres. */
  readonly bounce?: number;
  /** How much the hips swing. */
  readonly sway?: number;
  /** From which count to which the eyes smile or close, and the mouth is open. */
  readonly joy?: Spans;
  readonly shut?: Spans;
  readonly laugh?: Spans;
}

/** How many counts later than the beat a part of the body moves. */
const LATE: Partial<Record<BoneName, number>> = { elbowL: 0.07, elbowR: 0.07, handL: 0.16, handR: 0.16 };

/**
 * The two values before and after a moment, their neighbours, and how far it is from the first to the second. The line
 * repeats.
 */
function around<Value>(line: Line<Value>, count: number) {
  const now = MathUtils.euclideanModulo(count, COUNTS);
  const next = line.findIndex(([time]) => time > now);
  const second = next < 0 ? line.length : next;
  const at = (index: number) => line.at(index % line.length)!;
  const [start, from] = at(second - 1);
  const [end, to] = at(second);
  const length = (end - start + COUNTS) % COUNTS || COUNTS;
  const share = ((now - start + COUNTS) % COUNTS) / length;
  return { share, values: [at(second - 2)[1], from, to, at(second + 1)[1]] as const };
}

/** With a tension of 1, a soft line would stop at each of its numbers. */
const TENSION = 0.35;
/** A soft line through four numbers, from the second to the third. */
function flowing([a, b, c, d]: readonly number[], share: number): number {
  const tangent = (before: number, after: number) => ((after - before) / 2) * (1 - TENSION);
  const squared = share * share;
  const cubed = squared * share;
  return (
    (2 * cubed - 3 * squared + 1) * b! +
    (cubed - 2 * squared + share) * tangent(a!, c!) +
    (3 * squared - 2 * cubed) * c! +
    (cubed - squared) * tangent(b!, d!)
  );
}

function armAt(line: Line<Pose>, bone: BoneName, count: number): Turn {
  const { share, values } = around(line, count - (LATE[bone] ?? 0));
  const turns = values.map((pose) => {
    const turn = pose[bone];
    if (!turn) throw new Error(`A dance has no turn for "${bone}"`);
    return rotation(turn, bone);
  });
  for (const [index, turn] of turns.entries()) {
    const before = turns[index - 1];
    if (before && before.dot(turn) < 0) turn.set(-turn.x, -turn.y, -turn.z, -turn.w);
  }
  const [x, y, z, w] = (['x', 'y', 'z', 'w'] as const).map((axis) =>
    flowing(
      turns.map((turn) => turn[axis]),
      share,
    ),
  );
  return turnOf(new Quaternion(x, y, z, w).normalize());
}
function bodyAt(line: Line<Pose>, bone: BoneName, count: number): Triple {
  const { share, values } = around(line, count - (bone === 'head' ? 0.12 : 0));
  const angle = (axis: number) =>
    flowing(
      values.map((pose) => pose[bone]?.[axis] ?? 0),
      share,
    );
  return [angle(0), angle(1), angle(2)];
}

/** A foot stands until shortly before the next count, and then moves quickly to its place. */
const LEAVES = 0.38;
function footAt(from: Foot, to: Foot, share: number): Foot {
  const part = smooth(LEAVES, 0.96, share);
  const way = Math.hypot(to.x - from.x, to.z - from.z);
  const arc = Math.min(0.06, way * 0.35) * Math.sin(part * Math.PI);
  return {
    x: mix(from.x, to.x, part),
    z: mix(from.z, to.z, part),
    y: mix(from.y, to.y, part) + arc,
    pitch: mix(from.pitch, to.pitch, part) + arc * 420,
  };
}

const ARMS = ['armL', 'elbowL', 'handL', 'armR', 'elbowR', 'handR'] as const satisfies readonly BoneName[];

/** The pose at each moment of a dance, from 0 to 1. */
function danceFlow(dance: Dance): (share: number) => Pose {
  const { steps, arms, body, turns = [], leaps = [], bounce = 0.024, sway = 1 } = dance;
  const stepLine = steps.map((step, index) => [(index * COUNTS) / steps.length, step] as const);
  return (moment) => {
    const count = moment * COUNTS;
    const { share, values } = around(stepLine, count);
    const [before, from, to, after] = values;
    const feet = { L: footAt(from.L, to.L, share), R: footAt(from.R, to.R, share) };

    const leap = leaps.reduce((sum, [start, end, height]) => {
      const part = (count - start) / (end - start);
      return part > 0 && part < 1 ? sum + 4 * height * part * (1 - part) : sum;
    }, 0);
    const inAir = Math.min(1, leap / 0.04);

    // The hips move over the leg that carries her, as high as both legs allow.
    const weight = flowing([before.weight, from.weight, to.weight, after.weight], share);
    const bend = flowing(
      [before, from, to, after].map((step) => step.bend ?? 0),
      share,
    );
    const reach = SIDES.map((side) => {
      const foot = feet[side];
      const aside = foot.x - weight - SIGN[side] * HIP.x;
      return Math.sqrt(Math.max(0.2, (LEG * 0.997) ** 2 - aside ** 2 - foot.z ** 2)) + ANKLE + foot.y - HIP.y;
    });
    const gives = bounce * (0.5 + 0.5 * Math.cos((count - 0.12) * TURN));
    const height = Math.min(0.045, ...reach) - gives - bend;

    const lean = clamp(weight / 0.1, -1, 1) * sway;
    const swing = Math.sin(count * Math.PI) * sway;
    const add = (bone: BoneName, x: number, y: number, z: number): Turn => {
      const more = bodyAt(body, bone, count);
      return [x + more[0], y + more[1], z + more[2]];
    };
    const hips = add('hips', 0, 4 * swing, 6 * lean);
    const shift = v(weight, height, 0);
    const legs = SIDES.map((side) => {
      const { x, y, z, pitch } = feet[side];
      return legTo(side, v(x, ANKLE + y, z), mix(pitch, 52, inAir), hips, shift);
    });

    const yaw = turns.reduce((sum, [start, end, angle]) => sum + angle * smooth(start, end, count), 0);
    return {
      root: [0, yaw, 0],
      shift: turnedBy([weight, height + leap, 0], yaw),
      hips,
      spine: add('spine', 1, -2 * swing, -4 * lean),
      chest: add('chest', -2, -3 * swing, -4.5 * lean),
      neck: add('neck', 0, 0, 1.5 * lean),
      head: add('head', -1, 2 * swing, 3.5 * lean + 1.5),
      ...Object.fromEntries(ARMS.map((bone) => [bone, armAt(arms, bone, count)])),
      ...together(...legs),
    };
  };
}

export function danceClip(dance: Dance): ClipFile {
  const moments = Math.ceil(SECONDS * KEYS_PER_SECOND);
  return clip(SECONDS, besideSkirt(SECONDS, danceFlow(dance), moments), moments);
}
/** The face during the dance. */
export function danceFace({ joy, shut, laugh }: Dance): ClipFile {
  const timed = (spans: Spans | undefined) => spans?.map(([from, to]) => [from * COUNT, to * COUNT] as const);
  return faceClip({ duration: SECONDS, joy: timed(joy), shut: timed(shut), laugh: timed(laugh) });
}
