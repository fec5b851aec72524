/*
 * Reads good, damaged and absent values through one sample shape, `race`, and compares what
 * `shape.read` returns. The damage cases overwrite single fields of `PLAYED`, so a loss that
 * spreads beyond the damaged field shows up as well. The last test covers moments, whose check
 * depends on the clock of `Timer`.
 */
import { expect, test } from 'vitest';
import { Timer } from '../Timer';
import * as shape from './shape';

const race = shape.fields({
  wins: shape.number(0),
  state: shape.oneOf([1, 2], 1),
  pet: shape.nullable(shape.text()),
  bonus: shape.optional(shape.counts()),
  times: shape.listOf(shape.entry({ stage: shape.index(), time: shape.number(60) })),
  seats: shape.listOf(shape.nullable(shape.text())),
  seen: shape.marks(),
});
/**
 * `bonus` is left out, not set to undefined: `toStrictEqual` tells the two apart.
 */
const START = { wins: 0, state: 1, pet: null, times: [], seats: [], seen: {} };
const PLAYED = {
  wins: 3,
  state: 2,
  pet: 'deer',
  bonus: { coins: 5 },
  times: [{ stage: 0, time: 41.5, byLaterBuild: true }],
  seats: ['Mei', null, 'Lan'],
  seen: { 7: true },
  byLaterBuild: [1],
};

test('a good value comes back as it was stored, including undeclared fields', () => {
  expect(shape.read(race, PLAYED)).toStrictEqual(PLAYED);
});

test.each([undefined, null, 5, 'text', [PLAYED]])('%j in place of the whole gives the start value', (stored) => {
  expect(shape.read(race, stored)).toStrictEqual(START);
});

// In the `times` case, stage -1 fails `index()`, which has no start value here, so that whole
// entry goes; the other entry only lacks its time and gets 60. A bad seat turns into null instead,
// so 'Lan' keeps its position.
test.each([
  ['a field that is text', { wins: '3' }, { wins: 0 }],
  ['a number without end', JSON.parse('{"wins":1e999}'), { wins: 0 }],
  ['an unknown code', { state: 3 }, { state: 1 }],
  ['a list instead of a map', { seen: [true] }, { seen: {} }],
  ['a map instead of a list', { seats: { 0: 'Mei' } }, { seats: [] }],
  ['an optional map', { bonus: 5 }, { bonus: undefined }],
  ['an entry of a map', { seen: { 7: true, 8: 'yes' } }, { seen: { 7: true } }],
  ['a field of an entry', { times: [{ stage: 2, time: null }] }, { times: [{ stage: 2, time: 60 }] }],
  ['a required field of an entry', { times: [{ stage: -1 }, { stage: 2 }] }, { times: [{ stage: 2, time: 60 }] }],
  ['a place in a list', { seats: [5, 'Lan'] }, { seats: [null, 'Lan'] }],
])('what is damaged gets its start value, and the rest is kept: %s', (_, damage, mended) => {
  expect(shape.read(race, { ...PLAYED, ...damage })).toEqual({ ...PLAYED, ...mended });
});

test('no two readers share a start value', () => {
  // If the start list were one shared object, this push would show up in the next read.
  shape.read(race, undefined).seats.push('Mei');
  expect(shape.read(race, undefined)).toStrictEqual(START);
});

test('a moment further ahead than its longest wait gets its start value', () => {
  Timer.updateTime();
  const now = Timer.time;
  // With a longest wait of 600, now + 600 is still accepted and now + 601 is not.
  const cases: [shape.Safe<number>, saved: number, read: number][] = [
    [shape.moment(600), now + 600, now + 600],
    [shape.moment(600), now + 601, now],
    [shape.moment(() => 60, 0), now + 61, 0],
    [shape.moment(60, 0, 1000), (now + 60) * 1000, (now + 60) * 1000],
    [shape.past(), now - 600, now - 600],
    [shape.past(0), now + 1, 0],
  ];
  expect(cases.map(([moment, saved]) => shape.read(moment, saved))).toEqual(cases.map(([, , read]) => read));
});
