import { beforeEach, expect, test, vi } from 'vitest';
import { host, storage } from '../../platform';
import { passTime, setFocus, setPageHidden, step, tap } from '../../platform/testing';
import { _G } from '../_G';
import { Logger } from '../Logger';
import { partly } from '../partly';
import { registry } from '../registry';
import { Timer } from '../Timer';
import { DAY, YEAR } from '../tools/seconds';
import { FileRecord } from './FileRecord';
import { PLAIN_TEXT, saveKeys, sideItem } from './keys';
import * as shape from './shape';

const KEY = 'record_game83';
const SAVED = saveKeys({
  player_name: shape.text(''),
  free_lottery: shape.flag(false),
  gift_count: shape.number(0),
  bag: shape.counts(),
});
const RANKS = sideItem('FILE_RANK', shape.listOf(shape.entry({ score: shape.number() })));
const HOUSE = sideItem('role_house1', shape.text(''), PLAIN_TEXT);
const reload = vi.spyOn(host, 'reload').mockImplementation(() => {});
vi.spyOn(Logger, 'catchError').mockImplementation(() => {});

/** Commands that were sent to the channel. */
const sendToSdk = vi.fn();
registry.SDKBridge = partly({ init() {}, registerCmd() {}, sendToSdk });
registry.db = partly({ cop: partly({ isSupportUserCloudStorage: true }) });
const copies = () => sendToSdk.mock.calls.map(([, { data }]) => JSON.parse(data).__age__);

/** The two clocks that are saved with every record. */
const CLOCKS = { __time__: expect.any(Number), __device__: expect.any(Number) };
const stored = () => JSON.parse(storage.getItem(KEY) ?? 'null');
const textOf = (age: number, version = 16) =>
  JSON.stringify({ __age__: age, __version__: version, __files__: {}, free_lottery: true });
/** Restarts the game on the same device. */
function restart(text?: string) {
  if (text === undefined) storage.removeItem(KEY);
  else storage.setItem(KEY, text);
  FileRecord.init();
}

beforeEach(() => {
  sendToSdk.mockClear();
  reload.mockClear();
});

test('the channel gets no copy before its own has been read, and then everything that was held back', () => {
  restart();
  FileRecord.setData(SAVED.player_name, 'Mei');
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
])('a record that is missing, old or broken starts afresh: $text', ({ text, left }) => {
  storage.removeItem(`${KEY}_broken`);
  restart(text);
  expect(FileRecord.getData(SAVED.free_lottery)).toBe(false);
  step(1.1);
  expect(stored()).toEqual({
    __age__: 0,
    __version__: 16,
    __files__: {},
    ...CLOCKS,
  });
  expect(storage.getItem(`${KEY}_broken`)).toBe(left);
});

test('changes within one second are written together, and at once when the game is hidden', () => {
  restart(textOf(40));
  const write = vi.spyOn(storage, 'setItem');
  for (let count = 0; count < 10; count++) FileRecord.setData(SAVED.gift_count, count);
  step(1.1);
  expect([write.mock.calls.length, stored().__age__, stored().gift_count]).toEqual([1, 50, 9]);
  FileRecord.setData(SAVED.gift_count, 3);
  _G.sendMsg('SYS_HIDE');
  expect(stored().gift_count).toBe(3);
  FileRecord.setData(SAVED.gift_count, 4);
  // No frames run while the game is hidden.
  passTime(1.1);
  expect(stored().gift_count).toBe(4);
  write.mockRestore();
});

test('counted time waits ten seconds for another change, and is written when the game is hidden', () => {
  restart(textOf(1));
  const write = vi.spyOn(storage, 'setItem');
  for (let second = 1; second <= 9; second++) {
    FileRecord.setTime(SAVED.gift_count, second);
    step(1);
  }
  expect(write).not.toHaveBeenCalled();
  step(2);
  expect([write.mock.calls.length, stored().gift_count]).toEqual([1, 9]);
  FileRecord.setTime(SAVED.gift_count, 10);
  _G.sendMsg('SYS_HIDE');
  expect(stored().gift_count).toBe(10);
  FileRecord.setTime(SAVED.gift_count, 11);
  FileRecord.setData(SAVED.free_lottery, false);
  step(1.1);
  expect(stored().gift_count).toBe(11);
  write.mockRestore();
});

