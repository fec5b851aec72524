/** The few number functions that all content uses. */
import type { Point, Triple } from '../../../src/tables/types';

export const TURN = Math.PI * 2;
export const degrees = (angle: number) => (angle * Math.PI) / 180;

export const clamp = (value: number, low = 0, high = 1) => (value < low ? low : Math.min(value, high));
export const mix = (from: number, to: number, share: number) => from + (to - from) * share;
/** The same for three numbers: a place on the straight way between two, or a colour. */
export const between = (from: Triple, to: Triple, share: number): Triple => [
  mix(from[0], to[0], share),
  mix(from[1], to[1], share),
  mix(from[2], to[2], share),
];

/** 0 up to `from`, 1 beyond `to`, with a soft transition between; `from` may be the larger one. */
export function smooth(from: number, to: number, value: number): number {
  const share = clamp((value - from) / (to - from));
  return share * share * (3 - 2 * share);
}

/** 1 at 0, falling off to both sides. */
export const bell = (value: number, width: number) => Math.exp((-value * value) / (2 * width * width));

/** A smooth curve through four values, at a share of the way from the second one to the third. */
export const smoothWay = (before: number, from: number, to: number, after: number, share: number) => {
  const bend = 2 * before - 5 * from + 4 * to - after;
  const twist = 3 * (from - to) + after - before;
  return from + 0.5 * share * (to - before + share * (bend + share * twist));
};

/** The outline of a heart, from its notch at angle 0. It is 2 wide, and y points up. */
export const heartAt = (angle: number): Point => [
  Math.sin(angle) ** 3,
  (13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle)) / 16,
];

export type Knot = readonly [at: number, value: number];

/** A curve through the knots that never swings beyond them. It is flat outside. */
export function curve(...knots: readonly Knot[]): (at: number) => number {
  const slopes = knots.slice(1).map(([x, y], i) => (y - knots[i]![1]) / (x - knots[i]![0]));
  const tangents = knots.map(([x], i) => {
    const before = slopes[i - 1];
    const after = slopes[i];
    if (before === undefined || after === undefined) return (before ?? after)!;
    if (before * after <= 0) return 0;
    const last = knots[i - 1]![0];
    const next = knots[i + 1]![0];
    return (3 * (next - last)) / ((2 * next - x - last) / before + (next + x - 2 * last) / after);
  });
  const first = knots[0]!;
  const end = knots.at(-1)!;
  return (at) => {
    if (at <= first[0]) return first[1];
    if (at >= end[0]) return end[1];
    let i = 0;
    while (at > knots[i + 1]![0]) i += 1;
    const [x0, y0] = knots[i]!;
    const [x1, y1] = knots[i + 1]!;
    const width = x1 - x0;
    const t = (at - x0) / width;
    const t2 = t * t;
    const t3 = t * t * t;
    return (
      (2 * t3 - 3 * t2 + 1) * y0 +
      (t3 - 2 * t2 + t) * width * tangents[i]! +
      (3 * t2 - 2 * t3) * y1 +
      (t3 - t2) * width * tangents[i + 1]!
    );
  };
}

/** One of these, by chance. */
export const pick = <Item>(items: readonly Item[], roll: () => number): Item =>
  items[Math.floor(roll() * items.length)]!;

/** Small repeatable random numbers from 0 to 1. */
export function seeded(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/**
 * Another series of such numbers, for the pictures that were composed with it. Everything new uses `seeded`; with that,
 * their stars and leaves would fall elsewhere.
 */
export function dice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return (state - 1) / 2147483646;
  };
}
