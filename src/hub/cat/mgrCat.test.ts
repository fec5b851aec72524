/*
 * Checks the cat's savings and the goods of each level against a small hub with its own tables.
 * Each test calls start() for a new hub, then moves the clock with wait or adds experience, and
 * reads the results from mgrCat.
 */
import { expect, test } from 'vitest';
import { MsgHandler } from '../../core/MsgHandler';
import { models } from '../../data/models/models';
import { byId, items, wait } from '../../data/testing';
import { mPay } from '../../services/pay/mPay';
import { CURRENCY, ITEM_TYPE, PAY_GROUP, type PayRow, TRACK_KIND } from '../../tables/items';
import { type LevelUpRow, SWITCH_TYPE, type SwitchRow } from '../../tables/progress';
import { levels, startHub } from '../testing';
import { mgrCat } from './mgrCat';

/**
 * The three levels offer 4 + 5 + 6 = 15 goods, so two are left that no level reaches.
 */
const GOODS = 17;
const numbers = Array.from({ length: GOODS }, (_, index) => index + 1);
/** The order of the goods differs from that of their ids. */
const idOf = (number: number) => `${100 - number}`;
const good = (order: number): PayRow => ({
  id: idOf(order),
  gid: PAY_GROUP.catShop,
  order,
  icon: '',
  switchId: idOf(order),
  getItemId: '',
  getCount: 1,
  costItemId: CURRENCY.coin,
  costCount: 0,
});
const once = (id: string): SwitchRow => ({ id, type: SWITCH_TYPE.cycle, count: 1, params: '0:0', delta: 24 });

/**
 * Ten coins a minute make one coin every 6 seconds, and the cat is full after 600.
 */
const level = (goods: number): LevelUpRow => ({ reqId1: 'cat_exp', reqCnt1: goods, coinPerMin: 10, catCoinMax: 100 });

function start() {
  const cat = { type: ITEM_TYPE.track, subType: TRACK_KIND.attribute, baseUp: 'cat', initCount: 1 } as const;
  const started = startHub([mgrCat], {
    item_db: items({ [CURRENCY.coin]: {}, cat, cat_exp: {} }),
    attr_up_db: { cat: [{ reqId1: '', reqCnt1: 0 }, level(4), level(5), level(6)] },
    role_up_db: levels({}, {}),
    pay_db: byId(...numbers.map(good)),
    switch_db: byId(once('1'), ...numbers.map((number) => once(idOf(number)))),
  });
  models.mPay = new mPay(new MsgHandler());
  return started;
}

// 4 seconds fall within the pause of 5 after a collection; 3600 seconds would give 600 coins, cut
// to the maximum of 100.
test.each([
  [4, 0],
  [6, 1],
  [120, 20],
  [3600, 100],
])('%i seconds after a collection the cat has saved %i coins', (seconds, saved) => {
  const { mItem } = start();
  wait(60);
  mgrCat.getCoin();
  expect(mItem.getItemCount(CURRENCY.coin)).toBe(10);
  wait(seconds);
  expect([mgrCat.getCoinPercent(), mgrCat.curCoinCount]).toEqual([saved / 100, saved]);
});

test('each level offers the next goods by order, those that can still be bought first', () => {
  const { mItem, mSwitch } = start();
  const offered = () => mgrCat.getPays().map((id) => 100 - Number(id));
  expect(offered()).toEqual([1, 2, 3, 4]);
  // The two steps cost 4 and 5 points. Level 3 skips the 9 goods of the lower levels and starts
  // with the tenth.
  for (const cost of [4, 5]) {
    mItem.addItem('cat_exp', cost);
    expect(mgrCat.lvup()).toBe(true);
  }
  expect(offered()).toEqual([10, 11, 12, 13, 14, 15]);
  // Each switch allows one use, so these two goods move to the end, still in their own order.
  mSwitch.active(idOf(10));
  mSwitch.active(idOf(12));
  expect(offered()).toEqual([11, 13, 14, 15, 10, 12]);
  expect([mgrCat.isMax, mgrCat.lvup()]).toEqual([true, false]);
});
