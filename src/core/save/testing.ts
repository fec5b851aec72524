import { storage } from '../../platform';
import { FileRecord, STORAGE_KEY } from './FileRecord';

/** Puts values into the record as if they had been found on the device: unchecked, and of any shape. */
export function plantInRecord(values: Readonly<Record<string, unknown>>) {
  FileRecord.flush();
  const stored: object = JSON.parse(storage.getItem(STORAGE_KEY) ?? '{}');
  FileRecord.forceCoverRecord(JSON.stringify({ ...stored, ...values }));
}
