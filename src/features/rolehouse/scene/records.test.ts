/*
 * Checks how saved houses are searched, stored and read back, with small trees made by `sign`. The
 * tests share the storage item of one house id, which is emptied before each of them.
 */
import { beforeEach, expect, test } from 'vitest';
import { compressToBase64 } from '../../../core/tools/packing';
import { storage } from '../../../platform';
import { findPartData } from './NodeRecord';
import { deleteRecord, loadFromRecord, writeRecord } from './savedHouse';
import { sign } from './testing';

const HOUSE = 'House_TGZ';

beforeEach(() => deleteRecord(HOUSE));

// The result is the parent and the index in its `child` list. The root's own `cup` at index 1 wins
// although `shelf` at index 0 holds another. The root itself has no parent, hence null.
test('a direct child is found before a deeper node with the same name', () => {
  const house = sign('house', [sign('shelf', [sign('cup')]), sign('cup'), sign('box', [sign('key')])]);
  expect(findPartData('cup', house)).toEqual([house, 1]);
  expect(findPartData('key', house)).toEqual([house.child[2], 0]);
  expect(findPartData('house', house)).toBeNull();
  expect(findPartData('cup', null)).toBeNull();
});

test('a saved house looks the same again, with its Chinese names', () => {
  // The version must equal HOUSE_DATA_VERSION, or `loadFromRecord` returns null.
  const house = { ...sign('房子', [sign('杯子')]), saveData: { dataVersion: 3, increaseUid: 8 } };
  writeRecord(HOUSE, house);
  expect(loadFromRecord(HOUSE)).toEqual(house);
  deleteRecord(HOUSE);
  expect(loadFromRecord(HOUSE)).toBeNull();
});

test('a house from an older version stays until the next save, a damaged one is deleted', () => {
  const older = compressToBase64(JSON.stringify({ ...sign('house'), saveData: { dataVersion: 2 } }));
  storage.setItem(`role_house${HOUSE}`, older);
  expect(loadFromRecord(HOUSE)).toBeNull();
  expect(storage.getItem(`role_house${HOUSE}`)).toBe(older);

  // Without its first 20 characters the text no longer unpacks to valid JSON.
  storage.setItem(`role_house${HOUSE}`, older.slice(20));
  expect(loadFromRecord(HOUSE)).toBeNull();
  expect(storage.getItem(`role_house${HOUSE}`)).toBeFalsy();
});
