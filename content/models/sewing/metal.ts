/** Pieces of jewellery. */
import type { Point } from '../../../src/tables/types';
import { ball, type PictureMap, tube } from '../shape/forms';
import { heartAt, TURN } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { type Axes, along, sum, times, type Vector3, v } from '../shape/vectors';

/** Points on a circle. */
export const circle = (middle: Vector3, axes: Axes, radius: number, count = 20, from = 0, to = 1) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (from + ((to - from) * i) / (to - from === 1 ? count : count - 1)) * TURN;
    return along(middle, axes, Math.sin(angle) * radius, Math.cos(angle) * radius, 0);
  });

/** The outline of a flat form, clockwise from the top; most reach from -1 to 1. */
export type Outline = readonly Point[];

/** A flat form with thickness, such as a star or a heart. */
export function plate(
  outline: Outline,
  middle: Vector3,
  axes: Axes,
  size: number,
  thick: number,
  picture: PictureMap,
): Shape {
  const shape = new Shape();
  const [, , facing] = axes;
  for (const side of [1, -1]) {
    const top = shape.corner(sum(middle, times(facing, side * thick)), 0, 0, 1, times(facing, side));
    const rim = outline.map(([x, y]) => {
      const place = along(middle, axes, x * size, y * size, 0);
      const normal = along(v(0, 0, 0), axes, x, y, side * 0.9).normalize();
      return shape.corner(place, 0, 0, 1, normal);
    });
    for (const [i, corner] of rim.entries()) {
      const next = rim[(i + 1) % rim.length]!;
      if (side > 0) shape.triangle(top, next, corner);
      else shape.triangle(top, corner, next);
    }
  }
  return shape.of(picture);
}
export const star = (points = 5, inner = 0.46): Outline =>
  Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i / (points * 2)) * TURN;
    const far = i % 2 ? inner : 1;
    return [Math.sin(angle) * far, Math.cos(angle) * far];
  });
export const heart: Outline = ringOf(22, heartAt);
/** A crescent, open towards x. */
export const moon = (middle: Vector3, axes: Axes, size: number, picture: PictureMap) =>
  tube(circle(middle, axes, size * 0.72, 15, 0.36, 1.14), (down) => size * 0.3 * Math.sin(down * Math.PI) ** 0.7, {
    rings: 27,
    sides: 8,
    picture,
  });

/** From this radius on, in metres, one would see corners in the outline of a small ball. */
const LARGE = 0.0065;
const roundness = (radius: number) => (radius < LARGE ? { columns: 8, rows: 5 } : { columns: 12, rows: 8 });
/** Balls along a line. */
export const beads = (points: readonly Vector3[], radius: number | ((i: number) => number), picture: PictureMap) =>
  Shape.join(
    ...points.map((place, i) => {
      const size = typeof radius === 'number' ? radius : radius(i);
      return ball(place, size, { picture, ...roundness(size) });
    }),
  );

/** A thin wire. */
export const wire = (points: readonly Vector3[], radius: number, picture: PictureMap, isClosed = false) =>
  tube(points, radius, { rings: Math.max(Math.ceil(points.length * 1.5), 8), sides: 5, isClosed, picture });
