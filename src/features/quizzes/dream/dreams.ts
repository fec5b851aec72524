/** The two dreams of the dream test. They share their screens, and differ in the data in this file. */
import type { DreamItemId, DreamTestResultRow } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';

/** The number of the dream that gives the rabbit, in the contexts of the screens. */
export const RABBIT_DREAM = 1;

export interface Dream {
  /** The titles of the three steps. */
  readonly titles: readonly [string, string, string];
  /** What each button of the first two steps stands for. */
  readonly circles: readonly number[];
  readonly places: readonly number[];
  readonly stage: number;
  /** Statistics event for the steps. The number of the step is added. */
  readonly stepEvent: number;
}

export const GUARDIAN: Dream = {
  titles: ['通过哪个法阵进入梦境？', '入梦进入的是哪里？', '在这里你看到什么？'],
  circles: [1, 2, 3, 4],
  places: [1, 2, 3, 4],
  stage: 70008,
  stepEvent: 70000,
};
export const FEELINGS: Dream = {
  titles: ['你愿意进哪个法阵？', '法阵把你传送到了哪里？', '在这里你看到什么？'],
  circles: [5, 6, 7, 8],
  // The first two places are swapped.
  places: [6, 5, 7, 8],
  stage: 61011,
  stepEvent: 61001,
};

/** The result for a circle and a thing. The last row that fits counts. */
export function findResult([circle, seen]: readonly [number, DreamItemId]): DreamTestResultRow | undefined {
  const rows = Object.values(db.get_dream_test_result_db_map());
  return rows.findLast(({ selectIdArr }) => selectIdArr[0] === circle && selectIdArr[1] === seen);
}
