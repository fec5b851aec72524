/*
 * Checks the rules of mgrShoe against a table of five princesses and a replaced contract store.
 * The calls are linked by the saved data: a test wins pieces, counts tries or marks an ad, and may
 * then call start(false) to see that the results are still there. The list of unlocked contracts
 * lives outside the saved data, so it outlasts start(false) and is emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { replaceMembers } from '../../../core/testing';
import { SHOE_TYPE } from '../../../data/constants/features';
import { startData } from '../../../data/testing';
import { mgrGame } from '../../../hub/game/mgrGame';
import type { ShoeSuitRow } from '../../../tables/shoes';
import { mgrShoe } from './mgrShoe';

const princess = (id: string, unlockNeedCount?: number) => partly<ShoeSuitRow>({ id, unlockNeedCount });
const tables = {
  shoe_suit_db: { 1: princess('1'), 2: princess('2'), 3: princess('3', 2), 4: princess('4', 2), 5: princess('5', 3) },
};

let unlocked: number[] = [];
replaceMembers(mgrGame, {
  isContractUnlock: (index) => unlocked.includes(index),
  contractUnlock: (index) => void unlocked.push(index),
});

const start = (isNewPlayer = true) => startData(tables, isNewPlayer);
beforeEach(() => {
  unlocked = [];
  start();
});

const { WAN_JUN, RUI_QIAO, SHAO_NV_QIONG_QU } = SHOE_TYPE;

test.each([
  [WAN_JUN, 4, 11],
  [RUI_QIAO, 6, 13],
  [SHAO_NV_QIONG_QU, 6, 24],
])('board %i gets each of its pieces once, even over a restart, and then its character', (type, total, role) => {
  const won = [mgrShoe.randomAddPiece(type), mgrShoe.randomAddPiece(type)];
  start(false);
  expect(won.map((piece) => mgrShoe.checkPieceUnlock(type, piece))).toEqual([true, true]);
  while (won.length < total) {
    expect([mgrShoe.checkPieceUnlock(type), unlocked]).toEqual([false, []]);
    won.push(mgrShoe.randomAddPiece(type));
  }
  // Sorted, the wins must be exactly 0 to total - 1, for four pieces 0, 1, 2, 3, so a piece that
  // came twice would fail here.
  expect(won.toSorted()).toEqual([0, 1, 2, 3, 4, 5].slice(0, total));
  expect([mgrShoe.checkPieceUnlock(type), unlocked]).toEqual([true, [role]]);
  expect(mgrShoe.randomAddPiece(type)).toBe(-1);
  expect(unlocked).toEqual([role]);
});

test('each step offers the princess and the same three others', () => {
  // Each step shuffles its own offer, so only the sorted ids can be compared.
  const steps = Object.values(mgrShoe.randomShoeSuits('3')).map((ids) => ids.toSorted());
  expect(steps[0]).toHaveLength(4);
  expect(steps[0]).toContain('3');
  for (const step of steps) expect(step).toEqual(steps[0]);
});

test('enough tries bring new princesses, and an ad brings one permanently', () => {
  mgrShoe.addPlayCount();
  expect(mgrShoe.takeNews()).toEqual([]);
  mgrShoe.addPlayCount();
  expect([mgrShoe.takeNews(), mgrShoe.takeNews()]).toEqual([['3', '4'], []]);
  mgrShoe.adUnlockShoeRole('5');
  expect(mgrShoe.takeNews()).toEqual(['5']);
  start(false);
  // Princess 4 came through two tries, which leaves no ad mark, so this check is true for 5 alone.
  expect([mgrShoe.getPlayCount(), mgrShoe.isUnlockedShoeRole('5'), mgrShoe.isUnlockedShoeRole('4')]).toEqual([
    2,
    true,
    false,
  ]);
});
