import { loudest } from '../master/loudness';
import { decibelsOf, peak, type Sound } from '../sound/sound';
import { spectrum } from './spectrum';

export interface Traits {
  seconds: number;
  /** LUFS of the loudest 400 ms. */
  loudness: number;
  /** Highest sample in dB below full scale. */
  peak: number;
  /** Milliseconds from a tenth to nine tenths of the first loud moment: below 1 is a click. */
  attack: number;
  /** Middle of the spectrum in hertz. */
  brightness: number;
  /** Zwicker's sharpness in acum, roughly: 1 is a mild hiss at 1 kHz, above 2.5 hurts. */
  sharpness: number;
}

export function traitsOf(sound: Sound, rate: number): Traits {
  const powers = meanSpectrum(sound);
  const hertz = (bin: number): number => ((bin + 0.5) * rate) / (2 * powers.length);
  const total = powers.reduce((sum, power) => sum + power, 0);
  return {
    seconds: sound.length / rate,
    loudness: loudest(sound, rate),
    peak: decibelsOf(peak(sound)),
    attack: attackOf(sound, rate),
    brightness: powers.reduce((sum, power, bin) => sum + power * hertz(bin), 0) / total,
    sharpness: sharpnessOf(powers, hertz),
  };
}

function meanSpectrum(sound: Sound): Float64Array {
  const size = 1024;
  const sum = new Float64Array(size / 2);
  for (let start = 0; start === 0 || start + size <= sound.length; start += size / 2)
    spectrum(sound, start, size).forEach((power, bin) => (sum[bin]! += power));
  return sum;
}

function attackOf(sound: Sound, rate: number): number {
  const window = Math.round(rate * 0.0015);
  const envelope = sound.map((_, i) => {
    let most = 0;
    for (let j = Math.max(0, i - window); j <= i; j++) most = Math.max(most, Math.abs(sound[j]!));
    return most;
  });
  const top = envelope.reduce((most, x) => Math.max(most, x), 0);
  const firstLoud = envelope.findIndex((x) => x > top * 0.5);
  let crest = firstLoud;
  while (envelope[crest + 1]! >= envelope[crest]!) crest++;
  const from = envelope.findIndex((x) => x > envelope[crest]! * 0.1);
  const to = envelope.findIndex((x) => x > envelope[crest]! * 0.9);
  return ((to - from) / rate) * 1000;
}

const bark = (hertz: number): number => 13 * Math.atan(0.00076 * hertz) + 3.5 * Math.atan((hertz / 7500) ** 2);

function sharpnessOf(powers: Float64Array, hertz: (bin: number) => number): number {
  const bands = new Float64Array(25);
  powers.forEach((power, bin) => (bands[Math.floor(bark(hertz(bin)))]! += power));
  /** A loud band also stirs its neighbours in the ear, higher ones more than lower ones. */
  const stirred = (from: number, to: number): number => 10 ** -(to > from ? to - from : 2.5 * (from - to));
  const spread = bands.map((_, to) => bands.reduce((sum, power, from) => sum + power * stirred(from, to), 0));
  const loudness = spread.map((power) => power ** 0.23);
  const weight = (z: number): number => (z < 16 ? 1 : 0.066 * Math.exp(0.171 * z));
  const total = loudness.reduce((sum, x) => sum + x, 0);
  return (0.11 * loudness.reduce((sum, x, z) => sum + x * weight(z) * (z + 0.5), 0)) / total;
}
