/** Flat bands around neck, wrist or ankle. */
import { type PictureMap, sheet } from '../shape/forms';
import type { Shape } from '../shape/Shape';
import { cross, sum, towards, type Vector3 } from '../shape/vectors';

/** A band whose middle runs through the points. */
export function ribbonRing(points: readonly Vector3[], width: number, picture: PictureMap, thick = 0.0014): Shape {
  const count = points.length;
  const middle = sum(...points).divideScalar(count);
  // The axis stands at right angles to the ring, from the ways to its first point and to the one a
  // quarter round. So the points must follow each other around the ring, and be at least four:
  // with three, both ways are the same and the axis is zero.
  const axis = cross(towards(middle, points[0]!), towards(middle, points[Math.floor(count / 4)]!)).normalize();
  const at = (u: number, down: number) => {
    // At u = 1 the index wraps to 0, which closes the ring.
    const place = points[Math.round(u * count) % count]!;
    // The band is thickest along its middle and thins to nothing at both edges: 0 at `down` 0,
    // 0.94 at 0.25, 1 at 0.5.
    const full = 1 - (2 * down - 1) ** 4;
    return place
      .clone()
      .addScaledVector(axis, (0.5 - down) * width)
      .addScaledVector(towards(middle, place), thick * full);
  };
  return sheet(at, { columns: count, rows: 4, picture });
}
