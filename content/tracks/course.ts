/** The plan of a track: what is in which lane, and how many units after the start. */

/** The middle of each lane, from left to right. In a plan, a lane is its place in this list. */
export const LANES = [-1.34, 0, 1.34] as const;
export type Lane = 0 | 1 | 2;

/** How each thing of a track is passed. */
export type HurdleKind =
  /** Jumped over: `low` is in one lane, `rail` across all. */
  | 'low'
  | 'rail'
  /** Ducked under: `high` hangs in one lane, `arch` over all. */
  | 'high'
  | 'arch'
  /** Avoided. `fragile` breaks when it is hit. */
  | 'wall'
  | 'fragile'
  /** Avoided for `LONG` units. */
  | 'long'
  /** Lifts the skater into the air. */
  | 'ramp';

export type PrizeKind = 'coin' | 'gem' | 'rush' | 'shield' | 'magnet' | 'fan';

export interface Hurdle {
  readonly kind: HurdleKind;
  readonly lane: Lane;
  readonly at: number;
}
export interface Prize {
  readonly kind: PrizeKind;
  readonly lane: Lane;
  readonly at: number;
  /** The height of its middle, if it is not `PRIZE_HEIGHT`. */
  readonly y?: number;
}
export interface Course {
  readonly length: number;
  readonly hurdles: readonly Hurdle[];
  readonly prizes: readonly Prize[];
  /** Where a lesson stops the run, so that the skater can jump in time. */
  readonly lesson?: number;
}

/** The length of a long hurdle and of a ramp. */
export const LONG = 5;
export const RAMP = 1.12;
/** How high a ramp leads. */
export const RAMP_TOP = 0.7;
export const PRIZE_HEIGHT = 0.62;

export interface Box {
  readonly x: readonly [low: number, high: number];
  readonly y: readonly [low: number, high: number];
  /** Towards the finish. Only the long hurdle is hit along its length; all others are hit at their own place. */
  readonly z: readonly [near: number, far: number];
}

const ONE_LANE = [-0.58, 0.58] as const;
const ALL_LANES = [-2.1, 2.1] as const;
const THIN = [0, 0] as const;

/** What a skater must not touch, relative to the thing's own place. */
export const boxes: Readonly<Record<HurdleKind, Box>> = {
  low: { x: ONE_LANE, y: [0, 0.55], z: THIN },
  rail: { x: ALL_LANES, y: [0, 0.5], z: THIN },
  high: { x: ONE_LANE, y: [1.15, 2.4], z: THIN },
  arch: { x: ALL_LANES, y: [1.15, 2.4], z: THIN },
  wall: { x: ONE_LANE, y: [0, 2.6], z: THIN },
  fragile: { x: ONE_LANE, y: [0, 2.4], z: THIN },
  long: { x: ONE_LANE, y: [0, 2.6], z: [0, LONG] },
  ramp: { x: ONE_LANE, y: [0, 0.3], z: THIN },
};
/** Where a thing stands between the sides of the track. If it reaches across all lanes, that is the middle. */
export const xOf = ({ kind, lane }: Hurdle) => (boxes[kind].x === ALL_LANES ? 0 : LANES[lane]);

/** Prizes are easier to touch than they look. */
export const prizeBox: Box = { x: [-0.6, 0.6], y: [-0.3, 0.3], z: THIN };

/** The names by which the run distinguishes the things. */
export const hurdleNames: Readonly<Record<HurdleKind, string>> = {
  low: 'zhangai01',
  rail: 'zhangai01',
  high: 'zhangai02',
  arch: 'zhangai02',
  wall: 'zhangai03',
  fragile: 'zhangai04',
  ramp: 'zhangai05',
  long: 'zhangai06',
};
export const prizeNames: Readonly<Record<PrizeKind, string>> = {
  coin: 'jinbi',
  gem: 'baoshi',
  rush: 'quickenNode',
  shield: 'shieldNode',
  magnet: 'magnet',
  fan: 'fanFan',
};
