import { expect, test } from 'vitest';
import { pointsFor } from './pointsFor';

test.each([
  [0, 100],
  // The exact result is just above 59, and is rounded up.
  [41, 60],
  [50.5, 50],
  [99.9, 1],
  [100, 0],
  [240, 0],
])('a piece that is %d off gets %i points', (distance, points) => {
  expect(pointsFor(distance)).toBe(points);
});
