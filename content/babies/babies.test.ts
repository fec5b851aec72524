/*
 * Checks that the tables of babies and their names agree with the lists of parents and babies.
 */
import { expect, test } from 'vitest';
import firstNames from '../cfg/make_baby_first_name_db';
import results from '../cfg/make_baby_result_db';
import secondNames from '../cfg/make_baby_second_name_db';
import { babies, parents } from './parents';

test('every baby in the book can be reached, and every pair of parents has babies and names', () => {
  const pairs = Object.values(results).flatMap((row) => Object.values(row));
  // Each parent is counted with every other in both orders: four would make 4 * 3 = 12.
  expect(pairs).toHaveLength(parents.length * (parents.length - 1));
  expect(new Set(pairs.flatMap((pair) => pair.map(({ babyId }) => babyId))).size).toBe(babies.length);
  for (const pieces of Object.values(secondNames).flatMap((row) => Object.values(row))) {
    expect(new Set(pieces).size).toBeGreaterThan(1);
  }
  // Without id and order, only the lists of names by sign remain.
  for (const { id: _id, order: _order, ...bySign } of Object.values(firstNames)) {
    expect(Object.values(bySign as Record<string, string[]>).every((names) => names.length > 0)).toBe(true);
    expect(Object.keys(bySign)).toHaveLength(12);
  }
});
