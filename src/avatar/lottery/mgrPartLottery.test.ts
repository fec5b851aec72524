import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { replaceMembers } from '../../core/testing';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';
import type { LotteryPartRow } from '../../tables/parts';
import { parts, startWardrobe } from '../testing';
import { ADS_FOR_SUIT, mgrPartLottery, type SuitKey } from './mgrPartLottery';

const ids = (first: number, count: number) => Array.from({ length: count }, (_, index) => `${first + index}`);
const drop = (...items: string[]) => ({ items: items.map((id) => ({ id, min: 1, max: 1 })) });
const set = (id: string, suitKey: '0' | '1', ...partIds: number[]): LotteryPartRow => ({
  id,
  suitKey,
  partIds,
  suitIcon: '',
  suitName: '',
});

const openPanelLoading = vi.fn();
const alertDialog = vi.fn();

beforeEach(() => {
  vi.resetAllMocks();
  startWardrobe({
    item_db: {
      ...parts(Object.fromEntries([...ids(101, 10), ...ids(201, 9)].map((id) => [id, { autoSell: true }]))),
      ...parts({ [CURRENCY.coin]: {} }),
    },
    // The player has no coins, but that does not make them new.
    drop_db: { 50: drop(...ids(101, 10)), 52: drop(...ids(201, 9), CURRENCY.coin), 58: drop('101') },
    lottery_part_db: { 0: set('0', '0', 101), 1: set('1', '1', 201, 202), 2: set('2', '0', 102) },
  });
  mgrPartLottery.onload();
  registry.mgrAlert = partly({ openPanelLoading, alertDialog });
  replaceMembers(db.game_cnf, { part_lottery_drop_id: ['50', '52'] });
  db.cop.b_video_mode = 0;
});
const own = (...items: string[]) => {
  for (const id of items) models.mItem.addItem(id, 1);
};
const watch = (suitKey: SuitKey) => {
  for (let ad = 0; ad < ADS_FOR_SUIT; ad++) mgrPartLottery.addSuitAdProgress(suitKey);
};

test.each([
  { owned: [], board: ids(103, 8).reverse() },
  // Things that the player has fill up the rest, even from the end of the row.
  { owned: ids(103, 7), board: ['110', '102', '101', '109', '108', '107', '106', '105'] },
  { owned: ids(101, 10), board: null },
])('a board without $owned shows $board', ({ owned, board }) => {
  own(...owned);
  const [index, items] = mgrPartLottery.getLotteryItems(['50']);
  expect([index, items?.map(({ itemId }) => itemId) ?? null]).toEqual([board && 0, board]);
});

test('the board of nine cards is filled up with coins', () => {
  const cards = mgrPartLottery.getAllLotteryItems();
  const coins = cards.filter(({ itemId }) => itemId === CURRENCY.coin);
  expect([cards.length, coins.length, coins.every(({ count }) => count >= 200 && count <= 2000)]).toEqual([9, 8, true]);
});

test('each set is given once, those of the wanted suit first, and after that any set again', () => {
  const given = (['0', '0', '1', '', '1'] as const).map((suitKey) => {
    const id = mgrPartLottery.getLotteryPartId(suitKey)!;
    mgrPartLottery.setLotteryPartId(id);
    return id;
  });
  expect(given.slice(0, 3)).toEqual(['0', '2', '1']);
  expect(['0', '1', '2']).toEqual(expect.arrayContaining(given));
  mgrPartLottery.onload();
  expect(mgrPartLottery.getLotteryPartId('1')).not.toBeNull();
});

test.each<[part: string | undefined, before: () => void, answer: unknown[] | string | null]>([
  ['102', () => {}, ['PanelPartLotteryProgress', { suitKey: 0 }]],
  ['202', () => watch(0), ['PanelPartLotteryProgress', { suitKey: 1 }]],
  ['102', () => watch(0), null],
  ['999', () => {}, null],
  ['201', () => own(...ids(201, 9)), '已经领取了套装哦！'],
  [undefined, () => watch(0), ['PanelPartLotteryProgress']],
  [undefined, () => [watch(0), watch(1)], '已经领取了套装哦！'],
  [undefined, () => own(...ids(101, 10), ...ids(201, 9)), '已经领取了套装哦！'],
  [
    undefined,
    () => {
      db.cop.b_video_mode = 1;
    },
    ['PanelPartLotteryProgress1'],
  ],
])('when asked for part %s, the lottery opens %o', (partId, before, answer) => {
  before();
  mgrPartLottery.openPanelPartLotteryProgress(partId);
  expect(openPanelLoading.mock.calls).toEqual(Array.isArray(answer) ? [answer] : []);
  expect(alertDialog.mock.calls).toEqual(typeof answer === 'string' ? [[answer]] : []);
});
