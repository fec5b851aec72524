/*
 * Checks that the tables of dance-with-me agree with each other and with the partners. It follows
 * the dances to their cells, the pens' colours to the characters they call, and the rewards to the
 * parts of two suits.
 */
import { expect, test } from 'vitest';
import dances from '../cfg/dance_with_me_anim_db';
import cells from '../cfg/dance_with_me_box_animation';
import colors from '../cfg/dance_with_me_color';
import rewards from '../cfg/dance_with_me_reward_db';
import contracts from '../cfg/role_contract_db';
import suits from '../cfg/suit_db';
import { partners } from '../partners/partners';

test('every dance can be started from the cell that its hint names, in every edition that has it', () => {
  for (const { id, tipPos, versionIdx } of Object.values(dances)) {
    const { animationIds, newAnimationIds } = cells[tipPos - 1]!;
    expect(newAnimationIds, id).toContain(id);
    // A dance without `versionIdx` must be in both lists of its cell, one with it only in the new
    // list.
    expect(animationIds.includes(id), id).toBe(versionIdx === undefined);
  }
  for (const { animationIds } of Object.values(cells)) expect(animationIds.length).toBeGreaterThan(0);
});

test('every partner can be called with the pens', () => {
  const called = new Set(Object.values(colors).flatMap(({ npcIds }) => npcIds));
  expect([...called].sort()).toEqual(partners.map((_, id) => id));
});

test.each([
  ['50', 23, 'partIds'],
  ['53', 25, 'HJTGZpartIds'],
] as const)('dances give all of suit %s that its character does not come in', (suit, character, column) => {
  const rest = suits[suit]!.parts.filter((id) => !contracts[character]!.defaultParts.includes(id));
  const given = Object.values(rewards).flatMap((row) => row[column]);
  // Guards the comparison below, which would also pass if both lists were empty.
  expect(rest).toHaveLength(5);
  expect([...given].sort()).toEqual([...rest].sort());
});
