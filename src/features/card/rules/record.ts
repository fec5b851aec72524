import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved, SaveKey } from '../../../core/save/keys';
import { SAVED } from '../saved';

type CardRecord = Saved<typeof SAVED.KEY_CARD_DATA>;

/** The main record of the card game, read-only. */
export function cardRecord(): Readonly<CardRecord> {
  return FileRecord.getData(SAVED.KEY_CARD_DATA);
}
/** Changes the main record, and saves it. */
export function changeCardRecord(change: (record: CardRecord) => void) {
  changeSaved(SAVED.KEY_CARD_DATA, change);
}
/** Changes an object of the save record, and saves it. */
export function changeSaved<Value extends object>(key: SaveKey<Value>, change: (value: Value) => void) {
  const value = FileRecord.getData(key);
  change(value);
  FileRecord.setData(key, value);
}
