/*
 * Checks the power rules on one card row, forwards from copies to power and backwards from power
 * to copies.
 */
import { expect, test } from 'vitest';
import { card } from '../testing';
import { canHavePower, copiesForPower, powerAt } from './power';

/** With 1 to 5 copies: 100, 110, 140, 150, 190. */
const CARD = card(1, { superEvolutionNum: 5, superPromotionRate: 50 });

test.each([
  [100, 1, 0, 100],
  [100, 3, 0, 140],
  [100, 5, 0, 190],
  [100, 1, 10, 110],
  // By exact arithmetic these would be 115 and 230.
  [100, 1, 15, 114],
  [200, 1, 15, 229],
])('%i power with %i copies and a guardian of %i percent gives %i', (power, copies, guardian, result) => {
  expect(powerAt({ ...CARD, power }, copies, guardian)).toBe(result);
});

// 115 lies in the gap between 110 and 140, so it takes the 3 copies of the evolution. For 190,
// both rates are subtracted, and 1.9 - 1 falls just below 0.9, so 2.99… is floored to 2.
test.each([
  [80, 1],
  [110, 2],
  [115, 3],
  [150, 4],
  [190, 2],
])('an opponent of %i power has %i copies', (power, copies) => {
  expect(copiesForPower(CARD, power)).toBe(copies);
});

test('a card cannot have the powers that it skips when it evolves', () => {
  const able = [99, 100, 105, 110, 111, 139, 140, 150, 151, 189, 190, 191].filter((power) => canHavePower(CARD, power));
  expect(able).toEqual([100, 105, 110, 140, 150, 190]);
});
