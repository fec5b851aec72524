/** Builds a course from patterns: easy ones first, with rests between them, and coins along the way. */
import { mix, pick, seeded } from '../models/shape/numbers';
import {
  type Course,
  type Hurdle,
  type HurdleKind,
  LANES,
  type Lane,
  PRIZE_HEIGHT,
  type Prize,
  type PrizeKind,
} from './course';
import { CHASE_ROW_SECONDS, type Pattern, patterns, ROW, signs } from './patterns';
import { findRoute, type Moment, type Speeds } from './route';

export interface Wish {
  readonly seed: number;
  /** How long a run without a fall takes. */
  readonly seconds: number;
  /** The hardest patterns at the start and at the end. */
  readonly level: readonly [from: number, to: number];
  /** What is on the way besides coins, in this order, spread over the course. */
  readonly finds: readonly PrizeKind[];
  /** What is at the end of each row of coins. */
  readonly trailEnd?: PrizeKind;
  readonly isChase?: boolean;
  /** Rows directly after the start, and the free units after them. */
  readonly opening?: { readonly at: number; readonly rows: readonly string[]; readonly rest: number };
  readonly lesson?: number;
  /** The sign of what the player has not been taught to pass yet: no pattern with it is chosen. */
  readonly untaught?: string;
}

/** There are no obstacles on the first and the last units. */
const START = 12;
const END = 8;
/** The free units between two patterns, at the lowest and at the highest level. */
const REST = { first: 12, last: 7 };
/** A speed-up is followed by a free stretch of this many units. */
const FREE_RUN = 8;

const COIN_STEP = 1.7;
/** How many coins are in a row, and how many units are free after them. */
const TRAIL = { coins: 6, gap: 6 };
/** Coins keep this distance from everything that is hit at its own place. */
const CLEAR = 0.9;

const WIDE: Partial<Record<string, HurdleKind>> = { ___: 'rail', '===': 'arch' };

function hurdlesOf(rows: readonly string[], start: number, length: number): Hurdle[] {
  return rows.flatMap((row, i): Hurdle[] => {
    const at = start + i * length;
    const wide = WIDE[row];
    if (wide) return [{ kind: wide, lane: 1, at }];
    return [...row].flatMap((sign, lane) => {
      const kind = signs[sign];
      return kind ? [{ kind, lane: lane as Lane, at }] : [];
    });
  });
}
const gemsOf = (rows: readonly string[], start: number, length: number): Prize[] =>
  rows.flatMap((row, i) =>
    [...row].flatMap((sign, lane) =>
      sign === 'G' ? [{ kind: 'gem', lane: lane as Lane, at: start + i * length }] : [],
    ),
  );

const mirrored = (rows: readonly string[]) => rows.map((row) => [...row].reverse().join(''));

export function compose(wish: Wish, speeds: Speeds): Course {
  const { seed, seconds, level, isChase = false, opening, lesson, untaught, finds, trailEnd = 'coin' } = wish;
  const roll = seeded(seed);
  const length = Math.round(seconds * speeds.speed);
  const rowLength = isChase ? CHASE_ROW_SECONDS * speeds.speed : ROW;
  const hurdles: Hurdle[] = [];
  const prizes: Prize[] = [];
  let found = 0;
  let at = START;
  if (opening) {
    hurdles.push(...hurdlesOf(opening.rows, opening.at, rowLength));
    at = opening.at + opening.rows.length * rowLength + opening.rest;
  }
  let last: Pattern | null = null;
  for (;;) {
    const share = at / length;
    const hardest = mix(...level, share);
    const fitting = patterns.filter(
      (pattern) =>
        pattern !== last &&
        pattern.level <= hardest + 0.5 &&
        pattern.level >= hardest - 2 &&
        (isChase || !pattern.isChase) &&
        !(untaught && pattern.rows.join().includes(untaught)),
    );
    const pattern: Pattern = pick(fitting, roll);
    const end = at + pattern.rows.length * rowLength;
    if (end > length - END) break;
    const rows = roll() < 0.5 ? pattern.rows : mirrored(pattern.rows);
    hurdles.push(...hurdlesOf(rows, at, rowLength));
    prizes.push(...gemsOf(rows, at, rowLength));
    const rest = mix(REST.first, REST.last, Math.min(1, (hardest - 1) / 4));
    at = end + rest;
    // Prizes are in the rests, at even distances.
    const kind = finds[found];
    if (kind && at / (length - END) > (found + 0.5) / finds.length) {
      found += 1;
      prizes.push({ kind, lane: Math.floor(roll() * 3) as Lane, at: end + rest / 2 });
      if (kind === 'rush') at += FREE_RUN;
    }
    last = pattern;
  }
  const course = { length, hurdles, prizes, lesson };
  const route = findRoute(course, speeds);
  if (!route) throw new Error(`The course of seed ${seed} cannot be won`);
  return { ...course, prizes: [...prizes, ...coinsAlong(route, course, trailEnd)] };
}

/** Coins show the way: even over things to jump over, and low where the skater ducks. */
function coinsAlong(route: readonly Moment[], { hurdles, prizes, length }: Course, trailEnd: PrizeKind): Prize[] {
  const coins: Prize[] = [];
  let next = 6;
  for (const { at, lane, x, y } of route) {
    if (at < next || at > length - 3) continue;
    const isBetweenLanes = Math.abs(x - LANES[lane]) > 0.1;
    const isTaken = [...prizes, ...hurdles].some((thing) => Math.abs(thing.at - at) < CLEAR && thing.lane === lane);
    const isBlocked = hurdles.some(
      ({ kind, at: place }) => (kind === 'rail' || kind === 'arch') && Math.abs(place - at) < CLEAR,
    );
    if (isBetweenLanes || isTaken || isBlocked) continue;
    const isLast = (coins.length + 1) % TRAIL.coins === 0;
    const kind = isLast ? trailEnd : 'coin';
    coins.push({ kind, lane, at: Math.round(at * 10) / 10, y: Math.round((y + PRIZE_HEIGHT) * 100) / 100 });
    next = at + (isLast ? TRAIL.gap : COIN_STEP);
  }
  return coins;
}
