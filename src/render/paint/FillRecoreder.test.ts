/*
 * Checks the counted shares of a painted mask, with and without an area.
 */
import { expect, test } from 'vitest';
import { FillRecoreder } from './FillRecoreder';

const shares = ({ percent, leftPercent, rightPercet }: FillRecoreder) => [percent, leftPercent, rightPercet];

test('without an area the cells are even, and a box beyond the edge is cut off', () => {
  const record = new FillRecoreder(256, 128, null, 0.3);
  record.fill(0, 0, 1000, 1000);
  expect(shares(record)).toEqual([1, 1, 1]);
  const half = new FillRecoreder(100, 100, null, 0.1);
  // Columns 0 to 4 of 10 are painted, 50 of 100 cells; the second fill adds nothing.
  half.fill(0, 50, 50, 50);
  half.fill(0, 50, 50, 50);
  expect(shares(half)).toEqual([0.5, 1, 0]);
  expect([half.check(20, 20), half.check(70, 20)]).toEqual([true, false]);
});

test('only cells of the area count, and the middle column belongs to the left', () => {
  const record = new FillRecoreder(70, 10, [[1], [0], [0], [1], [1], [0], [1]]);
  // Covers columns 2 and 3, of which only 3 counts: 1 * 2 / 4 = 0.5.
  record.fill(30, 5, 10, 5);
  expect(record.leftPercent).toBe(0.5);
  record.fill(0, 5, 30, 5);
  expect(shares(record)).toEqual([0.5, 1, 0]);
});

test('an area without cells is never done', () => {
  const record = new FillRecoreder(10, 10, [[0], [0]]);
  record.fill(5, 5, 5, 5);
  // The total is 0, and the shares must not become NaN.
  expect(shares(record)).toEqual([0, 0, 0]);
});