test('a full device is tried again and reported once, and the channel gets each change once', () => {
  restart(textOf(1));
  FileRecord.receiveCloudRecord('', () => {});
  step(1.1);
  sendToSdk.mockClear();
  const write = vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  FileRecord.setData(SAVED.gift_count, 5);
  expect(FileRecord.takeUntoldLoss()).toBe(false);
  step(5);
  expect([stored().gift_count, copies()]).toEqual([undefined, [2]]);
  expect([FileRecord.takeUntoldLoss(), FileRecord.takeUntoldLoss()]).toEqual([true, false]);
  step(3);
  expect(FileRecord.takeUntoldLoss()).toBe(false);
  write.mockRestore();
  step(1.1);
  expect([stored().gift_count, copies()]).toEqual([5, [2]]);
});

test('a house that no longer fits on the device is reported once, although the record still fits', () => {
  restart(textOf(1));
  const setItem = storage.setItem.bind(storage);
  const write = vi.spyOn(storage, 'setItem').mockImplementation((key, text) => {
    if (key === HOUSE.name) throw new Error('full');
    setItem(key, text);
  });
  const save = (house: string) => {
    const isStored = FileRecord.setDataToFile(HOUSE, house);
    step(1.1);
    return [isStored, FileRecord.takeUntoldLoss()];
  };
  expect([save('a chair'), save('two chairs')]).toEqual([
    [false, true],
    [false, false],
  ]);
  write.mockRestore();
  expect(save('three chairs')).toEqual([true, false]);
});

test('what could be stored after all, before the player was told, is no loss', () => {
  restart(textOf(1));
  const write = vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  const save = () => {
    FileRecord.setDataToFile(HOUSE, 'a chair');
    step(1.1);
  };
  save();
  write.mockRestore();
  save();
  expect(FileRecord.takeUntoldLoss()).toBe(false);
});

test('what did not fit, and is no longer needed, is no loss', () => {
  restart(textOf(1));
  const write = vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  FileRecord.setDataToFile(HOUSE, 'a chair');
  FileRecord.removeDataFromFile(HOUSE);
  write.mockRestore();
  step(1.1);
  expect(FileRecord.takeUntoldLoss()).toBe(false);
});

test.each([
  { cloud: 40, version: 16, local: 41, age: 41 },
  { cloud: 41, version: 16, local: 41, age: 41 },
  { cloud: 42, version: 16, local: 41, age: 42 },
  { cloud: 3, version: 16, local: 0, age: 3 },
  { cloud: 50, version: 15, local: 41, age: 41 },
])('of two copies the newer one wins: $cloud (version $version) and $local', ({ cloud, version, local, age }) => {
  restart(textOf(local));
  FileRecord.receiveCloudRecord(textOf(cloud, version), () => {});
  FileRecord.flush();
  expect(stored().__age__).toBe(age);
});

test('a damaged value is repaired once, in place, and keys that nobody reads stay as they are', () => {
  restart(JSON.stringify({ __age__: 'old', __version__: 16, __files__: 5, bag: { 1: 2, 3: 'x' }, later: [null] }));
  FileRecord.getData(SAVED.bag)[4] = 1;
  FileRecord.setData(SAVED.gift_count, 1);
  step(1.1);
  expect(stored()).toEqual({
    __age__: 1,
    __version__: 16,
    __files__: {},
    ...CLOCKS,
    bag: { 1: 2, 4: 1 },
    later: [null],
    gift_count: 1,
  });
});

test("the channel's copy is checked like the record that it replaces", () => {
  restart(textOf(1));
  expect(FileRecord.getData(SAVED.free_lottery)).toBe(true);
  FileRecord.receiveCloudRecord(JSON.stringify({ __age__: 2, __version__: 16, free_lottery: 'yes' }), () => {});
  expect(FileRecord.getData(SAVED.free_lottery)).toBe(false);
});

