import { beforeEach, expect, test, vi } from 'vitest';
import { plantInRecord } from '../../core/save/testing';
import { listen, wait } from '../../data/testing';
import { gzip, host, loader, toUtf8 } from '../../platform';
import { passTime, setFiles } from '../../platform/testing';
import { CURRENCY } from '../../tables/items';
import { mgrSuit } from '../suits/mgrSuit';
import { parts, startWardrobe, suits, types } from '../testing';
import { mgrPart } from './mgrPart';
import type { TagWish } from './scores';

const wardrobe = {
  part_type_db: types({ 0: 'brow', 8: 'bob', 12: 'dress', 15: '' }),
  item_db: parts({
    brow: { gid: 0 },
    bob: { gid: 8 },
    dress: { gid: 12 },
    gown: { gid: 12 },
    wand: { gid: 15 },
  }),
};
const usual = { 0: 'brow', 8: 'bob', 12: 'dress' };
/** A wardrobe in which everything is for sale. */
const priced = (...ids: string[]) => ({
  item_db: parts(Object.fromEntries(ids.map((id) => [id, { costItem: CURRENCY.coin, costCount: 100 }]))),
});

beforeEach(() => {
  host.console.error = () => {};
});

test('damaged values in the record count as never saved', () => {
  const tables = { ...wardrobe, item_db: parts({ gown: { gid: 12, costItem: CURRENCY.coin, costCount: 5 } }) };
  startWardrobe(tables);
  for (const key of ['KEY_PART_WEAR', 'KEY_PART_DEFAULT', 'KEY_SUIT_DATA', 'spe_buy_parts'] as const) {
    plantInRecord({ [key]: 'damaged' });
  }
  startWardrobe(tables, { isNewPlayer: false });
  expect([mgrPart.partsWear, mgrPart.speBuyPartData]).toEqual([usual, [{ itemId: 'gown', sell: 5 }]]);
  expect(mgrSuit.isSuitAwarded('1')).toBe(false);
});

test.each([
  [[], ['brow', 'bob', 'dress']],
  [
    ['wand', 'unknown', 'gown'],
    ['wand', 'gown', 'brow', 'bob'],
  ],
  [
    { 12: 'gown', 15: '' },
    { ...usual, 12: 'gown' },
  ],
  [
    { 3: 'unknown', 15: 'wand' },
    { ...usual, 15: 'wand' },
  ],
])('%j is completed', (outfit, complete) => {
  startWardrobe(wardrobe);
  const given = structuredClone(outfit);
  expect(mgrPart.checkDefaultParts(outfit)).toEqual(complete);
  expect(outfit).toEqual(given);
});

test.each([
  [{ tag1: 1, tag2: 3 }, 65],
  [{ tag1: 1, tag2: 0 }, 30],
  [{ tag1: 0, tag2: 3 }, 100],
  [{ tag1: 0, tag2: 0 }, 0],
])('for the tags %j the part scores %i', (tags, score) => {
  startWardrobe({ item_db: parts({ dress: { it: [3, 0, 5] }, plain: {} }) });
  const level = { ...tags, tag1Weight: 10, tag2Weight: 20, score };
  expect(mgrPart.calcLevelScore({ 12: 'dress', 8: 'plain', 15: '' }, level)).toMatchObject({
    partsScore: { 12: score, 8: 0, 15: 0 },
    totalScore: score,
    suc: true,
  });
  expect(mgrPart.calcLevelScore(['dress'], { ...level, score: score + 1 }).suc).toBe(false);
});

test.each([
  [2, true],
  ['2', true],
  [3, false],
  [{ tag1: 1, tag2: 2 }, true],
  [{ tag1: 1, tag2: 3 }, false],
  [{ tag2: 3 }, false],
  [{ tag1: 3, tag2: { tag1: 2 } }, false],
  [{ tag1: { tag1: 3, tag2: 1 }, tag2: 2 }, false],
  [{}, false],
])('the wish %j for a part with the tags 1 and 2: %s', (wish, fits) => {
  expect(mgrPart.isMatchTag(wish as TagWish, 1, 2)).toBe(fits);
});

