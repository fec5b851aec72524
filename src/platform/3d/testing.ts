import { expect } from 'vitest';
import type { XYZ } from '../math';

/** For tests: expects a point or a direction, up to rounding. */
export function expectNear({ x, y, z }: XYZ, expected: [x: number, y: number, z: number]) {
  for (const [axis, value] of [x, y, z].entries()) expect(value).toBeCloseTo(expected[axis]!, 4);
}
