/** Sets of ids in the save record, such as the stages that the player has solved. `shape.marks` declares them. */
import { FileRecord } from './FileRecord';
import type { SaveKey } from './keys';

type Marks = SaveKey<Record<string, true>>;

export const isMarked = (key: Marks, id: string) => Object.hasOwn(FileRecord.getData(key), id);

/** Saves the mark of an id. Returns false if it was already there. */
export function mark(key: Marks, id: string): boolean {
  if (isMarked(key, id)) return false;
  FileRecord.setData(key, { ...FileRecord.getData(key), [id]: true });
  return true;
}
