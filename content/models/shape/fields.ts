/** Solid bodies as distance fields: below 0 inside, above 0 outside. Fields melt into each other without seams. */
import { clamp, mix } from './numbers';
import { type Vector3, v, WORLD } from './vectors';

export type Field = (x: number, y: number, z: number) => number;

/** The union of two distances, with a soft joint of this width. */
export function joined(a: number, b: number, width: number): number {
  const overlap = Math.max(width - Math.abs(a - b), 0) / width;
  return Math.min(a, b) - overlap * overlap * width * 0.25;
}
/** The same for two bodies. */
export const joinedFields =
  (one: Field, other: Field, width: number): Field =>
  (x, y, z) =>
    joined(one(x, y, z), other(x, y, z), width);
/** The intersection of two distances, with a soft edge of this width. */
export const common = (a: number, b: number, width: number) => -joined(-a, -b, width);

/** A round bar from one point to another, with a radius at each end. */
export function capsule(from: Vector3, to: Vector3, radiusFrom: number, radiusTo: number): Field {
  const way = to.clone().sub(from);
  const length2 = way.lengthSq();
  return (x, y, z) => {
    const px = x - from.x;
    const py = y - from.y;
    const pz = z - from.z;
    const share = clamp((px * way.x + py * way.y + pz * way.z) / length2);
    const dx = px - way.x * share;
    const dy = py - way.y * share;
    const dz = pz - way.z * share;
    return Math.sqrt(dx * dx + dy * dy + dz * dz) - mix(radiusFrom, radiusTo, share);
  };
}

/** An ellipsoid with half axes of these lengths, along `axes`. */
export function ellipsoid(middle: Vector3, { x: a, y: b, z: c }: Vector3, axes = WORLD): Field {
  const [right, up, ahead] = axes;
  return (x, y, z) => {
    const dx = x - middle.x;
    const dy = y - middle.y;
    const dz = z - middle.z;
    const px = right.x * dx + right.y * dy + right.z * dz;
    const py = up.x * dx + up.y * dy + up.z * dz;
    const pz = ahead.x * dx + ahead.y * dy + ahead.z * dz;
    const near = Math.hypot(px / a, py / b, pz / c);
    const far = Math.hypot(px / (a * a), py / (b * b), pz / (c * c));
    return far < 1e-9 ? -Math.min(a, b, c) : (near * (near - 1)) / far;
  };
}

/** Distance from an ellipse in a plane. */
export function ellipse(x: number, z: number, a: number, b: number): number {
  const near = Math.hypot(x / a, z / b);
  const far = Math.hypot(x / (a * a), z / (b * b));
  return far < 1e-6 ? -Math.min(a, b) : (near * (near - 1)) / far;
}

/** The last number from `low` to `high` that is still inside. The range is halved `steps` times. */
export function lastInside(low: number, high: number, steps: number, isInside: (at: number) => boolean): number {
  let from = low;
  let to = high;
  for (let step = 0; step < steps; step++) {
    const middle = (from + to) / 2;
    if (isInside(middle)) from = middle;
    else to = middle;
  }
  return from;
}

const STEP = 0.0015;
/** The direction that leads out, and how fast the distance grows there. */
export function slope(field: Field, { x, y, z }: Vector3): Vector3 {
  return v(
    field(x + STEP, y, z) - field(x - STEP, y, z),
    field(x, y + STEP, z) - field(x, y - STEP, z),
    field(x, y, z + STEP) - field(x, y, z - STEP),
  ).divideScalar(2 * STEP);
}
