import { expect, test } from 'vitest';
import { CURRENCY } from '../../../../tables/items';
import { judge, payFor } from './pay';

const style = { id: 1, modelId: 'gown', colorId: 4001, printingId: 5001, decorativeId: 6001 };
const nothing = { modelId: undefined, colors: [], prints: [], hangings: [] };

test('a wish is fulfilled by anything that was used, and other things do not count', () => {
  expect(judge(style, { modelId: 'cape', colors: [4002, 4001], prints: [5001], hangings: [6002] })).toEqual({
    met: 2,
    wishes: 4,
  });
  expect(judge({ id: 2, colorId: 4001 }, { ...nothing, prints: [4001] })).toEqual({ met: 1, wishes: 1 });
  expect(judge({ id: 3 }, nothing)).toEqual({ met: 0, wishes: 0 });
});

test.each([
  { why: 'two of three wishes', amounts: [100], met: 2, wishes: 3, count: 67 },
  { why: 'all wishes', amounts: [100], met: 3, wishes: 3, count: 100 },
  { why: 'a style without wishes', amounts: [100], met: 0, wishes: 0, count: 100 },
  { why: 'no wish', amounts: [50], met: 0, wishes: 2, count: 5 },
  { why: 'no wish, and only one thing to give', amounts: [1], met: 0, wishes: 2, count: 1 },
  { why: 'a second amount of 0', amounts: [10, 0], met: 1, wishes: 1, count: 10 },
])('$why: $count', ({ amounts, met, wishes, count }) => {
  const reward = { items: [CURRENCY.coin], amounts, minReward: 5 };
  expect(payFor(reward, { met, wishes })).toEqual({ itemId: CURRENCY.coin, count });
});

test('if a reward has a second item, that one is paid, and without items nothing is paid', () => {
  const all = { met: 1, wishes: 1 };
  expect(payFor({ items: [CURRENCY.coin, CURRENCY.diamond], amounts: [90, 7], minReward: 1 }, all)).toEqual({
    itemId: CURRENCY.diamond,
    count: 7,
  });
  expect(payFor({}, all)).toBeNull();
});
