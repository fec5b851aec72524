/** Random picks from lists and tables. */
import { Logger } from '../Logger';
import { Mathf } from './Mathf';
import { safeParseInt } from './texts';

/** A random item, or null for an empty or missing list. A list of constants always gives one. */
export function randomOne<List extends readonly [unknown, ...unknown[]]>(list: List): List[number];
export function randomOne<Item>(list: readonly Item[] | null | undefined): Item | null;
export function randomOne<Item>(list: readonly Item[] | null | undefined): Item | null {
  return list?.length ? list[Mathf.random(list.length) - 1]! : null;
}

/** This many different random items, or all of them if the list has no more. */
export function randomGotArrayDatas<Item>(list: readonly Item[] | null | undefined, count: number): Item[] {
  const left = [...(list ?? [])];
  Mathf.shuffle(left);
  return left.slice(0, Math.max(0, count));
}

/** A row, drawn by the whole-number weights in one of its fields. Null if there are no weights. */
export function calcWheelTarget<Row>(rows: readonly Row[], field: keyof Row & string): Row | null {
  const weights = rows.map((row) => safeParseInt(row[field], null));
  if (!weights.every((weight) => weight !== null)) {
    Logger.warn(`Tools.calcWheelTarget weight field not found! key=[${field}]`);
    return null;
  }
  return rows[Mathf.arrCircleRandom(weights)] ?? null;
}

/**
 * Draws a row by weight like `calcWheelTarget`, but from a map of rows, whose weights may be fractions.
 * @public For weights that are fractions.
 */
export function RoundTableProbability<Row>(rows: Readonly<Record<string, Row>>, field: keyof Row): Row | null {
  const weightOf = (row: Row) => Number(row[field]);
  const list = Object.values(rows);
  let drawn = Mathf.random() * list.reduce((sum, row) => sum + weightOf(row), 0);
  for (const row of list) {
    drawn -= weightOf(row);
    if (drawn <= 0) return row;
  }
  return null;
}
