/** Locks of hair: lens-shaped tubes along a soft line, pointed at the end. */
import { fromHead, onSkull, skull, zeroOf } from '../doll/head';
import { degrees, smooth, TURN } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { cross, path, sum, towards, type Vector3, v } from '../shape/vectors';

export interface LockOptions {
  readonly width: number;
  /** The thickness is 0.42 of the width by default. */
  readonly thickness?: number;
  /** Rings from root to tip. */
  readonly rings?: number;
  /** The larger it is, the blunter the tip. */
  readonly tip?: number;
  /** The width along the lock, from 0 at the root to 1 at the tip. */
  readonly profile?: (along: number) => number;
  /** Fullness of the side towards the head. */
  readonly inside?: number;
  /** Every other lock is a little darker. */
  readonly isDark?: boolean;
  /** Above 1 there are more rings near the root. */
  readonly dense?: number;
  /** The point to which the lock turns its back. */
  readonly from?: Vector3;
  /** Without `from`, the lock turns its back to the line down from this point, by default the middle of the head. */
  readonly axis?: Vector3;
}

/** Thin strands are hardly more than a line. */
const THIN = 0.012;
const sidesOf = (width: number) => (width < THIN ? 4 : 8);
const HEAD_MIDDLE = fromHead(0, 0.5, -0.02);

export function lock(way: readonly Vector3[], options: LockOptions): Shape {
  const { width, thickness = width * 0.42, rings = 14, tip = 2.6, inside = 0.35, isDark = false, dense = 1 } = options;
  const { from, axis = HEAD_MIDDLE } = options;
  const profile =
    options.profile ??
    ((along: number) => (0.55 + 0.45 * smooth(0, 0.28, along)) * Math.max(1 - along ** tip, 0) ** 0.9);
  const sides = sidesOf(width);
  const fine = path(way, rings * 6);
  const points = Array.from({ length: rings }, (_, i) => {
    const at = (i / (rings - 1)) ** dense * (fine.length - 1);
    const before = Math.min(Math.floor(at), fine.length - 2);
    return fine[before]!.clone().lerp(fine[before + 1]!, at - before);
  });
  const shape = new Shape();
  // The first ring is so small that it closes the root.
  for (let ring = -1; ring < rings; ring++) {
    const at = Math.max(ring, 0);
    const along = at / (rings - 1);
    const point = points[at]!;
    const forwards = towards(points[Math.max(at - 1, 0)]!, points[Math.min(at + 1, rings - 1)]!);
    const middle = from ?? v(axis.x, Math.min(point.y, axis.y), axis.z);
    const out = point.clone().sub(middle);
    const up = out.addScaledVector(forwards, -out.dot(forwards)).normalize();
    const aside = cross(forwards, up).normalize();
    const size = ring < 0 ? 0.02 : 1;
    const half = Math.max(width * profile(along), 0.0004) * size;
    const high = Math.max(thickness * profile(along) ** 0.8, 0.0003) * size;
    for (let side = 0; side <= sides; side++) {
      const angle = (side / sides) * TURN;
      const x = -Math.cos(angle);
      const y = Math.sin(angle);
      const place = point
        .clone()
        .addScaledVector(aside, x * half)
        .addScaledVector(up, y > 0 ? y ** 0.85 * high : y * high * inside);
      const across = 1 - Math.abs(1 - (2 * side) / sides);
      shape.corner(place, (isDark ? 0.5 : 0) + 0.006 + across * 0.488, along);
    }
  }
  const row = sides + 1;
  for (let ring = 0; ring < rings; ring++) {
    for (let side = 0; side < sides; side++) {
      const corner = ring * row + side;
      shape.quad(corner, corner + 1, corner + row + 1, corner + row);
    }
  }
  return shape.smooth();
}

/** A direction from the middle of the head: 0 is the face, 90 the left ear, 180 the back; 90 up is the crown. */
export const way = (turn: number, up: number) =>
  v(
    Math.sin(degrees(turn)) * Math.cos(degrees(up)),
    Math.sin(degrees(up)),
    Math.cos(degrees(turn)) * Math.cos(degrees(up)),
  );
/** A point over the skull in such a direction, `off` head heights from the skin. */
export const over = (turn: number, up: number, off: number) => onSkull(way(turn, up), off);

const lifted = (place: Vector3, off: number) => {
  const { x, y, z } = sum(place, towards(v(0, 0.5, -0.03), place).multiplyScalar(off));
  return fromHead(x, y, z);
};
/** A point in front of the face, drawn as seen from the front. */
export function before(x: number, y: number, off: number): Vector3 {
  const z = zeroOf((depth) => skull(x, y, depth));
  return lifted(v(x, y, z), off);
}
/** A point over the crown, drawn as seen from above. */
export function above(x: number, z: number, off: number): Vector3 {
  const rise = zeroOf((y) => (y > 0.499 ? 1 : skull(x, 0.5 + y, z)));
  return lifted(v(x, 0.5 + rise, z), off);
}
