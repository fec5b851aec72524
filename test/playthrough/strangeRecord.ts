/** A save record that no build has written: each value fits its shape, but most ids and numbers mean nothing. */
import { safeParse } from 'valibot';
import type { SaveKey } from '../../src/core/save/keys';
import type { Shape } from '../../src/core/save/shape';
import { Timer } from '../../src/core/Timer';
import { YEAR } from '../../src/core/tools/seconds';
import { pick } from '../seededRandom';

const owners = import.meta.glob<Record<string, SaveKey>>('../../src/**/saved.ts', { eager: true, import: 'SAVED' });
/** The keys of all owners. */
export const KEYS = Object.values(owners).flatMap((keys) => Object.values(keys));

const NUMBERS = [0, 1, 2, 5, 9999];
const TEXTS = ['1', '3', '1001', 'gone', ''];
const IDS = ['1', '2', '1001', 'gone'];
const CODES = [true, false, 0, 1, 2, 3, 4, '0', '1', '2', null];
const LENGTH = 3;

/** The parts of a shape, as its library stores them. */
interface Inside {
  readonly type: string;
  readonly pipe?: readonly Inside[];
  /** The shapes inside an object, a list, a map, and of something that may be missing. */
  readonly entries?: Readonly<Record<string, Inside>>;
  readonly item?: Inside;
  readonly value?: Inside;
  readonly wrapped?: Inside;
}

/** The part of a shape that describes the content of its value. */
const kindOf = (inside: Inside): Partial<Inside> =>
  [inside, ...(inside.pipe ?? [])].find((part) => part.entries ?? part.item ?? part.value ?? part.wrapped) ?? {};
const fits = (inside: Inside, value: unknown) => {
  const { success, output } = safeParse(inside as never, value);
  return success && output === value;
};

/** Returns a value that fits the shape. */
function fill(shape: Shape, random: () => number): unknown {
  // Times are valid according to the clock.
  Timer.updateTime();
  const make = (inside: Inside): unknown => {
    const { entries, item, value, wrapped } = kindOf(inside);
    if (entries) return Object.fromEntries(Object.entries(entries).map(([name, field]) => [name, make(field)]));
    if (item) return Array.from({ length: LENGTH }, () => make(item));
    if (value) return Object.fromEntries(IDS.map((id) => [id, make(value)]));
    if (wrapped) return make(wrapped);
    if (inside.type === 'number') return pick(NUMBERS, random);
    if (inside.type === 'string') return pick(TEXTS, random);
    // A shape with a default value accepts everything, and returns what is valid.
    return pick(
      CODES.filter((code) => fits(inside, code)),
      random,
    );
  };
  return make(shape);
}

const AGES = 100 * YEAR;
const isObject = (value: unknown) => typeof value === 'object' && value !== null;
const isEmpty = (value: unknown) =>
  value === undefined || value === null || (isObject(value) && !Object.keys(value).length);

/** The latest time that the shape accepts. Undefined if it is not a shape for times. */
function latestOf(inside: Inside): number | undefined {
  const { time } = Timer;
  if (!fits(inside, time) || fits(inside, time + AGES)) return undefined;
  let wait = 0;
  let tooLong = AGES;
  while (tooLong - wait > 1) {
    const middle = Math.floor((wait + tooLong) / 2);
    if (fits(inside, time + middle)) wait = middle;
    else tooLong = middle;
  }
  return time + wait;
}
/** The value with everything in it changed, down to single numbers and texts. */
function withEach({ shape }: SaveKey, stored: unknown, change: (inside: Inside, value: unknown) => unknown): unknown {
  const walk = (inside: Inside, value: unknown): unknown => {
    const { entries, item, value: each, wrapped } = kindOf(inside);
    if (wrapped) return walk(wrapped, value);
    if (!isObject(value)) return change(inside, value);
    const fields = Object.entries(value).map(([name, field]) => {
      const part = entries?.[name] ?? item ?? each;
      return [name, part ? walk(part, field) : field];
    });
    return Array.isArray(value) ? fields.map(([, field]) => field) : Object.fromEntries(fields);
  };
  return walk(shape, stored);
}
/** The value with each of its times as late as possible, so that the player waits for all of them. */
export const withLongestWaits = (key: SaveKey, stored: unknown) =>
  withEach(key, isEmpty(stored) ? fill(key.shape, () => 0) : stored, (inside, value) => latestOf(inside) ?? value);
/** The value with other numbers, except times and codes. A number that was never saved counts as 0. */
export const withNumbers = (key: SaveKey, stored: unknown, change: (value: number) => number) =>
  withEach(key, stored, (inside, value) => {
    const count = value ?? 0;
    const isCount = typeof count === 'number' && latestOf(inside) === undefined && fits(inside, change(count));
    return isCount ? change(count) : value;
  });

const DAMAGES = [null, 'text', 7.5, [[]], { a: [] }, true];
const DAMAGED = 0.3;

/** A record with all keys of the game. Some contain a damaged value. */
export const strangeRecord = (random: () => number) =>
  Object.fromEntries(
    KEYS.map(({ name, shape }) => [name, random() < DAMAGED ? pick(DAMAGES, random) : fill(shape, random)]),
  );
