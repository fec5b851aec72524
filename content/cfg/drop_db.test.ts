import { expect, test } from 'vitest';
import { lottery_each_count } from '../../src/features/contests/constants';
import { CURRENCY } from '../../src/tables/items';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import drops from './drop_db/clothes';

test('the magic mirror gives whole boards: its suits first, and at the end money, which comes for ever', () => {
  const prizes = drops['20']!.items.map(({ id }) => id);
  expect(prizes.length % lottery_each_count).toBe(0);
  const clothes = prizes.slice(0, -lottery_each_count);
  expect(clothes).toEqual(expect.arrayContaining([...partsOfSet(7), ...partsOfSet(22)]));
  expect(new Set(clothes).size).toBe(clothes.length);
  const money: readonly string[] = [CURRENCY.coin, CURRENCY.diamond];
  expect(prizes.slice(-lottery_each_count).filter((id) => !money.includes(id))).toEqual([]);
});
