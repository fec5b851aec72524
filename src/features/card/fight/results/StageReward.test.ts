/*
 * Checks how StageReward counts: the win itself paid the first 50, so pay() adds nothing, and
 * pay(3) adds and shows 50 × 2 = 100.
 */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../../../tables/items';
import { lookAtShown, startCards } from '../../testing';
import { StageReward } from './StageReward';

test('an ad that ends after the reward was taken pays the rest', () => {
  const { mItem } = startCards();
  const reward = new StageReward([CURRENCY.coin, 50]);
  reward.pay();
  reward.pay();
  reward.pay(3);
  expect(lookAtShown()).toEqual([
    [CURRENCY.coin, 50],
    [CURRENCY.coin, 100],
  ]);
  expect(mItem.getItemCount(CURRENCY.coin)).toBe(100);
});
