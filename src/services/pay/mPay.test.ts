/*
 * Buys shop goods through `models.mPay` and checks what the player pays, what lands in the bag and
 * what the buyer's callback receives. `buy` appends the callback's arguments to `results`, and
 * `bag` reads the counts of coin, ticket and gift in that order. For money the tests play the
 * channel: `asked` gives the request, and `answer` replies with the `userData` taken from it. The
 * services start again before each test, with an empty bag.
 */
import { beforeEach, expect, test } from 'vitest';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { items } from '../../data/testing';
import { CURRENCY } from '../../tables/items';
import { mgrSdk } from '../channel/mgrSdk';
import { answer, asked, hear, heard, startServices } from '../testing';

/**
 * `more` is spread last, so even `getItemId: undefined` replaces the default of 2 gifts for 10
 * coins.
 */
const good = (id: string, order: number, more: object) => [
  id,
  { id, gid: 1, order, icon: '', getItemId: 'gift', getCount: 2, costItemId: 'coin', costCount: 10, ...more },
];
const tables = {
  item_db: items({ coin: {}, ticket: {}, gift: {} }),
  switch_db: { once: { id: 'once', type: 1, params: '0:00', delta: 24, duration: 24, count: 1 } },
  pay_db: Object.fromEntries([
    good('plain', 3, {}),
    good('free', 2, { costCount: 0, switchId: 'once' }),
    good('ticketFirst', 1, {
      firstCostItemId: 'ticket',
      firstCostCount: 1,
      costItemId: CURRENCY.money,
      payCode: 'code1',
    }),
    good('unsold', 0, { costItemId: CURRENCY.money, payCode: 'code2' }),
    good('nothing', 4, { getItemId: undefined }),
    good('elsewhere', 0, { gid: 2 }),
  ]),
};

const results: [boolean, ItemInfo[] | undefined][] = [];
const buy = (id: string, isFree?: boolean) =>
  models.mPay.buyGoods(id, (success, items) => results.push([success, items]), 25, isFree);
const bag = () => ['coin', 'ticket', 'gift'].map((id) => models.mItem.getItemCount(id));
const GIFT = [{ itemId: 'gift', count: 2 }];

beforeEach(() => {
  startServices(tables);
  mgrSdk.onload();
  // 'unsold' needs `code2`, which is missing here, so `getPays` drops it although its order 0
  // would put it first.
  mgrSdk.payInfo = { code1: {} };
  results.length = 0;
  asked();
});

test('a shop offers in order what can be bought now, and for money only what the channel sells', () => {
  expect(models.mPay.getPays(1)).toEqual(['ticketFirst', 'free', 'plain', 'nothing']);
  buy('free');
  expect([models.mPay.getActive('free'), models.mPay.getPays(1)]).toEqual([false, ['ticketFirst', 'plain', 'nothing']]);
  db.cop.isPayEnabled = false;
  // 'ticketFirst' goes too, though a ticket could buy it: the filter looks at `payCode`, not at
  // the first price.
  expect(models.mPay.getPays(1)).toEqual(['plain', 'nothing']);
  expect(models.mPay.getAllPays(2)).toEqual(['elsewhere']);
});

test('a price can be paid if the bag contains it, and money always can', () => {
  // 'ticketFirst' is in reach without a ticket because the money price is tested before the first
  // price.
  const inReach = () => ['plain', 'free', 'ticketFirst', 'unknown'].filter((id) => models.mPay.isCostEnough(id));
  expect(inReach()).toEqual(['free', 'ticketFirst']);
  models.mItem.addItem('coin', 10);
  expect(inReach()).toEqual(['plain', 'free', 'ticketFirst']);
});

test('goods cost what their row says, or nothing', () => {
  buy('plain');
  // `splice(0)` also empties `results`, so the later check sees just the three successes.
  expect([results.splice(0), bag()]).toEqual([[[false, undefined]], [0, 0, 0]]);
  models.mItem.addItem('coin', 15);
  hear('PAY_SUC');
  buy('plain');
  buy('plain', true);
  buy('free');
  // 15 coins less 10 for the first 'plain' leave 5; the second skips its price and 'free' costs 0.
  // Three purchases of 2 gifts make 6.
  expect(bag()).toEqual([5, 0, 6]);
  expect(results).toEqual(Array(3).fill([true, GIFT]));
  models.mItem.addItem('coin', 15);
  buy('nothing');
  // Goods without an item still succeed, but `giveGoods` returns before it sends PAY_SUC.
  expect([results.at(-1), heard.map(([, id]) => id)]).toEqual([
    [true, undefined],
    ['plain', 'plain', 'free'],
  ]);
});

test('money is requested only if the first price cannot be paid; each payment gives its goods once', () => {
  models.mItem.addItem('ticket', 1);
  buy('ticketFirst');
  expect([asked(), bag()]).toEqual([[], [0, 0, 2]]);
  buy('ticketFirst');
  // The ticket is spent, so this purchase went to the channel, and its callback waits for the
  // answer.
  const { payId, userData } = asked()[0]!.data;
  expect([payId, results.length]).toEqual(['code1', 1]);
  answer('/c/payResult', { code: 1, userData });
  // The repeated answer must add neither gifts nor a second callback.
  answer('/c/payResult', { code: 1, userData });
  expect([bag(), results.length]).toEqual([[0, 0, 4], 2]);
});

test('the player is told why a payment has failed', () => {
  hear('UI_SHOW_TIP');
  buy('ticketFirst');
  answer('/c/payResult', { code: 0, msg: '计费点未找到', userData: asked()[0]!.data.userData });
  expect([heard, results, bag()]).toEqual([[['UI_SHOW_TIP', '计费点未找到']], [[false, undefined]], [0, 0, 0]]);
});

test('goods that were paid for in an earlier run are given as soon as the bag is ready', () => {
  answer('/c/prePayResult', { code: 1, userData: JSON.stringify({ payId: 'plain' }) });
  answer('/c/prePayResult', { code: 0, userData: JSON.stringify({ payId: 'plain' }) });
  expect(bag()).toEqual([0, 0, 2]);
  _G.sendMsg('BASE_MGR_LOADED');
  expect(bag()).toEqual([0, 0, 2]);
});
