import { expect, test } from 'vitest';
import { lookAtShown, startCards } from '../../testing';
import { StageReward } from './StageReward';

test('the reward is there with the win, and an ad that ends after it was taken pays the rest', () => {
  const { mItem } = startCards();
  const reward = new StageReward(['1001', 50]);
  expect(mItem.getItemCount('1001')).toBe(50);
  reward.pay();
  reward.pay();
  reward.pay(3);
  expect(lookAtShown()).toEqual([
    ['1001', 50],
    ['1001', 100],
  ]);
  expect(mItem.getItemCount('1001')).toBe(150);
});
