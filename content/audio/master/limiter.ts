/*
 * Each sample above the ceiling asks its surroundings for a lower gain, and the sound is
 * multiplied by a moving average of these gains.
 */
import { clamp } from '../../models/shape/numbers';
import { type Sound, samples } from '../sound/sound';

/** Smoothly reduces the loudness around peaks above `ceiling`. With `wrap` the sound is a ring, like a loop. */
export function limited(sound: Sound, ceiling: number, wrap: boolean): Sound {
  const length = sound.length;
  const reach = Math.min(samples(0.02), Math.floor(length / 4));
  const index = (i: number): number => (wrap ? (i + length) % length : clamp(i, 0, length - 1));
  const needed = new Float32Array(length).fill(1);
  sound.forEach((x, i) => {
    const gain = ceiling / Math.max(Math.abs(x), ceiling);
    // Where peaks overlap, the lowest gain wins. Around a peak the whole window is then low
    // enough, so its average is too.
    if (gain < 1) for (let j = i - reach; j <= i + reach; j++) needed[index(j)] = Math.min(needed[index(j)]!, gain);
  });
  let sum = 0;
  for (let j = -reach; j <= reach; j++) sum += needed[index(j)]!;
  return sound.map((x, i) => {
    const gain = sum / (2 * reach + 1);
    sum += needed[index(i + reach + 1)]! - needed[index(i - reach)]!;
    return x * gain;
  });
}
