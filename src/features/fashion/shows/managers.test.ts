import { expect, test, vi } from 'vitest';
import { often } from '../../../core/testing';
import { mgrGame } from '../../../hub/game/mgrGame';
import { startHub } from '../../../hub/testing';
import { mgrFashionShow } from './mgrFashionShow';
import { mgrFashionShow3 } from './mgrFashionShow3';
import { genScores, getJudgeScoresByTotalScore, splitScore } from './scores';

const sum = (scores: readonly number[]) => scores.reduce((one, other) => one + other, 0);

const character = (contractIdx: number, type: number, more = {}) => ({ id: contractIdx, contractIdx, type, ...more });
const dance = (id: number, npcId: string) => ({ id, npcId });
const tables = {
  role_contract_db: Object.fromEntries(
    [
      character(1, 1, { fashionShowNpcId: '7' }),
      character(2, 2),
      character(3, 3),
      character(4, 5, { versionIdx: 9 }),
      character(5, 5),
    ].map((row) => [row.id, row]),
  ),
  fashion_show_result_animation_db: { 1: dance(1, '7'), 2: dance(2, '8'), 3: dance(3, '7') },
  fashion_show3_enemy_db: { 1: { id: 1, contractIdx: 2, weight: 0 }, 2: { id: 2, contractIdx: 5, weight: 3 } },
};
const start = () => startHub([mgrFashionShow, mgrFashionShow3], tables);

test("opponents come from the dolls and humans of the open editions, and are never the player's own character", () => {
  start();
  expect(often(() => mgrFashionShow.getEnemyRoleIdx(1))).toEqual(new Set([2, 5]));
  expect(often(() => mgrFashionShow3.getEnemyRoleIdx(1))).toEqual(new Set([5]));
  expect(mgrFashionShow3.getEnemyRoleIdx(5)).toBeNull();
  vi.spyOn(mgrGame, 'contractIndex', 'get').mockReturnValue(5);
  expect(often(() => mgrFashionShow.getEnemyRoleIdx())).toEqual(new Set([1, 2]));
  expect(mgrFashionShow3.getEnemyRoleIdx()).toBeNull();
  expect(mgrFashionShow.getNpcDataByRoleIdx(1)?.id).toBe(3);
});

test('a character is only lent for one kind of show', () => {
  start();
  mgrFashionShow.addTrialedRoleId(4);
  expect([mgrFashionShow.trialedRoleIdxes, mgrFashionShow3.trialedRoleIdxes]).toEqual([[4], []]);
  mgrFashionShow.clearTrialedRoleId(4);
  expect(mgrFashionShow.trialedRoleIdxes).toEqual([]);
});

test('scores add up to their total, and fit the result', () => {
  for (const [first, second, third] of often(() => getJudgeScoresByTotalScore(30))) {
    expect([first, sum([first, second, third]), second >= 8 && second <= 10]).toEqual([10, 30, true]);
  }
  expect([splitScore(100), splitScore(5)]).toEqual([new Array(5).fill(20), new Array(5).fill(1)]);
  for (const scores of often(() => splitScore(60))) {
    expect([sum(scores), Math.min(...scores) >= 1, Math.max(...scores) <= 20]).toEqual([60, true, true]);
  }
  for (const bWin of [true, false]) {
    const wins = often(() => {
      const { selfScores, enemyScores } = genScores(bWin);
      return sum(selfScores) >= sum(enemyScores);
    });
    expect(wins).toEqual(new Set([bWin]));
  }
});
