/*
 * Runs mgrDIY against small tables and checks what a player can use, earns and keeps. Before each
 * test, `start()` begins a new player, and a later `start(false)` runs `onload` again on the same
 * record, which is how the tests tell saved state from state held in memory. The alerts that
 * mgrDIY raises end in two mocks, so panels and messages are counted instead of shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../../core/partly';
import { FileRecord } from '../../../core/save/FileRecord';
import { replaceMembers } from '../../../core/testing';
import { models } from '../../../data/models/models';
import { startData, startManagers } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import { storage, toBase64, toJpeg, zlib } from '../../../platform';
import type { PaintCommand } from '../../../render/paint/PaintRecorder';
import type { MakeClothesModelRow, PaintColorRow } from '../../../tables/make-clothes';
import { type GoalRow, QUEST_TYPE, type QuestRow } from '../../../tables/progress';
import { mgrDIY } from './mgrDIY';
import { PART_DATA_PREFIX, SAVED } from './saved';

// Without a screen there is nothing to photograph.
vi.mock(import('./garmentPhotos'), () => ({ photograph() {}, showPhoto: () => true }));

const garment = (id: number, way: Partial<MakeClothesModelRow> = {}) =>
  partly<MakeClothesModelRow>({ id, itemId: `dress${id}`, modelId: `model${id}`, ...way });
const quest = (id: string, type: QuestRow['type']) => partly<QuestRow>({ id, type, goals: [id] });
/**
 * A quest and its goal share an id. The value 2 means that a customer must be served twice: 16 for
 * quest 1, 17 for quest 2.
 */
const goal = (id: string) =>
  partly<GoalRow>({ id, actionId: 'DIY_CLOTHES', value: 2, targetId: id === '1' ? '16' : '17', type: 'min' });
const dresses = [1, 2, 3, 4, 5].map((id) => [`dress${id}`, { id: `dress${id}` }]);

/**
 * Garment 1 is the only one with neither a quest nor ads, so it alone is free. Of the materials,
 * 4001 and 6001 have a positive `defaultAmount` and are free too, but 4002 is not.
 */
const tables = {
  item_db: Object.fromEntries(dresses),
  make_clothes_model_db: {
    1: garment(1),
    2: garment(2, { questId: '1' }),
    3: garment(3, { bAdv: true, advCount: 3 }),
    4: garment(4, { questId: '2' }),
  },
  make_clothes_customer_db: { 16: { id: 16, modelId: 2 } },
  paint_color_db: { 4001: partly<PaintColorRow>({ id: 4001, defaultAmount: 1 }), 4002: { id: 4002, defaultAmount: 0 } },
  paint_print_db: {},
  paint_hangings_db: { 6001: { id: 6001, defaultAmount: 1 } },
  quest_db: { 1: quest('1', QUEST_TYPE.garment), 2: quest('2', QUEST_TYPE.main) },
  goal_db: { 1: goal('1'), 2: goal('2') },
};

const opened = vi.fn();
const told = vi.fn();
function start(isNewPlayer = true, more = {}) {
  mgrDIY.stopProcMsg();
  // The data must be there first, because `onload` reads the tables and the record at once.
  startData({ ...tables, ...more }, isNewPlayer);
  startManagers(mgrDIY);
}
beforeEach(() => {
  vi.restoreAllMocks();
  opened.mockClear();
  told.mockClear();
  replaceMembers(mgrAlert, { openPanelLoading: opened, alertText: told });
  start();
});
const unlocked = () => [1, 2, 3, 4, 4001, 4002, 6001].filter((id) => mgrDIY.isPartUnlocked(id));

/** As many different strokes as when a child tries all colours on one dress. */
const busy = (seed: number): PaintCommand[] =>
  Array.from({ length: 6000 }, (_, i) => {
    // As 37 and 100 have no common factor, 100 steps in a row give 100 different values: seed 1
    // starts with 1, 38, 75, 12.
    const u = (i * 37 + seed) % 100;
    const place = [u, Math.floor(i / 60)] as const;
    // Products such as 0.2 * 3 = 0.6000000000000001 are written to JSON with all their digits,
    // which makes the text longer.
    const flow = 0.2 * (1 + (i % 7));
    // 6000 steps at 500 per colour give twelve colours, 4001 to 4012.
    const paint = 4001 + Math.floor(i / 500);
    const look = ['P_COLOR', 'P0_COLOR', paint, 'paintLayer1Texture', true, true, true, false] as const;
    return ['DG', flow, 'PaintMask', ...place, 1, ...look];
  });

test('a new player gets the free things, but only once', () => {
  expect([unlocked(), models.mItem.getItemCount('dress1')]).toEqual([[1, 4001, 6001], 1]);
  // Garment 5 would be free by its row, but garment 1 is already unlocked, so `unlockFreeThings`
  // returns early. `diyPartMap` lists it all the same.
  start(false, { make_clothes_model_db: { 1: garment(1), 5: garment(5) } });
  expect([mgrDIY.isPartUnlocked(5), models.mItem.getItemCount('dress1')]).toEqual([false, 1]);
  expect(Object.keys(mgrDIY.diyPartMap)).toEqual(['dress1', 'dress5']);
});

test('designs for a customer unlock her garment; quests of other kinds unlock nothing', () => {
  // Both goals reach 2. Garment 4 names quest 2, yet stays locked because that quest is not of the
  // garment type.
  for (const customer of [16, 17, 16, 17]) models.mGoal.commit('DIY_CLOTHES', 1, `${customer}`);
  expect([unlocked(), models.mItem.getItemCount('dress2')]).toEqual([[1, 2, 4001, 6001], 1]);
  expect(opened.mock.calls).toEqual([['PanelDIYPartGet', { roleId: 16, partId: 'dress2' }]]);
});

