/** The rules of the matching homework: which pictures belong together, and which lines are right. */
import { Mathf } from '../../../../core/tools/Mathf';
import { randomGotArrayDatas, randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { type ClassMatchingRow, MATCHING_GROUP } from '../../../../tables/classroom';

/** How many pairs make one homework. */
export const PAIRS = 3;

/** The pictures on one side, from top to bottom, by their ids in `class_matching_item_db`. */
export type Side = readonly ClassMatchingRow['itemId1'][];
/** The lines, from each left picture to a right one. */
export type Lines = Readonly<Record<number, ClassMatchingRow['itemId2']>>;

/** Draws three pairs of one group. */
export function drawPairs(): ClassMatchingRow[] {
  const group = randomOne(Object.values(MATCHING_GROUP));
  const pool = Object.values(db.get_class_matching_db_map()).filter(({ gid }) => gid === group);
  return randomGotArrayDatas(pool, PAIRS);
}

/** Spreads the pictures of the pairs over both sides, in random order. */
export function layOut(pairs: readonly ClassMatchingRow[]): { leftDatas: Side; rightDatas: Side } {
  const leftDatas = pairs.map(({ itemId1 }) => itemId1);
  const rightDatas = pairs.map(({ itemId2 }) => itemId2);
  Mathf.shuffle(leftDatas);
  Mathf.shuffle(rightDatas);
  return { leftDatas, rightDatas };
}

/** Connects each left picture with a random one on the right, as a student might. */
export function guessLines(left: Side, right: Side): Lines {
  const ends = [...right];
  Mathf.shuffle(ends);
  return Object.fromEntries(left.map((itemId, place) => [itemId, ends[place]!]));
}

/** Whether the line to this right picture comes from its partner. */
export function isRightLine(lines: Lines, pairs: readonly ClassMatchingRow[], end: number): boolean {
  return pairs.some(({ itemId1, itemId2 }) => itemId2 === end && lines[itemId1] === end);
}
