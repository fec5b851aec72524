/** Strings that are plucked or hit. */
import { ringing, type Tone } from './ringing';

interface Strings {
  tones: number;
  /**
   * Where the string is plucked or hit, as a fraction of its length: near the end it sounds thin, near the middle
   * round.
   */
  pluckedAt: number;
  /** How fast the upper tones get quieter. */
  softness: number;
  ring: number;
}

function string({ tones, pluckedAt, softness, ring }: Strings): Tone[] {
  return Array.from({ length: tones }, (_, i): Tone => {
    const n = i + 1;
    const level = Math.abs(Math.sin(Math.PI * n * pluckedAt)) / n ** softness;
    const stiff = n * Math.sqrt(1 + 0.0002 * n * n);
    return [stiff, level, ring / (1 + 0.35 * i)];
  });
}

export const harp = ringing({
  partials: string({ tones: 10, pluckedAt: 0.35, softness: 1.5, ring: 2.6 }),
  attack: 0.003,
  damping: 0.5,
});

export const pizzicato = ringing({
  partials: string({ tones: 9, pluckedAt: 0.22, softness: 1.25, ring: 0.6 }),
  attack: 0.004,
  damping: 0.12,
});

export const guitar = ringing({
  partials: string({ tones: 12, pluckedAt: 0.27, softness: 1.35, ring: 1.8 }),
  attack: 0.003,
  damping: 0.1,
});

export const piano = ringing({
  partials: string({ tones: 10, pluckedAt: 0.12, softness: 1.9, ring: 3.2 }),
  attack: 0.005,
  damping: 0.18,
  shimmer: 2,
  touch: 0.7,
});

export const bass = ringing({
  partials: string({ tones: 6, pluckedAt: 0.3, softness: 1.6, ring: 1.3 }),
  attack: 0.006,
  damping: 0.07,
});
