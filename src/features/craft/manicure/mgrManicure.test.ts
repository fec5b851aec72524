/*
 * These tests run the nail shop manager on small tables: five customers for three places, a drop
 * of one key, and one part owned from the start. Seating and replacing draw at random, so the
 * tests ask who is waiting or absent instead of naming fixed ids. Each test begins as a new
 * player, and some start again on the same save record to check what is kept.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { replaceMembers } from '../../../core/testing';
import { drop, items, startData, startManagers } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import { CURRENCY } from '../../../tables/items';
import type { ManicurePartRow, ManicureShopStageRow } from '../../../tables/manicure';
import { mgrManicure } from './mgrManicure';

const customer = (stageId: number) => partly<ManicureShopStageRow>({ stageId, dropId: 'tip', newPartCoinCount: 50 });
const part = (id: number, bDefaultOwend = false) => partly<ManicurePartRow>({ id, bDefaultOwend });
const tables = {
  item_db: items({ [CURRENCY.coin]: {}, key: {} }),
  drop_db: { tip: drop('tip', ['key', 1]) },
  manicure_part_db: { 1: part(1, true), 2: part(2) },
  manicure_part_type_db: {},
  manicure_part_container_db: {},
  manicure_shop_suit_db: {},
  manicure_shop_stage_db: Object.fromEntries([1, 2, 3, 4, 5].map((id) => [id, customer(id)])),
};

/**
 * This list is shared by the whole file, so a test that reads it has to empty it first.
 */
const opened: unknown[] = [];
replaceMembers(mgrAlert, { openPanelLoading: (...order: unknown[]) => void opened.push(order) });

const waiting = () => Object.values(mgrManicure.getShopStageIds()).filter((id) => id !== null);
/**
 * Three places and five customers leave at least two absent, so a result is certain.
 */
const absent = () => [1, 2, 3, 4, 5].find((id) => !waiting().includes(id))!;

let data: ReturnType<typeof startData>;
/**
 * The data has to be started before the manager, which reads tables and save record while loading.
 * False stands for a restart with the earlier record.
 */
function start(isNewPlayer = true) {
  data = startData(tables, isNewPlayer);
  startManagers(mgrManicure);
}
beforeEach(() => start());

test('three different customers wait, and are the same after a restart', () => {
  const first = waiting();
  expect(new Set(first).size).toBe(3);
  start(false);
  expect(waiting()).toEqual(first);
});

test('a customer pays once, with extra for new parts, and another one comes', () => {
  const [served] = waiting();
  expect(mgrManicure.finishShopStage(served!, 2)).toEqual([
    { itemId: 'key', count: 1 },
    { itemId: CURRENCY.coin, count: 100 },
  ]);
  expect(waiting()).toHaveLength(3);
  expect(data.mItem.getItemCount(CURRENCY.coin)).toBe(100);
  // The served customer may be drawn again at once, so somebody surely absent is used to show that
  // nothing is paid.
  expect(mgrManicure.finishShopStage(absent(), 2)).toEqual([]);
  expect(data.mItem.getItemCount(CURRENCY.coin)).toBe(100);
});

// Filling three empty places sets the day's counter to 10 - 3 = 7. Once it is used up, finishing
// leaves a place empty, while addShopStage does not look at the counter. The limit of 20 only
// keeps the loop finite.
test('after a number of customers the places stay empty, until one is called', () => {
  for (let count = 0; count < 20 && waiting().length > 0; count++) mgrManicure.finishShopStage(waiting()[0]!);
  expect(waiting()).toEqual([]);
  mgrManicure.addShopStage(1);
  expect(waiting()).toHaveLength(1);
});

test('a chosen customer always finds a place', () => {
  const chosen = absent();
  mgrManicure.addShopStageById(chosen);
  expect(waiting()).toHaveLength(3);
  expect(waiting()).toContain(chosen);
});

test('a customer whose nails are being done keeps her place and pays, whoever is called meanwhile', () => {
  const [served] = waiting();
  mgrManicure.servedStageId = served!;
  // Each call replaces a random waiting customer. Without protection she would keep her place
  // through all 20 calls with a chance of (2/3)^20, about 0.03 percent.
  for (let call = 0; call < 20; call++) mgrManicure.addShopStageById(absent());
  // The field is static and would otherwise stay set for later tests.
  mgrManicure.servedStageId = null;
  // No new parts means 0 coins, which is reported as null after the drop.
  expect(mgrManicure.finishShopStage(served!)).toEqual([{ itemId: 'key', count: 1 }, null]);
});

test('a part is given and shown once, and is still there later', () => {
  opened.length = 0;
  expect([1, 2].map((id) => mgrManicure.isPartOwend(id))).toEqual([true, false]);
  mgrManicure.getPart(2);
  // The second call finds the part already marked and returns before opening a panel.
  mgrManicure.getPart(2);
  expect(opened).toEqual([['PanelManicureItemGet', { partId: 2 }]]);
  start(false);
  expect(mgrManicure.isPartOwend(2)).toBe(true);
});
