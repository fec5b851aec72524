/** Visits, copies and sorts lists and records. */

export const isPresent = (value: unknown) => value !== null && value !== undefined;

/**
 * Visits the existing values: first the numeric keys in rising order, then the others in the order of insertion. A
 * visitor that returns true ends the walk.
 * @public For tables whose rows are visited with their ids.
 */
export function forEachMap<Value>(
  map: Readonly<Record<string, Value>>,
  visit: (key: string, value: Value) => boolean | void,
) {
  for (const [key, value] of Object.entries(map)) if (isPresent(value) && visit(key, value) === true) return;
}

/** @public For tables that are shown page by page. */
export function getObjSize(value: object | null | undefined) {
  return Array.isArray(value) ? value.length : Object.values(value ?? {}).filter(isPresent).length;
}

/** @public For data that is sent or stored without gaps. */
export function clearNullValue(record: Record<string, unknown>) {
  for (const [key, value] of Object.entries(record)) if (!isPresent(value)) delete record[key];
}

/**
 * Copies plain lists and records with everything in them. With `into` they are copied there; a list is added at its
 * end.
 */
export function deepCopy<Value>(value: Value, into?: object): Value;
export function deepCopy(value: unknown, into?: object) {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const list = (into ?? []) as unknown[];
    for (const item of value) list.push(deepCopy(item));
    return list;
  }
  const copies = Object.entries(value).map(([key, item]) => [key, deepCopy(item)]);
  return Object.assign(into ?? {}, Object.fromEntries(copies));
}

/** Copies the first level of a list or record. */
export function copyTo<Value extends object>(value: Value, into: object = Array.isArray(value) ? [] : {}): Value {
  return Object.assign(into, value);
}

/** @public For links that carry several values. */
export function serializeObject(value: unknown) {
  return JSON.stringify(value);
}
/** @public For links that carry several values. */
export function deserializeObject(text: string, into: object): void {
  copyTo(JSON.parse(text), into);
}

/** Adds all items to the end of `into`. @public For lists that are collected from several tables. */
export function mergeArray<Item>(list: readonly Item[], into: Item[]) {
  for (const item of list) into.push(item);
}

/** @public For lists that are filled piece by piece. */
export function arrayCopy<Item>(from: readonly Item[], start: number, into: Item[], at: number, count: number) {
  if (from.length < start + count) throw new Error('arrayCopy: src out of bound');
  if (into.length < at + count) throw new Error('arrayCopy: dest out of bound');
  for (let index = 0; index < count; index++) into[at + index] = from[start + index]!;
}
/** @public For lists that start with the same value everywhere. */
export function arrayFill<Item>(list: Item[], value: Item) {
  list.fill(value);
}

/** Removes the first such item from the list. Returns false if there is none. */
export function removeFrom<Item>(list: Item[], item: Item): boolean {
  const index = list.indexOf(item);
  if (index >= 0) list.splice(index, 1);
  return index >= 0;
}

/** The largest of the numbers. For an empty list, the lowest possible number. */
export function getMax(numbers: readonly number[]) {
  return numbers.reduce((most, value) => Math.max(most, value), -Number.MAX_VALUE);
}
/** The index of the first largest number, or -1 for an empty list. @public For the best of several scores. */
export function getMaxIndex(numbers: readonly number[]) {
  return numbers.indexOf(getMax(numbers));
}

/** Whether a value is a number, a text or a flag. */
export function isValueType(value: unknown) {
  return ['number', 'boolean', 'string'].includes(typeof value);
}

/**
 * Returns a sorted copy. "-name" sorts from high to low; a later field decides if the earlier ones are equal.
 * @public For lists that the player may sort.
 */
export function sortArrayByField<Row>(rows: readonly Row[], fields: string | readonly string[]): Row[] {
  const orders = [fields]
    .flat()
    .filter(Boolean)
    .map((field) => (field.startsWith('-') ? { name: field.slice(1), way: -1 } : { name: field, way: 1 }));
  const numberOf = (row: Row, name: string) => Number((row as Record<string, unknown>)[name]);
  return rows.toSorted((one, other) => {
    for (const { name, way } of orders) {
      const difference = numberOf(one, name) - numberOf(other, name);
      if (difference) return difference * way;
    }
    return 0;
  });
}

/** Compares two rows by their `order`, for `sort`. */
export function sort_db_by_order(one: { readonly order: number }, other: { readonly order: number }) {
  return one.order - other.order;
}
/** Compares two ids by the `order` of their rows, for `sort`. A row without one counts as 0. */
export const byOrderIn =
  (rows: Readonly<Record<string, { readonly order?: number }>>) => (one: string, other: string) =>
    (rows[one]?.order ?? 0) - (rows[other]?.order ?? 0);
