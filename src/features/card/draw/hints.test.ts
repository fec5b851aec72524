/*
 * Pins the hints of a card that evolves at 3 and at 6 copies: with 4 copies, 6 - 4 = 2 are
 * missing; with 7, the last evolution is past.
 */
import { expect, test } from 'vitest';
import { hintFor } from './hints';

const card = { evolutionNum: 3, superEvolutionNum: 6 };

test.each([
  [1, { kind: 'needs', count: 2, words: '张进化，仙力暴涨！' }],
  [3, { kind: 'evolved' }],
  [4, { kind: 'needs', count: 2, words: '张超进化，仙力暴涨！' }],
  [6, { kind: 'evolved' }],
])('with %i copies a card tells what it needs', (owned, hint) => {
  expect(hintFor(card, owned)).toEqual(hint);
});

test('only a copy that comes after the last evolution turns into money', () => {
  expect(hintFor(card, 7)).toEqual({ kind: 'overflow' });
});
