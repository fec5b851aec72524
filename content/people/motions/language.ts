/**
 * The language for motions. A motion says what each part of the body does; all parts that it leaves out rest. Breath,
 * blinking and the swing of hair, skirt and wings are added, and every motion ends as it started, so each can be
 * repeated.
 *
 *     wave: { seconds: 1.4, mood: 'glad', tilt: sway(-4, 2), rightArm: arm(100, sway(45, 25, 2), 'open') },
 */
import { mix, TURN } from '../../models/shape/numbers';
import type { Hand } from '../body';
import type { Mood, mouthWork } from '../moods';
import { ARM_AT_REST } from '../rig';
import type { Held, Sign } from '../signs';

/** A number that stays, or one that changes with the phase of the motion, which runs from 0 to 1. */
export type Value = number | ((phase: number) => number);

interface Arm {
  /** Degrees from hanging straight down: 90 points sideways, 180 up. */
  readonly lift: Value;
  /** Degrees at the elbow: more curls the hand up to the head, less than 0 moves it in to the body. */
  readonly bend: Value;
  readonly hand: Hand;
  /** Above 1 the arm comes closer to the viewer, so that its hand is not hidden by the large head. */
  readonly size?: Value;
}

interface Leg {
  /** Degrees from standing straight; more swings the foot to the right, where the person looks. */
  readonly swing?: Value;
  /** Degrees at the knee; more kicks the foot back to the left. */
  readonly knee?: Value;
  /** How many pixels the leg is raised. */
  readonly raise?: Value;
}

export interface Motion {
  readonly seconds: number;
  /** One mood, or several that share the time. */
  readonly mood?: Mood | readonly Mood[];
  readonly mouth?: keyof typeof mouthWork;
  /** Replaces the mood's own sign. */
  readonly sign?: Sign;
  /** The thing in the right hand. */
  readonly holds?: Held;
  /** How many pixels the whole body moves up, and to the right. */
  readonly rise?: Value;
  readonly shift?: Value;
  /** The fraction of the height by which the person grows, getting thinner; less than 0 squashes her. */
  readonly stretch?: Value;
  /** Degrees clockwise: of the whole body around the waist, of the chest, and of the head. */
  readonly roll?: Value;
  readonly lean?: Value;
  readonly tilt?: Value;
  /** How many pixels the face turns to the right, and down. */
  readonly look?: Value;
  readonly nod?: Value;
  /** The fraction of its length by which the skirt is pushed up, for example by a seat. */
  readonly tuck?: Value;
  /** For both arms, unless one has its own. */
  readonly arms?: Arm;
  readonly leftArm?: Arm;
  readonly rightArm?: Arm;
  readonly leftLeg?: Leg;
  readonly rightLeg?: Leg;
}
/** By the names that code plays. */
export type Motions = Readonly<Record<string, Motion>>;

/** A phase below 0 belongs to the previous round. */
const valueAt = (value: Value, phase: number) =>
  typeof value === 'number' ? value : value(phase < 0 ? phase + 1 : phase);

/** The value, softly held below a limit. */
export const limited = (value: number, limit: number) => limit * Math.tanh(value / limit);

/** Several moods share the time of a motion evenly; this is the one at a fraction of it. */
export function moodAt<Name extends string>(mood: Name | readonly Name[], phase: number): Name {
  const inTurn = typeof mood === 'string' ? [mood] : mood;
  return inTurn[Math.floor(phase * inTurn.length)]!;
}

/** Reads a motion at a phase. Loose parts move `lag` seconds later than the body. */
export function readerAt(phase: number, seconds: number, lag: number) {
  const now = (value: Value = 0) => valueAt(value, phase);
  return {
    now,
    /** By how much a value has changed within the lag. */
    lately: (value: Value = 0) => now(value) - valueAt(value, phase - lag / seconds),
    /** A swing from -1 to 1 and back that takes about this long, and fits a whole number of times. */
    beat: (length: number, delay = 0) => Math.sin(TURN * (phase * Math.max(1, Math.round(seconds / length)) - delay)),
  };
}

/** Back and forth around a middle value, a whole number of times. `lag` is the delay as a fraction of one swing. */
export const sway =
  (middle: number, reach: number, times = 1, lag = 0): Value =>
  (phase) =>
    middle + reach * Math.sin(TURN * (phase * times - lag));

/** Up from 0 and down again like a ball, a whole number of times. */
export const bounce =
  (height: number, times = 1): Value =>
  (phase) =>
    height * Math.abs(Math.sin(Math.PI * phase * times));

/** Smoothly through the values at even steps, and back to the first. To hold a value, write it twice. */
export const through =
  (...values: Value[]): Value =>
  (phase) => {
    const index = Math.floor(phase * values.length);
    const from = valueAt(values[index % values.length]!, phase);
    const to = valueAt(values[(index + 1) % values.length]!, phase);
    return mix(from, to, 0.5 - Math.cos(Math.PI * (phase * values.length - index)) / 2);
  };

/** Smoothly through the values at even steps. It ends with the last one, for motions that lead to another. */
export const towards =
  (...values: number[]): Value =>
  (phase) => {
    const at = phase * (values.length - 1);
    const index = Math.min(Math.floor(at), values.length - 2);
    const from = values[index]!;
    return mix(from, values[index + 1]!, 0.5 - Math.cos(Math.PI * (at - index)) / 2);
  };

export const arm = (lift: Value, bend: Value, hand: Hand = 'soft'): Arm => ({ lift, bend, hand });

/** An arm that moves through several poses. It has the hand of the second pose, because the first is often the rest. */
export const armThrough = (first: Arm, second: Arm, ...more: Arm[]): Arm => {
  const poses = [first, second, ...more];
  return arm(through(...poses.map(({ lift }) => lift)), through(...poses.map(({ bend }) => bend)), second.hand);
};

/** Poses of an arm. */
export const ARM = {
  rest: arm(ARM_AT_REST, 8),
  limp: arm(12, -6),
  onHip: arm(50, -98, 'fist'),
  folded: arm(32, -108),
  atHeart: arm(24, -146),
  crossed: arm(12, -102, 'fist'),
  atCheek: arm(72, 122),
  atEye: arm(112, 92, 'fist'),
  atChin: arm(46, 160, 'point'),
  atMouth: arm(92, 136, 'fist'),
  offering: arm(42, 58, 'open'),
  spread: arm(78, 18, 'open'),
  up: arm(112, 18, 'open'),
};

/** A whole jump with its crouch and landing, to be spread into a motion. */
export const jump = (height: number) =>
  ({
    rise: (phase) => height * Math.max(0, 1 - ((phase - 0.5) / 0.3) ** 2),
    stretch: through(0, -0.08, 0.02, 0.06, 0.02, 0, 0.01, 0.04, -0.03, -0.07),
  }) satisfies Partial<Motion>;
