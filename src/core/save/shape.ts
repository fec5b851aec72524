/**
 * Functions that declare the shape of a stored value. A shape gives both the value's type and its check.
 *
 * Whatever is missing or damaged gets its start value, and everything around it is kept. If there is no start value,
 * the whole `entry` around it is lost too, and a map or list closes the gap.
 *
 * ```ts
 * shape.fields({
 *   winCount: shape.number(0),
 *   bestTimes: shape.listOf(shape.entry({ stageId: shape.number(), time: shape.number() })),
 * });
 * ```
 */
import * as v from 'valibot';
import { Timer } from '../Timer';

export type Shape<Value = unknown> = v.GenericSchema<unknown, Value>;
/** A shape with a start value, so that reading it never fails. */
export type Safe<Value = unknown> = Shape<Value> & { readonly fallback: unknown };
export type ValueOf<Declared extends Shape> = v.InferOutput<Declared>;
type ObjectOf<Fields extends Record<string, Shape>> = v.InferOutput<v.ObjectSchema<Fields, undefined>>;

/** Returns a repaired copy of a value that came from storage. */
export function read<Value>(shape: Safe<Value>, stored: unknown): Value {
  return v.parse(shape, stored);
}

/** Gives a shape its start value. `start` runs each time, so it may read the clock or a table. */
export function startingAs<Value>(shape: Shape<Value>, start: () => NoInfer<Value>): Safe<Value> {
  const bare = withoutStart(shape);
  return Object.assign(v.fallback(bare, start), { bare });
}
/** The start value is undefined: the owner decides what to use instead. */
export function optional<Value>(shape: Shape<Value>) {
  return v.fallback(v.optional(withoutStart(shape)), undefined);
}
/** The start value is null. */
export function nullable<Value>(shape: Shape<Value>): Safe<Value | null> {
  return v.fallback(v.nullable(withoutStart(shape)), null);
}
/** Of two start values the outer one counts: `optional(counts())` gives undefined, not an empty map. */
function withoutStart<Value>(shape: Shape<Value> & { readonly bare?: Shape<Value> }): Shape<Value> {
  return shape.bare ?? shape;
}

/** A shape of plain values, with or without a start value: `number(0)`, `number()`. */
interface Plain<Value> {
  (): Shape<Value>;
  (start: Value): Safe<Value>;
}
function plain<Value>(shape: Shape<Value>) {
  return ((start?: Value) => (start === undefined ? shape : startingAs(shape, () => start))) as Plain<Value>;
}

export const number = plain<number>(v.pipe(v.number(), v.finite()));
/** A whole number, 0 or more: a level, or a position in a list. */
export const index = plain<number>(v.pipe(v.number(), v.integer(), v.minValue(0)));
export const text = plain<string>(v.string());
export const flag = plain<boolean>(v.boolean());

/**
 * A moment on the game's clock that is at most `longestWait` seconds ahead. One that is further ahead was saved while
 * the clock was wrong, and nobody should wait for it: it gets its start value, which is the current time unless it is
 * given. `perSecond` is 1000 if the moment is saved in milliseconds.
 */
export function moment(longestWait: number | (() => number), start?: number, perSecond = 1): Safe<number> {
  const waitFor = typeof longestWait === 'number' ? () => longestWait : longestWait;
  const isValid = (value: unknown) => {
    if (!Number.isFinite(value)) return false;
    const time = (value as number) / perSecond;
    // The wait may come from a table, which is read only if it matters.
    return time <= Timer.time || time <= Timer.time + waitFor();
  };
  return startingAs(checked<number>(isValid), () => start ?? Timer.time * perSecond);
}
/** The moment when something happened or started. */
export const past = (start?: number) => moment(0, start);

/** One of a few codes. */
export function oneOf<const Code extends string | number | boolean>(codes: readonly Code[]): Shape<Code>;
export function oneOf<const Code extends string | number | boolean>(
  codes: readonly Code[],
  start: NoInfer<Code>,
): Safe<Code>;
export function oneOf<Code>(codes: readonly Code[], start?: Code): Shape<Code> {
  const shape = v.custom<Code>((value) => codes.includes(value as Code));
  return start === undefined ? shape : startingAs<Code>(shape, () => start);
}

/** For what the other functions cannot express: `isValid` decides whether a value is good. */
export function checked<Value>(isValid: (value: unknown) => boolean): Shape<Value> {
  return v.custom<Value>(isValid);
}

/** The library also accepts lists as objects. */
const noList = v.custom<Record<string, unknown>>((value) => !Array.isArray(value));

/** An object that is lost if a field without a start value is missing or damaged. Undeclared fields are kept. */
export function entry<Fields extends Record<string, Shape>>(declared: Fields): Shape<ObjectOf<Fields>> {
  return v.pipe(noList, v.looseObject(declared as Record<string, Shape>)) as Shape<ObjectOf<Fields>>;
}
/** An object that is always there, because each of its fields has a start value. */
export function fields<Fields extends Record<string, Safe>>(declared: Fields): Safe<ObjectOf<Fields>> {
  const shape = entry(declared);
  return startingAs(shape, () => v.parse(shape, {}));
}

/** Values by id; it starts empty. Ids that are numbers come back from storage as text. */
export function mapOf<Value>(shape: Shape<Value>): Safe<Record<string, Value>> {
  const map = v.pipe(
    noList,
    v.record(v.string(), orLost(shape)),
    v.transform((values) => Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined))),
  );
  return startingAs(map as Shape<Record<string, Value>>, () => ({}));
}
/** A list that starts empty. If positions matter, give its values a start value, so that none is dropped. */
export function listOf<Value>(shape: Shape<Value>): Safe<Value[]> {
  const list = v.pipe(
    v.array(orLost(shape)),
    v.transform((values) => values.filter((value) => value !== undefined)),
  );
  return startingAs<Value[]>(list, () => []);
}
function orLost<Value>(shape: Shape<Value>): Shape<Value | undefined> {
  return v.fallback(shape as Shape<Value | undefined>, undefined);
}

/** Ids for which something is true. */
export const marks = () => mapOf(oneOf([true]));
/** A number for each id. */
export const counts = () => mapOf(number());
/** An item, and how many of it. */
export const amount = () => entry({ itemId: text(), count: number() });
