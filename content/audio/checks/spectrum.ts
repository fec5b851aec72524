import { TURN } from '../../models/shape/numbers';
import type { Sound } from '../sound/sound';

/** The power of each frequency in a piece of sound whose length is a power of two. */
export function spectrum(sound: Sound, start: number, size: number): Float64Array {
  const real = new Float64Array(size);
  const imaginary = new Float64Array(size);
  for (let i = 0; i < size; i++) {
    const window = 0.5 - 0.5 * Math.cos((TURN * i) / size);
    real[reversed(i, size)] = (sound[start + i] ?? 0) * window;
  }
  for (let half = 1; half < size; half *= 2) {
    for (let k = 0; k < half; k++) {
      const cosine = Math.cos((Math.PI * k) / half);
      const sine = -Math.sin((Math.PI * k) / half);
      for (let i = k; i < size; i += 2 * half) {
        const j = i + half;
        const x = real[j]! * cosine - imaginary[j]! * sine;
        const y = real[j]! * sine + imaginary[j]! * cosine;
        real[j] = real[i]! - x;
        imaginary[j] = imaginary[i]! - y;
        real[i]! += x;
        imaginary[i]! += y;
      }
    }
  }
  return Float64Array.from({ length: size / 2 }, (_, k) => real[k]! ** 2 + imaginary[k]! ** 2);
}

function reversed(index: number, size: number): number {
  let result = 0;
  for (let bit = 1; bit < size; bit *= 2) {
    result = result * 2 + (index & 1);
    index >>= 1;
  }
  return result;
}