test.each([
  { what: 'an ordinary one', ahead: -3600, days: 0 },
  { what: 'one of a player who was left waiting by a wrong date', ahead: YEAR, days: 366 },
])('a record from before both clocks were saved continues: $what', ({ ahead, days }) => {
  const now = host.now() / 1000;
  restart(JSON.stringify({ __age__: 5, __version__: 16, __files__: {}, __time__: now + ahead }));
  expect(Math.round((Timer.time - now) / DAY)).toBe(days);
});

test('side items are listed, read back and deleted with the rest', () => {
  restart();
  FileRecord.setDataToFile(RANKS, [{ score: 5 }]);
  FileRecord.setDataToFile(HOUSE, 'text');
  step(1.1);
  expect([stored().__files__, storage.getItem(HOUSE.name)]).toEqual([{ FILE_RANK: 1, role_house1: 1 }, 'text']);
  expect(FileRecord.getDataFromFile(RANKS)).toEqual([{ score: 5 }]);
  FileRecord.removeDataFromFile(RANKS);
  expect([FileRecord.getDataFromFile(RANKS), FileRecord.getDataFromFile(HOUSE)]).toEqual([[], 'text']);
  FileRecord.deletAllData(false);
  expect(storage.getItem(HOUSE.name)).toBeNull();
  // The running game saves its house once more when the player leaves.
  FileRecord.setDataToFile(HOUSE, 'text');
  step(1.1);
  const deleted = storage.getItem(KEY)!;
  // The next start knows nothing of this one.
  restart();
  storage.setItem(HOUSE.name, 'text');
  restart(deleted);
  step(1.1);
  expect([stored().__age__, storage.getItem(HOUSE.name)]).toEqual([0, null]);
});

test.each([
  ['[{"score":5},{"score":"high"},7]', [{ score: 5 }]],
  ['[{"score":', []],
])('a damaged side item keeps its good parts: %s', (text, ranks) => {
  storage.setItem(RANKS.name, text);
  expect(FileRecord.getDataFromFile(RANKS)).toEqual(ranks);
});

test('a tab never overwrites what another tab has saved, however much it has changed itself; it restarts', () => {
  restart(textOf(10));
  FileRecord.receiveCloudRecord('', () => {});
  storage.setItem(KEY, textOf(11));
  storage.setItem(HOUSE.name, 'of the other tab');
  for (let count = 0; count < 5; count++) FileRecord.setData(SAVED.gift_count, count);
  FileRecord.setDataToFile(HOUSE, 'of this tab');
  step(3);
  expect([storage.getItem(KEY), storage.getItem(HOUSE.name), copies()]).toEqual([textOf(11), 'of the other tab', []]);
  expect(reload).toHaveBeenCalledOnce();
});

test('of two visible windows, only the one that the player turns to restarts', () => {
  restart(textOf(10));
  setFocus(false);
  storage.setItem(KEY, textOf(11));
  FileRecord.setData(SAVED.gift_count, 1);
  step(3);
  expect([storage.getItem(KEY), reload.mock.calls.length]).toEqual([textOf(11), 0]);
  setFocus(true);
  expect(reload).toHaveBeenCalledOnce();
});

test.each([
  { how: 'shows', comeBack: () => setPageHidden(false) },
  { how: 'taps', comeBack: () => tap(10, 10) },
])('a tab in the background restarts only when the player $how it', ({ comeBack }) => {
  restart(textOf(10));
  setPageHidden(false);
  setPageHidden(true);
  storage.setItem(KEY, textOf(11));
  FileRecord.setData(SAVED.gift_count, 1);
  passTime(3);
  expect([storage.getItem(KEY), reload.mock.calls.length]).toEqual([textOf(11), 0]);
  comeBack();
  expect(reload).toHaveBeenCalledOnce();
});
