import { RATE, type Sound, samples } from '../sound/sound';

const MIDDLE = samples(0.014);
const SWING = samples(0.0035);
const DRIFTS_IN_SECOND = 0.55;

/** Doubles a sound with two slowly drifting copies. With `wrap` the drift fits a whole number of times into the loop. */
export function chorus(sound: Sound, depth: number, wrap = false): Sound {
  const length = sound.length;
  const turns = Math.max(1, Math.round((length / RATE) * DRIFTS_IN_SECOND));
  const read = (position: number): number => {
    const whole = Math.floor(position);
    const index = (i: number): number => (wrap ? (i + length) % length : i);
    const here = sound[index(whole)] ?? 0;
    return here + (position - whole) * ((sound[index(whole + 1)] ?? 0) - here);
  };
  return sound.map((x, i) => {
    const drift = SWING * Math.sin((2 * Math.PI * turns * i) / length);
    return x + (depth / 2) * (read(i - MIDDLE - drift) + read(i - MIDDLE * 1.6 + drift));
  });
}
