/** Sounds that fade by themselves: bars, bells, strings. */
import { TURN } from '../../models/shape/numbers';
import { RATE, type Sound, samples } from '../sound/sound';
import type { Instrument } from './instrument';

/** One pure tone within a struck or plucked sound: [times the note's frequency, loudness, seconds it rings at A4]. */
export type Tone = readonly [ratio: number, level: number, ring: number];

interface Ringing {
  partials: readonly Tone[];
  /** Seconds until the note has its full loudness. */
  attack: number;
  /** Seconds in which a note fades after it is released; without this it fades by itself. */
  damping?: number;
  /** Cents between two copies of each tone, for a gentle shimmer. */
  shimmer?: number;
  /** How much quieter the higher tones become when a note is played softly, 0 to 1. */
  touch?: number;
}

const HIGHEST = 13000;

export function ringing({ partials, attack, damping, shimmer = 0, touch = 0.5 }: Ringing): Instrument {
  return (hertz, seconds, force, random) => {
    const stretch = Math.sqrt(440 / hertz);
    const longest = Math.max(...partials.map(([, , ring]) => ring)) * stretch;
    const held = damping === undefined ? longest : Math.min(longest, seconds + damping * 3);
    const sound = new Float32Array(samples(held));
    for (const [ratio, level, ring] of partials) {
      const pitches = shimmer === 0 ? [0] : [-shimmer / 2, shimmer / 2];
      for (const cents of pitches) {
        const tone = hertz * ratio * 2 ** (cents / 1200);
        if (tone > HIGHEST) continue;
        const loudness = (level * (ratio > 1.5 ? 1 - touch * (1 - force) : 1)) / pitches.length;
        addTone(sound, tone, loudness * force, ring * stretch, random() * 0.3);
      }
    }
    rise(sound, attack);
    if (damping !== undefined) fade(sound, seconds, damping);
    else fade(sound, held * 0.85, (held * 0.15) / 4);
    return sound;
  };
}

function addTone(sound: Sound, hertz: number, level: number, ring: number, phase: number): void {
  const angle = (TURN * hertz) / RATE;
  const decay = 10 ** (-3 / (ring * RATE));
  const cosine = Math.cos(angle) * decay;
  const sine = Math.sin(angle) * decay;
  let x = Math.cos(phase) * level;
  let y = Math.sin(phase) * level;
  const end = Math.min(sound.length, samples(ring * 1.3));
  for (let i = 0; i < end; i++) {
    sound[i]! += y;
    const turned = x * cosine - y * sine;
    y = x * sine + y * cosine;
    x = turned;
  }
}

/** Softens the first moment, so that no note starts with a click. */
export function rise(sound: Sound, seconds: number): void {
  const length = Math.min(samples(seconds), sound.length);
  for (let i = 0; i < length; i++) sound[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / length);
}

/** Lets a sound fade from a given time; `seconds` is the time until it has fallen to a third. */
export function fade(sound: Sound, from: number, seconds: number): void {
  const start = samples(from);
  const decay = Math.exp(-1 / (seconds * RATE));
  let gain = 1;
  for (let i = start; i < sound.length; i++) sound[i]! *= gain *= decay;
  const tail = Math.min(samples(0.01), sound.length);
  for (let i = 0; i < tail; i++) sound[sound.length - 1 - i]! *= i / tail;
}
