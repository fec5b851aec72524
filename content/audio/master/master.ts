import { filtered } from '../sound/filter';
import { decibelsOf, gainOf, peak, type Sound, scaled } from '../sound/sound';
import { limited } from './limiter';
import { integrated, loudest } from './loudness';

const CEILING = gainOf(-2.5);
const MOST_SQUEEZED = 6;

/** Brings a piece of music to this loudness in LUFS. The sound stays a ring. */
export const masterLoop = (ring: Sound, target: number): Sound => settle(ring, target, integrated, true);

/** Brings a short sound to this loudness, measured at its loudest moment. */
export const masterOnce = (sound: Sound, target: number): Sound =>
  settle(filtered(sound, 'highpass', 60), target, loudest, false);

const MOST_ROUNDS = 4;
const CLOSE_ENOUGH = 0.05;

/**
 * Brings a sound to this loudness. The limiter makes it quieter, so this turns it up and limits it again until the
 * target is reached or the peaks would suffer.
 */
function settle(sound: Sound, target: number, measure: (sound: Sound) => number, isRing: boolean): Sound {
  const mostGain = decibelsOf(CEILING / peak(sound)) + MOST_SQUEEZED;
  let gain = 0;
  let result = sound;
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const missing = target - measure(result);
    if (Math.abs(missing) < CLOSE_ENOUGH) break;
    gain = Math.min(gain + missing, mostGain);
    result = limited(scaled(sound, gainOf(gain)), CEILING, isRing);
  }
  return result;
}