test('a garment that costs three ads comes with the third, and only once', () => {
  const got = vi.fn();
  // Ads one and two only raise the count, the third unlocks, and the last two return before
  // counting.
  for (let ad = 0; ad < 5; ad++) mgrDIY.addModelAdvCount(3, got);
  expect([got.mock.calls.length, models.mItem.getItemCount('dress3')]).toEqual([1, 1]);
});

test('the jobs never drop below zero, and a call without a count adds one', () => {
  expect(mgrDIY.getDailyCount()).toBe(10);
  mgrDIY.addDailyCount(-12);
  expect(mgrDIY.getDailyCount()).toBe(0);
  // A count of 0 is treated like a missing one, so the result is 0 + 1 = 1, which must also
  // survive the restart.
  mgrDIY.addDailyCount(0);
  start(false);
  expect(mgrDIY.getDailyCount()).toBe(1);
});

test('nine busy designs fit the storage, and come back as they were', () => {
  for (let i = 1; i <= 9; i++) {
    mgrDIY.cacheDiy(`part${i}`, busy(i), 6001, 1);
    expect(mgrDIY.saveDiy(`part${i}`)).toBe(true);
  }
  const names = Object.values(FileRecord.getData(SAVED.mgrDIY).savedKeys);
  const signs = names.reduce((sum, name) => sum + storage.getItem(name)!.length, 0);
  // As plain JSON, these 54,000 steps of nearly 100 characters each would take about five million.
  expect(signs).toBeLessThan(2_000_000);

  start(false);
  expect(mgrDIY.getPartPaintCommands('part9')).toEqual(busy(9));
  expect([mgrDIY.getPartDec('part9'), mgrDIY.getPartModelId('part9')]).toEqual([6001, 'model1']);
  // The restart emptied the workbench, so there is no temporary design, and nothing for `saveDiy`
  // to save.
  expect([mgrDIY.isDiy('part9'), mgrDIY.isDiy('part9', true), mgrDIY.saveDiy('part9')]).toEqual([true, false, false]);
});

test('a garment that was lent for a design belongs to the player once the design is saved', () => {
  mgrDIY.cacheDiy('dress3', [], undefined, 3);
  expect(models.mItem.isOwned('dress3')).toBe(false);
  for (let time = 0; time < 2; time++) mgrDIY.saveDiy('dress3');
  // Saving gives the item once, but does not unlock the garment for further designs.
  expect([models.mItem.getItemCount('dress3'), mgrDIY.isPartUnlocked(3)]).toEqual([1, false]);
});

test('who kept a lent garment before it was given to her finds it among her own at the next start', () => {
  mgrDIY.cacheDiy('dress3', [], undefined, 3);
  mgrDIY.saveDiy('dress3');
  // Recreates a record that has the design but lacks the item.
  models.mItem.subItem('dress3', 1);
  for (let time = 0; time < 2; time++) start(false);
  expect(models.mItem.getItemCount('dress3')).toBe(1);
});

test('if a design cannot be saved, the old one stays, and the player is told', () => {
  mgrDIY.cacheDiy('dress1', [['RW', 'first']], undefined, 1);
  mgrDIY.saveDiy('dress1');
  mgrDIY.cacheDiy('dress1', [['RW', 'second']], undefined, 1);
  vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  expect([mgrDIY.saveDiy('dress1'), told.mock.calls.length]).toEqual([false, 1]);
  // The failed save returns before the saved design is replaced, while the workbench keeps the new
  // one.
  expect(mgrDIY.getPartPaintCommands('dress1')).toEqual([['RW', 'first']]);
  expect(mgrDIY.getPartPaintCommands('dress1', true)).toEqual([['RW', 'second']]);
  vi.restoreAllMocks();
  start(false);
  expect(mgrDIY.getPartPaintCommands('dress1')).toEqual([['RW', 'first']]);
});

test('a design in the old format shows its picture until the part is made again', () => {
  const picture = toJpeg({ width: 8, height: 8, data: new Uint8Array(256).fill(200) }, 90);
  // Packed in the reverse order of `unpackLayer`, which undoes base64, then zlib, then JPEG.
  storage.setItem(`${PART_DATA_PREFIX}dress1`, JSON.stringify({ layer1: toBase64(zlib(picture)), modelId: 1 }));
  storage.setItem(`${PART_DATA_PREFIX}dress2`, 'broken');
  // `readDesigns` only looks for parts that are keys here, so both must be listed.
  FileRecord.setData(SAVED.mgrDIY, { savedKeys: { dress1: '', dress2: '' } });
  start(false);
  expect(mgrDIY.getPartTexture2d('dress1', 1)).toMatchObject({ width: 8, lock: true });
  expect([mgrDIY.getPartTexture2d('dress1', 2), mgrDIY.getPartTexture2d('dress1', 1, true)]).toEqual([null, null]);
  expect([mgrDIY.isDiy('dress1'), mgrDIY.isDiy('dress2')]).toEqual([true, false]);
  expect(mgrDIY.getPartPaintCommands('dress1')).toBeUndefined();

  mgrDIY.cacheDiy('dress1', [['RW', 'new']], 6001, 1);
  mgrDIY.saveDiy('dress1');
  // A design in the new format takes precedence, so the old picture is no longer returned.
  expect([mgrDIY.getPartTexture2d('dress1', 1), mgrDIY.getPartDec('dress1')]).toEqual([null, 6001]);
});
