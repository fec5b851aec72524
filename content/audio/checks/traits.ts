/** What can be measured about a short sound. */
import { loudest } from '../master/loudness';
import { decibelsOf, peak, type Sound } from '../sound/sound';
import { spectrum } from './spectrum';

interface Traits {
  seconds: number;
  /** LUFS of the loudest 400 ms. */
  loudness: number;
  /** Highest sample in dB below full scale. */
  peak: number;
  /** Milliseconds from 10 % to 90 % of the first loud moment: below 1 is a click. */
  attack: number;
  /** Zwicker's sharpness in acum, roughly: 1 is a mild hiss at 1 kHz, above 2.5 hurts. */
  sharpness: number;
}

export const traitsOf = (sound: Sound, rate: number): Traits => ({
  seconds: sound.length / rate,
  loudness: loudest(sound, rate),
  peak: decibelsOf(peak(sound)),
  attack: attackOf(sound, rate),
  sharpness: sharpnessOf(sound, rate),
});

/** The envelope has a point every quarter of a millisecond, and keeps each peak for half a wave of a low note. */
const POINTS_A_MS = 4;
const HELD_MS = 1.5;

function attackOf(sound: Sound, rate: number): number {
  const at = (ms: number) => Math.round((ms * rate) / 1000);
  const points = Math.floor((sound.length / rate) * 1000 * POINTS_A_MS);
  const envelope = Float32Array.from({ length: points }, (_, i) => {
    const now = (i + 1) / POINTS_A_MS;
    return peak(sound.subarray(at(Math.max(0, now - HELD_MS)), at(now)));
  });
  const half = peak(envelope) / 2;
  let crest = envelope.findIndex((x) => x > half);
  while (envelope[crest + 1]! >= envelope[crest]!) crest += 1;
  const top = envelope[crest]!;
  const reach = (share: number) => envelope.findIndex((x) => x > top * share);
  return (reach(0.9) - reach(0.1)) / POINTS_A_MS;
}

const WINDOW = 1024;
const BANDS = 25;
/** The ear's own scale of pitch. */
const bark = (hertz: number): number => 13 * Math.atan(0.00076 * hertz) + 3.5 * Math.atan((hertz / 7500) ** 2);
/** In the ear, a loud band also stimulates its neighbours, higher ones more than lower ones. */
const stirred = (from: number, to: number): number => 10 ** -(to > from ? to - from : 2.5 * (from - to));
const weight = (band: number): number => (band < 16 ? 1 : 0.066 * Math.exp(0.171 * band));

function sharpnessOf(sound: Sound, rate: number): number {
  const bands = Array<number>(BANDS).fill(0);
  for (let start = 0; start === 0 || start + WINDOW <= sound.length; start += WINDOW / 2) {
    for (const [bin, power] of spectrum(sound, start, WINDOW).entries()) {
      bands[Math.floor(bark(((bin + 0.5) * rate) / WINDOW))]! += power;
    }
  }
  let total = 0;
  let weighted = 0;
  for (let band = 0; band < BANDS; band++) {
    const loudness = bands.reduce((sum, power, from) => sum + power * stirred(from, band), 0) ** 0.23;
    total += loudness;
    weighted += loudness * weight(band) * (band + 0.5);
  }
  return (0.11 * weighted) / total;
}
