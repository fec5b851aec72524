/*
 * Checks how six colours select a result row and how chips add up to an unlock. `mgrGame` is
 * replaced by a set of unlocked indexes, so `checkRoleTestUnlocked` sees the effect of its own
 * earlier unlock. The set, the recorded calls and the data are renewed before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { replaceMembers } from '../../core/testing';
import { posted, startData } from '../../data/testing';
import { mgrGame } from '../../hub/game/mgrGame';
import type { RoleTestRow } from '../../tables/quizzes';
import { CONTRACT_TYPE, type RoleContractRow } from '../../tables/roles';
import { mgrRoleTest } from './mgrRoleTest';

const NEEDED = 2;
const row = (id: number, colorMaxRatio: number[], maxColorIds: number[]): RoleTestRow => ({
  id,
  colorMaxRatio,
  maxColorIds,
  contractIdx: id,
  desc: '',
});
const character = (contractIdx: number, type: RoleContractRow['type']) =>
  partly<RoleContractRow>({ contractIdx, type, unlockTestCount: NEEDED });
const SUMMER = 31;
const FIRE = 101;

const unlocked = new Set<number>();
const contractUnlock = vi.fn((index: number) => void unlocked.add(index));
replaceMembers(mgrGame, { isContractUnlock: (index) => unlocked.has(index), contractUnlock });

beforeEach(() => {
  unlocked.clear();
  contractUnlock.mockClear();
  startData({
    role_test: { 1: row(1, [2], [2, 1, 0]), 2: row(2, [5, 6], [3]), 3: row(3, [2], [4]), 4: row(4, [6], [3]) },
    role_contract_db: {
      [SUMMER]: character(SUMMER, CONTRACT_TYPE.human),
      [FIRE]: character(FIRE, CONTRACT_TYPE.firePower),
    },
  });
  mgrRoleTest.onload();
});

// Five picks of 3 match row 2 only, as row 4 wants six. Six picks match both, and the later row
// wins. Three picks of 4 miss row 3, which wants exactly two, and a list of three colours is
// refused before anything is counted.
test.each([
  { picks: [0, 0, 1, 1, 2, 2], result: 1 },
  { picks: [3, 3, 3, 3, 3, 0], result: 2 },
  { picks: [3, 3, 3, 3, 3, 3], result: 4 },
  { picks: [4, 4, 4, 0, 1, 2], result: undefined },
  { picks: [0, 1, 2], result: undefined },
])('the colours $picks lead to row $result', ({ picks, result }) => {
  expect(mgrRoleTest.finishTest(picks)?.id).toBe(result);
});

test('the last chip unlocks a character, once; every chip is saved and reported', () => {
  mgrRoleTest.addRoleTestedCount(SUMMER);
  expect(contractUnlock).not.toHaveBeenCalled();
  mgrRoleTest.onload();
  mgrRoleTest.addRoleTestedCount(SUMMER, true);
  // The count goes on to 3, but `isContractUnlock` is true by now, so the check returns before a
  // second unlock.
  mgrRoleTest.addRoleTestedCount(SUMMER);
  expect(contractUnlock.mock.calls).toEqual([[SUMMER]]);
  expect(mgrRoleTest.getRoleTestedCount(SUMMER)).toBe(3);
  // The event is 62001 plus the new count, so counts 1, 2 and 3 must appear in this order.
  expect(JSON.stringify(posted)).toMatch(/62002.*62003.*62004/);
  mgrRoleTest.resetRoleTestedCount(SUMMER);
  expect(mgrRoleTest.getRoleTestedCount(SUMMER)).toBe(0);
});

test('with enough chips a power can be called, but nobody is unlocked', () => {
  mgrRoleTest.addRoleTestedCount(FIRE);
  expect(mgrRoleTest.checkRoleTestUnlocked(FIRE)).toBe(false);
  mgrRoleTest.addRoleTestedCount(FIRE);
  // Two chips reach `NEEDED`, but this row is no character, so the answer is true without a call
  // of `contractUnlock`.
  expect(mgrRoleTest.checkRoleTestUnlocked(FIRE)).toBe(true);
  expect(contractUnlock).not.toHaveBeenCalled();
});
