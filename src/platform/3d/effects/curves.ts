/** Curves of effects: values at rising places from 0 to 1, straight in between. */
import type { Vector4 } from '../../math';

/** The value at a place. Each point of the list is a place and a value; beyond the first and the last it stays level. */
export function sample(curve: readonly number[], place: number): number {
  const next = nextPoint(curve, place, 2);
  const part = partBefore(curve, place, next, 2);
  return curve[next - 1]! * part + curve[next + 1]! * (1 - part);
}

/** Multiplies a colour by that at a place. Each point of the list is a place, then red, green, blue and alpha. */
export function tint(color: Vector4, curve: readonly number[], place: number): Vector4 {
  const next = nextPoint(curve, place, 5);
  const a = partBefore(curve, place, next, 5);
  const b = 1 - a;
  return color.setTo(
    color.x * (curve[next - 4]! * a + curve[next + 1]! * b),
    color.y * (curve[next - 3]! * a + curve[next + 2]! * b),
    color.z * (curve[next - 2]! * a + curve[next + 3]! * b),
    color.w * (curve[next - 1]! * a + curve[next + 4]! * b),
  );
}

/** The index of the point that ends the stretch around a place. A curve has two points or more. */
function nextPoint(curve: readonly number[], place: number, size: number): number {
  let next = size;
  while (next + size < curve.length && curve[next]! < place) next += size;
  return next;
}
/** How much of the stretch before that point is still to come, from 1 to 0. */
function partBefore(curve: readonly number[], place: number, next: number, size: number): number {
  const end = curve[next]!;
  return Math.min(Math.max((end - place) / (end - curve[next - size]! || 1), 0), 1);
}
