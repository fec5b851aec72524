/*
 * Pins the points of a quadratic and a cubic curve at t = 0, 0.5 and 1.
 */
import { expect, it } from 'vitest';
import { curvePoints } from './curvePoints';

it('samples curves, including their ends', () => {
  expect(curvePoints([0, 0, 50, 100, 100, 0], 2, 2)).toEqual([0, 0, 50, 50, 100, 0]);
  expect(curvePoints([0, 0, 0, 80, 80, 80, 80, 0], 2, 3)).toEqual([0, 0, 40, 60, 80, 0]);
});
