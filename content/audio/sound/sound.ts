/** Sound as numbers, and how sounds are combined. */

/** Mono: one number from -1 to 1 for each sample. */
export type Sound = Float32Array;

/** Samples per second of all our sounds. 32 kHz is enough for sound up to 15 kHz and saves bytes. */
export const RATE = 32000;
export const samples = (seconds: number): number => Math.round(seconds * RATE);

export const gainOf = (decibels: number): number => 10 ** (decibels / 20);
export const decibelsOf = (gain: number): number => 20 * Math.log10(Math.max(gain, 1e-9));

export const scaled = (sound: Sound, gain: number): Sound => sound.map((x) => x * gain);
export const peak = (sound: Sound): number => sound.reduce((most, x) => Math.max(most, Math.abs(x)), 0);

/** Adds a sound to another from a given time. With `wrap`, whatever extends beyond the end continues at the start. */
export function place(target: Sound, sound: Sound, atSeconds: number, gain = 1, wrap = false): void {
  const { length } = target;
  let at = samples(atSeconds);
  if (wrap) at = (at + length) % length;
  for (let i = 0; i < sound.length; i++, at++) {
    if (at >= length) {
      if (!wrap) return;
      at -= length;
    }
    target[at]! += sound[i]! * gain;
  }
}
