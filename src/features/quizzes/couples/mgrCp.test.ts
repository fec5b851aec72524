/*
 * Checks the partner test against small made-up tables: what mgrCp saves, how chosen symbols lead
 * to a partner, and how a scene is built. The tables are filled before each test, and a second
 * onload stands in for a restart.
 */
import { beforeEach, expect, test } from 'vitest';
import { partnerResult } from '../../../avatar/partners/acts';
import { partly } from '../../../core/partly';
import { listen, posted, startData } from '../../../data/testing';
import type { CpNpcRow } from '../../../tables/partners';
import { mgrCp } from './mgrCp';
import { calcNpc, calcResult } from './results';

const clips = ['a', 'b', 'c', 'd', 'e', 'f'];
const friend = (id: number, ...matchContractIndexs: number[]): CpNpcRow =>
  partly<CpNpcRow>({
    id,
    matchContractIndexs,
    npcBodyAnimationIds: [clips, clips],
    npcFaceAnimationIds: [clips, clips],
    roleBodyAnimationIds: [clips, clips],
    roleFaceAnimationIds: [clips, clips],
  });
const combination = (id: number, ...npcIds: number[]) => ({ id, selectedItemIds: [8, 0, 4], npcIds }) as const;

beforeEach(() => {
  startData({
    cp_npc: { 1: friend(1, 5), 2: friend(2) },
    cp_test: { 2: combination(2, 9, 1, 2), 3: combination(3, 1) },
  });
  mgrCp.onload();
});

test('the characters whom the player has met, and her hearts, are still there after a restart', () => {
  const hearts: unknown[] = [];
  const ear = listen({ MANICURE_HEART_CHANGE: (change) => hearts.push(change?.bAdd) });
  mgrCp.unlockNpc(3);
  mgrCp.unlockCp('1');
  for (let test = 0; test < 4; test++) mgrCp.addTestCount();
  ear.stopProcMsg();
  expect(hearts).toEqual([true, true, true, true]);
  // Four tests give four hearts, but addTestCount sends its event only while the count is at most
  // 3, so three rows are posted.
  expect(posted.filter((row) => JSON.stringify(row).includes('2592'))).toHaveLength(3);

  mgrCp.onload();
  expect([mgrCp.isNpcLock('3'), mgrCp.isNpcLock(1), mgrCp.isCpLock(1), mgrCp.getTestCount()]).toEqual([
    false,
    true,
    false,
    4,
  ]);
});

test('the first row with the chosen symbols counts, and nobody meets herself', () => {
  const row = calcNpc([0, 4, 8])!;
  // The symbols 8, 0, 4 match in another order. Rows 2 and 3 both have them, and the lower key
  // comes first. No row has 7.
  expect([row.id, calcNpc([0, 4, 7])]).toEqual([2, undefined]);
  // Partner 9 does not exist, and partner 1 is the character with contract 5.
  for (let draw = 0; draw < 20; draw++) expect(calcResult(row, 5)?.npcId).toBe(2);
  expect(calcResult(combination(3, 1), 5)).toBeNull();
});

test('a scene has its own clips and its own camera', () => {
  // Scene 4 is beyond the four that calcResult draws, so it is asked for directly. Index 4 of the
  // clips is 'e'.
  expect(partnerResult(friend(1), 4)).toMatchObject({ npcBodyAnimIds: ['e', 'e'], cameraZ: 3.33, bRotate: false });
});
