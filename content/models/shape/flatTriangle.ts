/** A triangle of a picture, and what is at each of its points. */
import type { Point } from '../../../src/tables/types';
import { type Vector3, v } from './vectors';

export type FlatTriangle = readonly [Point, Point, Point];

/** Twice the area of a triangle. It is below 0 if the corners run the other way around. */
export const areaOf = ([a, b, c]: FlatTriangle) => (b[0] - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (b[1] - a[1]);

/** How much each corner counts at a point. The shares add up to 1; outside the triangle, some are below 0. */
export function sharesAt(triangle: FlatTriangle, x: number, y: number): readonly [number, number, number] {
  const [a, b, c] = triangle;
  const area = areaOf(triangle);
  const second = ((x - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (y - a[1])) / area;
  const third = ((b[0] - a[0]) * (y - a[1]) - (x - a[0]) * (b[1] - a[1])) / area;
  return [1 - second - third, second, third];
}

/** The mean of what the corners have, by these shares. */
export const blend = (corners: readonly Vector3[], shares: readonly number[]) =>
  corners.reduce((sum, corner, i) => sum.addScaledVector(corner, shares[i]!), v(0, 0, 0));
