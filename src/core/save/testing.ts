import { storage } from '../../platform';
import { _G } from '../_G';
import { FileRecord } from './FileRecord';

/** Puts values into the record as if they had been found on the device: unchecked, and of any shape. */
export function plantInRecord(values: Readonly<Record<string, unknown>>) {
  FileRecord.flush();
  const stored: object = JSON.parse(storage.getItem(`record_game${_G.GAME_ID}`) ?? '{}');
  FileRecord.forceCoverRecord(JSON.stringify({ ...stored, ...values }));
}
