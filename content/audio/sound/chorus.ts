import { mix, TURN } from '../../models/shape/numbers';
import { RATE, type Sound, samples } from './sound';

const MIDDLE = samples(0.014);
const SWING = samples(0.0035);
const DRIFTS_IN_SECOND = 0.55;
/** How loud the copies are together. */
const DEPTH = 0.6;

/** Adds two slowly drifting copies to a ring. The drift repeats a whole number of times in it. */
export function chorus(ring: Sound): Sound {
  const { length } = ring;
  const turns = Math.max(1, Math.round((length / RATE) * DRIFTS_IN_SECOND));
  const read = (position: number): number => {
    const whole = Math.floor(position);
    return mix(ring[(whole + length) % length]!, ring[(whole + 1 + length) % length]!, position - whole);
  };
  return ring.map((x, i) => {
    const drift = SWING * Math.sin((TURN * turns * i) / length);
    return x + (DEPTH / 2) * (read(i - MIDDLE - drift) + read(i - MIDDLE * 1.6 + drift));
  });
}