test("today's sale stays until tomorrow, the cheapest first", () => {
  const names = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i'];
  const discounts = () => mgrPart.speBuyPartData.map(({ sell }) => sell);
  startWardrobe(priced('a', 'b', 'c'), { isSaleFree: true });
  expect(discounts()).toEqual([0, 0, 5]);
  startWardrobe(priced(...names));
  expect(discounts()).toEqual([5, 5, 6, 6, 7, 7, undefined, undefined]);
  const offers = mgrPart.speBuyPartData.slice(1);
  mgrPart.speBuyPartData = offers;
  startWardrobe(priced(...names), { isNewPlayer: false });
  expect(mgrPart.speBuyPartData).toEqual(offers);
  wait(86_400);
  startWardrobe(priced(...names), { isNewPlayer: false });
  expect(mgrPart.speBuyPartData.length).toBe(8);
});

test('when a new character comes in clothes from the sale, others take their place', () => {
  const names = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i', 'j'];
  startWardrobe(priced(...names));
  const discounts = mgrPart.speBuyPartData.map(({ sell }) => sell);
  const [first, second] = mgrPart.speBuyPartData.map(({ itemId }) => itemId);
  mgrPart.setContractParts(Object.fromEntries([first, second].entries()));
  const offered = mgrPart.speBuyPartData.map(({ itemId }) => itemId);
  expect(offered.toSorted()).toEqual(names.filter((id) => id !== first && id !== second));
  expect(mgrPart.speBuyPartData.map(({ sell }) => sell)).toEqual(discounts);
});

test('the first copy of a part counts, and the last one of a suit completes it', () => {
  const { mItem, mGoal } = startWardrobe({
    item_db: parts({ gown: {}, crown: {}, sole: { subType: 2 } }),
    suit_db: suits({ 10: { parts: ['crown', 'gown'] }, 9: { parts: ['gown'] } }),
  });
  const goals = vi.spyOn(mGoal, 'commit');
  const heard: unknown[] = [];
  const ears = listen({ GET_NEW_PART: (id) => heard.push(id), SUIT_UPDATE: () => heard.push('suit') });
  for (const id of ['crown', 'crown', 'sole', 'gown']) mItem.addItem(id, 1);
  ears.stopProcMsg();
  // The first suit that holds the gown is the one with the lower number.
  expect(heard).toEqual(['crown', 'gown', 'suit']);
  expect(goals.mock.calls.flatMap(([action]) => (action === 'ITEM_GET' ? [] : action))).toEqual([
    'PART_COUNT',
    'PART_COUNT',
    'NEW_SUIT',
  ]);
});

test('after four ads, trials are free until tomorrow', () => {
  startWardrobe(wardrobe);
  const states = Array.from({ length: 4 }, () => {
    mgrPart.addFreeTryPartAdvCount();
    return mgrPart.isFreeTryPart;
  });
  expect(states).toEqual([false, false, false, true]);
  startWardrobe(wardrobe, { isNewPlayer: false });
  expect(mgrPart.isFreeTryPart).toBe(true);
  wait(86_400);
  startWardrobe(wardrobe, { isNewPlayer: false });
  expect(mgrPart.isFreeTryPart).toBe(false);
});

test('a picture finds its paint area by its name alone', () => {
  loader.clearRes('res/cfg/paintData.txt');
  setFiles({ 'res/cfg/paintData.txt': gzip(toUtf8('{"face_01":[[0,1]]}')) });
  startWardrobe(wardrobe);
  passTime(0.1);
  const urls = ['res/texture/face_01.png', 'face_01.lh', 'face_02.png', ''];
  expect(urls.map((url) => mgrPart.getPaintData(url))).toEqual([[[0, 1]], [[0, 1]], undefined, undefined]);
});

test('the player can buy what has a price and is not owned', () => {
  const { mItem } = startWardrobe({
    item_db: parts({
      gown: { costItem: CURRENCY.coin, costCount: 5 },
      crown: { costItem: CURRENCY.coin, costCount: 5 },
      gift: {},
    }),
  });
  mItem.addItem('crown', 1);
  expect(mgrPart.getBuyParts()).toEqual(['gown']);
});
