import { expect, test } from 'vitest';
import { type Collected, rewardOf } from './rewards';

const NOTHING: Collected = { character: null, suit: null, chipsOf: () => 0, partsLeft: ['1', '2'], fragments: 0 };
const has =
  (chips: Readonly<Record<number, number>>): Collected['chipsOf'] =>
  (idx) =>
    chips[idx] ?? 0;
const ALL_CHIPS = has({ 7: 4, 30: 6, 31: 6, 32: 6 });

test.each<[string, Partial<Collected>, ReturnType<typeof rewardOf>]>([
  ['who collects nothing gets chips in a fixed order', {}, { kind: 'chip', character: 32 }],
  ['the next character follows', { chipsOf: has({ 32: 6 }) }, { kind: 'chip', character: 31 }],
  ['the last of them needs four', { chipsOf: has({ 32: 6, 31: 6, 30: 6, 7: 3 }) }, { kind: 'chip', character: 7 }],
  ['then come the parts', { chipsOf: ALL_CHIPS }, { kind: 'part' }],
  ['then the fragments', { chipsOf: ALL_CHIPS, partsLeft: [] }, { kind: 'fragment' }],
  ['in the end there is nothing left', { chipsOf: ALL_CHIPS, partsLeft: [], fragments: 4 }, null],
  ['a collected character comes first', { character: 30 }, { kind: 'chip', character: 30 }],
  ['her last chip is not replaced by something else', { character: 7, chipsOf: has({ 7: 4 }) }, null],
  ['other characters are no aim of the test', { character: 20 }, { kind: 'chip', character: 32 }],
  ['a suit gives its parts', { suit: '34' }, { kind: 'part' }],
  ['another one gives the same parts', { suit: '51' }, { kind: 'part' }],
  ['a complete suit gives nothing', { suit: '51', partsLeft: [] }, null],
  ['one suit brings the fragments', { suit: '52', fragments: 3 }, { kind: 'fragment' }],
  ['all fragments are there', { suit: '52', fragments: 4 }, null],
])('%s', (_, collected, reward) => {
  expect(rewardOf({ ...NOTHING, ...collected })).toEqual(reward);
});
