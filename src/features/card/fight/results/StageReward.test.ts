import { expect, test } from 'vitest';
import { lookAtShown, startCards } from '../../testing';
import { StageReward } from './StageReward';

test('an ad that ends after the reward was taken pays the rest', () => {
  const { mItem } = startCards();
  const reward = new StageReward(['1001', 50]);
  reward.pay();
  reward.pay();
  reward.pay(3);
  expect(lookAtShown()).toEqual([
    ['1001', 50],
    ['1001', 100],
  ]);
  expect(mItem.getItemCount('1001')).toBe(100);
});
