import { expect, test } from 'vitest';
import { lottery_each_count } from '../../src/features/contests/mirror/prizes';
import { CURRENCY } from '../../src/tables/items';
import { characters } from '../models/wardrobe/characters';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import drops from './drop_db/clothes';

test('the magic mirror gives whole boards: first its suits, and at the end money, forever', () => {
  const prizes = drops['20']!.items.map(({ id }) => id);
  expect(prizes.length % lottery_each_count).toBe(0);
  const clothes = prizes.slice(0, -lottery_each_count);
  expect(clothes).toEqual(expect.arrayContaining([...partsOfSet(7), ...partsOfSet(22)]));
  expect(new Set(clothes).size).toBe(clothes.length);
  const money: readonly string[] = [CURRENCY.coin, CURRENCY.diamond];
  expect(prizes.slice(-lottery_each_count).filter((id) => !money.includes(id))).toEqual([]);
});

test('a player who has all characters draws no duplicate clothes while pieces are missing', () => {
  const owned = new Set(Object.values(characters).flatMap(({ parts }) => parts));
  /** The queen's plot, bean curd, the pupils' trial, the runway. */
  for (const drop of ['54', '55', '62', '64']) {
    const ids = drops[drop]!.items.map(({ id }) => id);
    const missing = [...new Set(ids.filter((id) => !owned.has(id)))];
    expect([drop, ids.slice(0, missing.length)]).toEqual([drop, missing]);
  }
});
