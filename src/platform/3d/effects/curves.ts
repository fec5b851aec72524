/** Curves of effects: values at rising places from 0 to 1, straight in between. */

/**
 * The value at a place. Each point of the list is a place followed by `size` values, of which `channel` is taken;
 * beyond the first and the last point the curve stays level.
 */
export function sample(curve: readonly number[], place: number, size = 1, channel = 0): number {
  const step = size + 1;
  let next = 0;
  while (next < curve.length && curve[next]! < place) next += step;
  if (next === 0) return curve[1 + channel]!;
  const before = next - step;
  if (next >= curve.length) return curve[before + 1 + channel]!;
  const part = (place - curve[before]!) / (curve[next]! - curve[before]! || 1);
  return curve[before + 1 + channel]! * (1 - part) + curve[next + 1 + channel]! * part;
}
