/*
 * Checks how the shop draws customers and wishes, moves through the levels of pay and keeps its
 * counters. Each test begins with small tables and with character 3 under contract. Random draws
 * are repeated many times and compared as sets, so a test states exactly which results can occur.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../../core/partly';
import { often } from '../../../core/testing';
import { models } from '../../../data/models/models';
import { startData, startManagers } from '../../../data/testing';
import { mgrGame } from '../../../hub/game/mgrGame';
import { CURRENCY } from '../../../tables/items';
import type { MakeClothesCustomerRow, MakeClothesLevelRow, MakeClothesModelRow } from '../../../tables/make-clothes';
import { mgrDIY } from '../garments/mgrDIY';
import { mgrMakeClothMain as shop } from './mgrMakeClothMain';

const customer = (id: number, ...supportRoleIds: number[]) => partly<MakeClothesCustomerRow>({ id, supportRoleIds });
const garment = (id: number, modelId: string) => partly<MakeClothesModelRow>({ id, modelId });
/**
 * Levels 1 and 2 are ordered, 3 is not. Each pays ten times its id, so an amount tells which level
 * was used.
 */
const level = (id: number): MakeClothesLevelRow => ({
  id,
  rounter: id < 3 ? 1 : 0,
  itemsId: [CURRENCY.coin],
  amounts: [id * 10],
  minReward: id,
});

/**
 * Imitates a start of the game. The answer about the new day has to be in place before the
 * managers start, because they act on it.
 */
const nextStart = (isNewDay: boolean) => {
  vi.spyOn(models.mSwitch, 'dailyActive', 'get').mockReturnValue(isNewDay);
  startManagers(shop);
};
/**
 * Reading the pay also moves the shop on by one level, so the order of these calls matters.
 */
const paid = () => shop.getCurLevelReward().amounts[0];

beforeEach(() => {
  // Spies of the previous test are removed first, or its contract index and unlocked parts would
  // leak into this one.
  vi.restoreAllMocks();
  startData({
    make_clothes_level_db: { 1: level(1), 2: level(2), 3: level(3) },
    make_clothes_customer_db: { 3: customer(3, 7, 16), 16: customer(16, 3), 20: customer(20, 3) },
    make_clothes_model_db: { 6: garment(6, 'gown'), 7: garment(7, 'cape') },
    make_clothes_style_db: {
      1: { id: 1, modelId: 'gown' },
      2: { id: 2, colorId: 4001 },
      3: { id: 3, modelId: 'cape', colorId: 4001 },
      4: { id: 4, modelId: 'gown', printingId: 5001 },
    },
  });
  vi.spyOn(mgrGame, 'contractIndex', 'get').mockReturnValue(3);
  shop.onload();
});

test('two new customers come each day, and a restart brings no more', () => {
  shop.useNewDailyCount();
  shop.useNewDailyCount();
  nextStart(false);
  // Two uses take the count from 2 to 0, and a start on the same day leaves it there.
  expect(shop.newDailyCount).toBe(0);
  nextStart(true);
  expect(shop.newDailyCount).toBe(2);
});

test('customers pay by one level after the other, even after a restart, and then start again', () => {
  expect([paid(), paid()]).toEqual([10, 20]);
  nextStart(false);
  // Level 3 pays 30 and moves on to 4, which has no row, so the shop falls back to level 1 and
  // pays 10.
  expect([paid(), paid()]).toEqual([30, 10]);
});

test('customers only want what the player can make, and the first ones of a day want a certain garment', () => {
  // Part 6 is the gown and 4001 a colour, so styles 1 and 2 can be made, while 3 lacks the cape
  // and 4 the print.
  const unlocked = new Set<string | number>([6, 4001]);
  vi.spyOn(mgrDIY, 'isPartUnlocked').mockImplementation((id) => unlocked.has(id));
  const wishes = () => often(() => shop.randomStyleData()?.id);
  // Style 2 names no garment and is left out while the count is 0 or more.
  expect(wishes()).toEqual(new Set([1]));
  // It takes three steps, from 2 to -1, because 0 still counts as one of the first customers.
  for (let served = 0; served < 3; served++) shop.useNewDailyCount();
  expect(wishes()).toEqual(new Set([1, 2]));
  for (const id of [7, 5001]) unlocked.add(id);
  expect(wishes()).toEqual(new Set([1, 2, 3, 4]));
});

test('the player herself is never one of the first customers', () => {
  const early = () => often(() => shop.randomEarlyBird());
  expect(early()).toEqual(new Set([16, 20]));
  // With 16 under contract only 20 remains of the two.
  vi.spyOn(mgrGame, 'contractIndex', 'get').mockReturnValue(16);
  expect(early()).toEqual(new Set([20]));
});

test('the owner of the shop is the character under contract, and her friends come', () => {
  // The owner must be chosen first, since the draws below use her list of friends.
  shop.getRoleId();
  expect(shop.curRoleId).toBe(3);
  expect(often(() => shop.randomRoleId())).toEqual(new Set([7, 16]));
  // The owner is not among her own friends, so she is added at the end.
  expect(shop.getAllCustomerIds()[0]).toEqual([7, 16, 3]);
});

test('the bird gives its first chip for free once', () => {
  expect(shop.getOpenPetGetChipCount()).toBe(0);
  shop.addOpenPetGetChipCount();
  // Loading again must not reset the count, which is kept in the saved record.
  shop.onload();
  expect(shop.getOpenPetGetChipCount()).toBe(1);
});

test('a missing character is not noted, but the one with the index 0 is', () => {
  // The list is emptied first because the whole of it is compared below.
  shop.setAdvSus([]);
  // A plain truth test would drop the 0 along with the two missing values.
  for (const idx of [undefined, null, 0]) shop.pushAdvSus(idx);
  expect([shop.getAdvSus(), shop.bAdvSusEnd(0)]).toEqual([[0], true]);
});
