import { beforeEach, expect, test } from 'vitest';
import { compressToBase64 } from '../../../core/tools/packing';
import { storage } from '../../../platform';
import { HOUSE_NODE_TYPE } from '../constants';
import { findPartData, type NodeRecord } from './NodeRecord';
import { deleteRecord, loadFromRecord, writeRecord } from './savedHouse';

function record(name: string, child: NodeRecord[] = []): NodeRecord {
  const comData = { type: HOUSE_NODE_TYPE.SIGN };
  return { name, pos: [0, 0], scl: [1, 1], size: [0, 0], pivot: [0, 0], rot: 0, comData, child };
}
const HOUSE = 'House_TGZ';

beforeEach(() => deleteRecord(HOUSE));

test('a direct child is found before a deeper node with the same name', () => {
  const house = record('house', [record('shelf', [record('cup')]), record('cup'), record('box', [record('key')])]);
  expect(findPartData('cup', house)).toEqual([house, 1]);
  expect(findPartData('key', house)).toEqual([house.child[2], 0]);
  expect(findPartData('house', house)).toBeNull();
  expect(findPartData('cup', null)).toBeNull();
});

test('a saved house looks the same again, with its Chinese names', () => {
  const house = { ...record('房子', [record('杯子')]), saveData: { dataVersion: 3, increaseUid: 8 } };
  writeRecord(HOUSE, house);
  expect(loadFromRecord(HOUSE)).toEqual(house);
  deleteRecord(HOUSE);
  expect(loadFromRecord(HOUSE)).toBeNull();
});

test('a house from an older version stays until the next save, a damaged one is deleted', () => {
  const older = compressToBase64(JSON.stringify({ ...record('house'), saveData: { dataVersion: 2 } }));
  storage.setItem(`role_house${HOUSE}`, older);
  expect(loadFromRecord(HOUSE)).toBeNull();
  expect(storage.getItem(`role_house${HOUSE}`)).toBe(older);

  storage.setItem(`role_house${HOUSE}`, older.slice(20));
  expect(loadFromRecord(HOUSE)).toBeNull();
  expect(storage.getItem(`role_house${HOUSE}`)).toBeFalsy();
});
