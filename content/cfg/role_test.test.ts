/*
 * Plays the fate test with the real results, which are loaded anew before each test. One test
 * tries every possible mixture of drops, the other the answers that are shown for each character.
 */
import { beforeEach, expect, test } from 'vitest';
import { startData } from '../../src/data/testing';
import { mgrRoleTest } from '../../src/features/quizzes/mgrRoleTest';
import { qualities } from '../fate/qualities';
import contracts from './role_contract_db';
import results from './role_test';
import answers from './role_test_answer';

const DROPS = 6;
beforeEach(() => startData({ role_test: results }));

/** All ways to drop six colours, regardless of their order. */
function fillings(left = DROPS, from = 0): number[][] {
  // One empty filling, not none: without it flatMap would have nothing to extend and the result
  // would be empty.
  if (left === 0) return [[]];
  // Starting from the colour just chosen keeps the numbers from falling, so each mixture comes up
  // once.
  const colors = [...qualities.keys()].slice(from);
  return colors.flatMap((color) => fillings(left - 1, color).map((rest) => [color, ...rest]));
}

test('every filling of the ball leads to a character, and every character can be found', () => {
  const found = fillings().map((colors) => mgrRoleTest.finishTest(colors)?.contractIdx);
  // Six drops in five colours, regardless of order, make 10 over 4 = 210 mixtures.
  expect(found).toHaveLength(210);
  expect(found).not.toContain(undefined);
  expect(new Set(found)).toEqual(new Set(Object.values(results).map(({ contractIdx }) => contractIdx)));
});

test('every answer leads to its character', () => {
  for (const { id, answer } of Object.values(answers)) {
    // The id is also the message, so a failure names the character.
    expect(contracts[mgrRoleTest.finishTest(answer)!.contractIdx]!.roleId, id).toBe(id);
  }
});
