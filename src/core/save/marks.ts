/** Marks and counts of single ids in the save record. `shape.marks` and `shape.counts` declare them. */
import { FileRecord } from './FileRecord';
import type { SaveKey } from './keys';

type Id = string | number;
type Marks = SaveKey<Record<string, true>>;
type Counts = SaveKey<Record<string, number>>;

export const isMarked = (key: Marks, id: Id) => Object.hasOwn(FileRecord.getData(key), id);

/** Saves the mark of an id. Returns false if it was already there. */
export function mark(key: Marks, id: Id): boolean {
  if (isMarked(key, id)) return false;
  FileRecord.changeData(key, { [id]: true as const });
  return true;
}

export const countOf = (key: Counts, id: Id) => FileRecord.getData(key)[id] ?? 0;

/** Adds to the count of an id, saves it and returns it. */
export function countUp(key: Counts, id: Id, by = 1): number {
  const count = countOf(key, id) + by;
  FileRecord.changeData(key, { [id]: count });
  return count;
}
