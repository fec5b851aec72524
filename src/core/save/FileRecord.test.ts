import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../platform';
import { passTime, step } from '../../platform/testing';
import { _G } from '../_G';
import { Logger } from '../Logger';
import { partly } from '../partly';
import { registry } from '../registry';
import { FileRecord } from './FileRecord';

const KEY = 'record_game83';
vi.spyOn(Logger, 'catchError').mockImplementation(() => {});

/** Commands that went out to the channel. */
const sendToSdk = vi.fn();
registry.SDKBridge = partly({ init() {}, registerCmd() {}, sendToSdk });
registry.db = { cop: { isSupportUserCloudStorage: true } } as unknown as typeof registry.db;
const copies = () => sendToSdk.mock.calls.map(([, { data }]) => JSON.parse(data).__age__);

const stored = () => JSON.parse(storage.getItem(KEY) ?? 'null');
const textOf = (age: number, version = 16) =>
  JSON.stringify({ __age__: age, __version__: version, __files__: {}, free_lottery: true });
/** The game starts again on the same device. */
function restart(text?: string) {
  if (text === undefined) storage.removeItem(KEY);
  else storage.setItem(KEY, text);
  FileRecord.init();
}

beforeEach(() => sendToSdk.mockClear());

test('the channel gets no copy before its own has been looked at, and then all that was held back', () => {
  restart();
  FileRecord.setData('player_name', 'Mei');
  step(1.1);
  expect([stored().player_name, copies()]).toEqual(['Mei', []]);
  const next = vi.fn();
  FileRecord.receiveCloudRecord('', next);
  step(1.1);
  expect([next.mock.calls.length, copies()]).toEqual([1, [1]]);
});

test.each([
  { text: undefined, left: null },
  { text: textOf(7, 15), left: null },
  { text: '{"__age__":7,', left: '{"__age__":7,' },
])('a record that is missing, old or broken starts anew: $text', ({ text, left }) => {
  storage.removeItem(`${KEY}_broken`);
  restart(text);
  expect(FileRecord.getData('free_lottery')).toBeUndefined();
  step(1.1);
  expect(stored()).toEqual({ __age__: 0, __version__: 16, __files__: {} });
  expect(storage.getItem(`${KEY}_broken`)).toBe(left);
});

test('changes of one second are written together, and at once when the game is hidden', () => {
  restart(textOf(40));
  const write = vi.spyOn(storage, 'setItem');
  for (let count = 0; count < 10; count += 1) FileRecord.setData('gift_count', count);
  step(1.1);
  expect([write.mock.calls.length, stored().__age__, stored().gift_count]).toEqual([1, 50, 9]);
  FileRecord.setData('gift_count', 3);
  _G.sendMsg('SYS_HIDE');
  expect(stored().gift_count).toBe(3);
  FileRecord.setData('gift_count', 4);
  // No frames run while it is hidden.
  passTime(1.1);
  expect(stored().gift_count).toBe(4);
  write.mockRestore();
});

test('a write that failed is tried again', () => {
  restart(textOf(1));
  const write = vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  FileRecord.setData('gift_count', 5);
  step(1.1);
  expect(stored().gift_count).toBeUndefined();
  write.mockRestore();
  step(1.1);
  expect(stored().gift_count).toBe(5);
});

test.each([
  { cloud: 40, version: 16, local: 41, age: 41 },
  { cloud: 41, version: 16, local: 41, age: 41 },
  { cloud: 42, version: 16, local: 41, age: 42 },
  { cloud: 3, version: 16, local: 0, age: 3 },
  { cloud: 50, version: 15, local: 41, age: 41 },
])('of two copies the newer one counts: $cloud (version $version) and $local', ({ cloud, version, local, age }) => {
  restart(textOf(local));
  FileRecord.receiveCloudRecord(textOf(cloud, version), () => {});
  expect(FileRecord.getData('__age__')).toBe(age);
});

test('side items are listed, read back and deleted with the rest', () => {
  restart();
  FileRecord.setDataToFile('FILE_RANK', [{ score: 5 }], true);
  FileRecord.setDataToFile('role_house1', 'text', false);
  expect(FileRecord.getData('__files__')).toEqual({ FILE_RANK: 1, role_house1: 1 });
  expect(FileRecord.getDataFromFile('FILE_RANK', true)).toEqual([{ score: 5 }]);
  FileRecord.removeDataFromFile('FILE_RANK');
  expect([FileRecord.getDataFromFile('FILE_RANK', true), FileRecord.getDataFromFile('role_house1', false)]).toEqual([
    null,
    'text',
  ]);
  FileRecord.deletAllData(false);
  expect(storage.getItem('role_house1')).toBeNull();
  step(1.1);
  restart(storage.getItem(KEY)!);
  expect(FileRecord.getData('__age__')).toBe(0);
});
