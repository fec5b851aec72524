/**
 * Wishes that a server fulfils only once. Each has a `requestId`: if the answer got lost, the next request for the same
 * wish has the same id, and the server repeats what it has given.
 */
import { generateUUID } from '../tools/texts';
import { FileRecord } from './FileRecord';
import type { SaveKey } from './keys';

/** The `requestId` of each open wish. */
type Wishes = SaveKey<Record<string, string>>;

/** Returns the `requestId` for a wish, and saves it before the server is asked: the page may close at any moment. */
export function openWish(key: Wishes, wish: string): string {
  const requestId = FileRecord.getData(key)[wish] ?? generateUUID();
  FileRecord.changeData(key, { [wish]: requestId });
  FileRecord.flush();
  return requestId;
}

/** Call this in the same frame in which the player gets what the server gives, so that both are saved together. */
export function closeWish(key: Wishes, wish: string) {
  const { [wish]: _, ...others } = FileRecord.getData(key);
  FileRecord.setData(key, others);
}
