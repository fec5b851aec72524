/*
 * Checks which reward comes first for different collections. Each case overrides a few fields of a
 * common base and compares the result of rewardOf.
 */
import { expect, test } from 'vitest';
import { type Collected, rewardOf } from './rewards';

/**
 * Lacks all chips, has two parts left to win and no fragments, so each kind of reward is still
 * possible.
 */
const NOTHING: Collected = {
  character: null,
  suit: null,
  lacksChipsOf: () => true,
  partsLeft: ['1', '2'],
  fragments: 0,
};
/**
 * Builds a lacksChipsOf that is false for the listed characters: with hasAllOf(32) the search
 * skips 32 and finds 31.
 */
const hasAllOf =
  (...characters: readonly number[]): Collected['lacksChipsOf'] =>
  (idx) =>
    !characters.includes(idx);
const ALL_CHIPS = hasAllOf(7, 30, 31, 32);

// For character 7 with her chips complete, the collected reward is null, so the search starts at
// the front of the order and gives 32.
test.each<[string, Partial<Collected>, ReturnType<typeof rewardOf>]>([
  ['a player who collects nothing gets chips in a fixed order', {}, { kind: 'chip', character: 32 }],
  ['the next character follows', { lacksChipsOf: hasAllOf(32) }, { kind: 'chip', character: 31 }],
  ['the fourth comes last', { lacksChipsOf: hasAllOf(32, 31, 30) }, { kind: 'chip', character: 7 }],
  ['then come the parts', { lacksChipsOf: ALL_CHIPS }, { kind: 'part' }],
  ['then the fragments', { lacksChipsOf: ALL_CHIPS, partsLeft: [] }, { kind: 'fragment' }],
  ['in the end there is nothing left', { lacksChipsOf: ALL_CHIPS, partsLeft: [], fragments: 4 }, null],
  ['a collected character comes first', { character: 30 }, { kind: 'chip', character: 30 }],
  [
    'after her last chip, the others follow',
    { character: 7, lacksChipsOf: hasAllOf(7) },
    { kind: 'chip', character: 32 },
  ],
  ['the test gives nothing for other characters', { character: 20 }, { kind: 'chip', character: 32 }],
  ['a suit gives its parts', { suit: '34' }, { kind: 'part' }],
  ['another one gives the same parts', { suit: '51' }, { kind: 'part' }],
  ['after a complete suit, the chips follow', { suit: '51', partsLeft: [] }, { kind: 'chip', character: 32 }],
  ['the suit of the test comes in fragments', { suit: '64', fragments: 3 }, { kind: 'fragment' }],
  ['after the last fragment, too', { suit: '64', fragments: 4 }, { kind: 'chip', character: 32 }],
  ['the test gives nothing for suits that are won elsewhere', { suit: '52' }, { kind: 'chip', character: 32 }],
])('%s', (_, collected, reward) => {
  // The case is spread last, so its fields replace those of the base.
  expect(rewardOf({ ...NOTHING, ...collected })).toEqual(reward);
});
