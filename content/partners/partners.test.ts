/*
 * Runs the game's own result functions on the partner tables, to show that all 27 picks give a
 * result and that each partner and pair of the book can be met. A second test compares the clip
 * lengths of friends who act together.
 */
import { beforeAll, expect, test } from 'vitest';
import { startData } from '../../src/data/testing';
import { calcNpc, calcNpcFixed, calcResult, calcResultNpc } from '../../src/features/quizzes/couples/results';
import cp_npc from '../cfg/cp_npc';
import cp_npc_fixed from '../cfg/cp_npc_fixed';
import cp_test from '../cfg/cp_test';
import cp_test_npc from '../cfg/cp_test_npc';
import { allClips } from '../models/clips/clips';
import { PICKS } from './partners';

// The result functions take only the picks, so the tables have to be in place before the first
// test.
beforeAll(() => {
  startData({ cp_npc, cp_npc_fixed, cp_test, cp_test_npc });
});

test('every choice of symbols leads to a partner and a pair, and the books can be completed', () => {
  const met = { partners: new Set<number>(), pairs: new Set<number>() };
  for (const picks of PICKS) {
    const partners = calcNpc(picks)!;
    const pairs = calcNpcFixed(picks)!;
    expect([calcResult(partners, 0), calcResultNpc(pairs)], `${picks}`).not.toContain(null);
    for (const id of partners.npcIds) met.partners.add(id);
    for (const id of pairs.fixedNpcIds) met.pairs.add(id);
  }
  // `sort` without a comparator orders as text, which suits ids of one digit; 10 would come before
  // 2.
  expect([...met.partners].sort()).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  expect([...met.pairs].sort()).toEqual([0, 1, 2, 3]);
});

test('the clips of two friends who act together are equally long', async () => {
  const clips = await allClips();
  // Flattening puts the scenes one after another, so the n-th clip of one friend is compared with
  // the n-th of the other.
  const lengthsOf = (ids: readonly (readonly string[])[]) => ids.flat().map((id) => clips[id]?.duration);
  for (const row of Object.values(cp_npc)) {
    expect(lengthsOf(row.npcBodyAnimationIds)).toEqual(lengthsOf(row.roleBodyAnimationIds));
  }
  for (const row of Object.values(cp_npc_fixed)) {
    expect(lengthsOf(row.nanBodyAnimationIds)).toEqual(lengthsOf(row.nvBodyAnimationIds));
  }
});
