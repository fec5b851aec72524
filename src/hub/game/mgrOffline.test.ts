import { expect, test } from 'vitest';
import { HOUR } from '../../core/tools/seconds';
import { items, wait } from '../../data/testing';
import { CURRENCY } from '../../tables/items';
import { levels, startHub } from '../testing';
import { mgrGame } from './mgrGame';
import { mgrOffline } from './mgrOffline';

const start = (offlineProfit: number) =>
  startHub([mgrGame, mgrOffline], {
    role_up_db: levels({}, { offlineProfit }),
    item_db: items({ [CURRENCY.coin]: {} }),
  });

test.each([
  [1800, 2, 0],
  [1801, 2, 3602],
  [3001, 0.5, 1500],
  [5 * HOUR, 2, 18_000],
])('%i seconds away at %f coins a second earn %i', (seconds, rate, profit) => {
  const { mItem } = start(rate);
  wait(seconds);
  expect(mgrOffline.offlineProfit).toBe(profit);
  const paid = mgrOffline.tryGetOfflineProfit(true);
  expect(paid?.count ?? 0).toBe(3 * profit);
  expect([mItem.getItemCount(CURRENCY.coin), mgrOffline.offlineProfit]).toEqual([3 * profit, 0]);
});
