/** Curves of effects: values at rising places from 0 to 1, with straight lines in between. */
import type { Vector4 } from '../../math';

/**
 * The value at a place. Each point of the list is a place and a value; before the first and after the last one the
 * value stays constant.
 */
export function sample(curve: readonly number[], place: number): number {
  const next = nextPoint(curve, place, 2);
  const last = Math.max(0, next - 2);
  const a = nearnessOf(last, next, curve, place);
  return curve[last + 1]! * a + curve[next + 1]! * (1 - a);
}

/**
 * Multiplies a colour by the curve's colour at a place. Each point of the list is a place, then red, green, blue and
 * alpha.
 */
export function tint(color: Vector4, curve: readonly number[], place: number): Vector4 {
  const next = nextPoint(curve, place, 5);
  const last = Math.max(0, next - 5);
  const a = nearnessOf(last, next, curve, place);
  const b = 1 - a;
  return color.setTo(
    color.x * (curve[last + 1]! * a + curve[next + 1]! * b),
    color.y * (curve[last + 2]! * a + curve[next + 2]! * b),
    color.z * (curve[last + 3]! * a + curve[next + 3]! * b),
    color.w * (curve[last + 4]! * a + curve[next + 4]! * b),
  );
}

/** The index of the first point that is not before a place, or of the last point. */
function nextPoint(curve: readonly number[], place: number, size: number): number {
  let next = 0;
  while (next + size < curve.length && curve[next]! < place) next += size;
  return next;
}
/** How close a place is to the point `last`, from 1 there to 0 at the point `next`. */
function nearnessOf(last: number, next: number, curve: readonly number[], place: number): number {
  const end = curve[next]!;
  return Math.min(Math.max((end - place) / (end - curve[last]! || 1), 0), 1);
}
