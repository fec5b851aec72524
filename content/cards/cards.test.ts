/** What a collector would notice: cards that look or sound the same, and pictures that cannot be completed. */
import { expect, test } from 'vitest';
import { CONTRACT_TYPE } from '../../src/tables/roles';
import roles from '../cfg/role_contract_db';
import { type Card, cards } from './cards';
import { groups } from './groups';

/**
 * The contract types that count as guardians here. A liked character of another type does not help
 * a card to reach its three.
 */
const GUARDIANS: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

test.each<[string, (card: Card) => string]>([
  ['name', ({ name }) => name],
  ['skill', ({ skill }) => skill],
  ['look', ({ character, outfit }) => `${character} in ${outfit}`],
])('no two cards have the same %s', (_, told) => {
  // `indexOf` finds the first copy of a text, so what the filter keeps is each later copy. A
  // failure therefore prints the repeated names instead of a bare count.
  const seen = cards.map(told);
  expect(seen.filter((one, index) => seen.indexOf(one) !== index)).toEqual([]);
});

test('each card likes at least three characters who can guard it', () => {
  const able = Object.values(roles).filter(({ type }) => GUARDIANS.includes(type));
  const ids = able.map(({ contractIdx }) => contractIdx);
  // The cards themselves are compared with an empty list, so that a failure shows which ones have
  // too few guardians.
  expect(cards.filter(({ likes }) => likes.filter((one) => ids.includes(one)).length < 3)).toEqual([]);
});

test('three to five cards belong to each picture', () => {
  const ids = cards.map(({ id }) => id);
  for (const { members } of groups) {
    expect(members.length).toBeGreaterThanOrEqual(3);
    expect(members.length).toBeLessThanOrEqual(5);
    expect(ids).toEqual(expect.arrayContaining([...members]));
    // `arrayContaining` accepts a member that is listed twice, so repeats need this check of their
    // own.
    expect(new Set(members).size).toBe(members.length);
  }
});
