/** Poses between the keys of a clip. */
import type { Track } from '../../files3d/format';
import { Vector4 } from '../../math';

const mixed = new Vector4();

export function mix(from: Vector4, to: Vector4, share: number, isRotation: boolean): Vector4 {
  const isFar = isRotation && from.x * to.x + from.y * to.y + from.z * to.z + from.w * to.w < 0;
  const a = 1 - share;
  const b = isFar ? -share : share;
  mixed.setTo(from.x * a + to.x * b, from.y * a + to.y * b, from.z * a + to.z * b, from.w * a + to.w * b);
  if (!isRotation) return mixed;
  const { x, y, z, w } = mixed;
  const length = Math.sqrt(x * x + y * y + z * z + w * w) || 1;
  return mixed.setTo(x / length, y / length, z / length, w / length);
}

const before = new Vector4();
const after = new Vector4();

function key(values: Float32Array, index: number, size: number, out: Vector4): Vector4 {
  const first = index * size;
  return out.setTo(values[first]!, values[first + 1]!, values[first + 2]!, size === 4 ? values[first + 3]! : 0);
}

/**
 * Reads the track at a time, linearly between its keys. Returns the index of the later key, so that the next reading,
 * which is usually a little later, can start its search there.
 */
export function sampleTrack({ times, values, part }: Track, time: number, out: Vector4, searchFrom = 0): number {
  const size = part === 'rotation' ? 4 : 3;
  const last = times.length - 1;
  let next = searchFrom > 0 && time <= times[searchFrom - 1]! ? 0 : searchFrom;
  while (next < last && times[next]! < time) next += 1;
  const start = times[next - 1];
  const end = times[next]!;
  if (start === undefined || time >= end) key(values, next, size, out);
  else {
    const share = (time - start) / (end - start);
    out.set(mix(key(values, next - 1, size, before), key(values, next, size, after), share, size === 4));
  }
  return next;
}
