/**
 * Loudness in LUFS as broadcasters measure it (ITU-R BS.1770): how loud a sound feels, not how high its peaks are. A
 * mono sound comes from two speakers, so its power counts twice.
 */
import { RATE, type Sound } from '../sound/sound';

type Weights = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function headShelf(rate: number): Weights {
  const k = Math.tan((Math.PI * 1681.974450955533) / rate);
  const q = 0.7071752369554196;
  const high = 10 ** (3.999843853973347 / 20);
  const middle = high ** 0.4996667741545416;
  const a0 = 1 + k / q + k * k;
  return [
    (high + (middle * k) / q + k * k) / a0,
    (2 * (k * k - high)) / a0,
    (high - (middle * k) / q + k * k) / a0,
    (2 * (k * k - 1)) / a0,
    (1 - k / q + k * k) / a0,
  ];
}

function lowCut(rate: number): Weights {
  const k = Math.tan((Math.PI * 38.13547087602444) / rate);
  const q = 0.5003270373238773;
  const a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}

function weighted(sound: Sound, [b0, b1, b2, a1, a2]: Weights): Sound {
  const heard = new Float32Array(sound.length);
  let x1 = 0;
  let x2 = 0;
  let y1 = 0;
  let y2 = 0;
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    heard[i] = y;
  }
  return heard;
}

/** The power of each section of 400 ms; a new one starts every 100 ms. */
function blocks(sound: Sound, rate: number): number[] {
  const step = Math.round(rate / 10);
  const steps = new Float64Array(Math.ceil(sound.length / step) + 3);
  const heard = weighted(weighted(sound, headShelf(rate)), lowCut(rate));
  for (let i = 0; i < heard.length; i++) steps[Math.floor(i / step)]! += (2 * heard[i]! ** 2) / (4 * step);
  const count = Math.max(1, Math.floor(sound.length / step) - 3);
  return Array.from({ length: count }, (_, i) => steps[i]! + steps[i + 1]! + steps[i + 2]! + steps[i + 3]!);
}

const loudnessOf = (power: number): number => -0.691 + 10 * Math.log10(Math.max(power, 1e-12));
const mean = (powers: number[]): number => powers.reduce((sum, power) => sum + power, 0) / Math.max(powers.length, 1);

/** The loudness of a whole piece, without its silences. */
export function integrated(sound: Sound, rate = RATE): number {
  const heard = blocks(sound, rate).filter((power) => loudnessOf(power) > -70);
  const floor = loudnessOf(mean(heard)) - 10;
  return loudnessOf(mean(heard.filter((power) => loudnessOf(power) > floor)));
}

/** Loudness of the loudest 400 ms: the measure for short sounds. */
export const loudest = (sound: Sound, rate = RATE): number => loudnessOf(Math.max(...blocks(sound, rate)));
