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

/** Where the track is at a time, straight between its keys. */
export function sampleTrack({ times, values, part }: Track, time: number, out: Vector4) {
  const size = part === 'rotation' ? 4 : 3;
  let low = 0;
  let high = times.length - 1;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (times[middle]! < time) low = middle + 1;
    else high = middle;
  }
  const start = times[low - 1];
  const end = times[low]!;
  if (start === undefined || time >= end) key(values, low, size, out);
  else {
    const share = (time - start) / (end - start);
    out.set(mix(key(values, low - 1, size, before), key(values, low, size, after), share, size === 4));
  }
}
