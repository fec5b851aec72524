/** Bars and tongues of metal or wood. The first tone defines the pitch; the others characterise the material. */
import { ringing } from './ringing';

/**
 * Without `damping` the held time has no effect: the note rings 2.4 s at A4 and about 1.7 s an
 * octave higher.
 */
export const musicBox = ringing({
  partials: [
    [1, 1, 2.4],
    [2, 0.16, 1.5],
    [3.01, 0.1, 0.8],
    [6.27, 0.07, 0.16],
  ],
  attack: 0.003,
  shimmer: 3,
});

/**
 * With `damping` the note starts to fade when it is released.
 */
export const celesta = ringing({
  partials: [
    [1, 1, 1.9],
    [2, 0.22, 1.3],
    [4.02, 0.14, 0.6],
    [8.1, 0.03, 0.15],
  ],
  attack: 0.004,
  damping: 0.35,
});

export const glockenspiel = ringing({
  partials: [
    [1, 1, 2.2],
    [2.76, 0.16, 0.7],
    [5.4, 0.05, 0.25],
  ],
  attack: 0.003,
});

export const marimba = ringing({
  partials: [
    [1, 1, 0.8],
    [3.98, 0.2, 0.22],
    [9.2, 0.05, 0.06],
  ],
  attack: 0.003,
});

/**
 * Five cents between the copies make an A4 swell and fade about 1.3 times a second.
 */
export const vibraphone = ringing({
  partials: [
    [1, 1, 3.2],
    [4, 0.13, 0.9],
    [9.9, 0.02, 0.15],
  ],
  attack: 0.004,
  damping: 0.25,
  shimmer: 5,
});

export const kalimba = ringing({
  partials: [
    [1, 1, 1.3],
    [2, 0.12, 0.5],
    [5.6, 0.07, 0.12],
  ],
  attack: 0.003,
  shimmer: 2,
});

/**
 * The tone at 0.5 lies an octave below the written note, which is the loudest tone.
 */
export const bell = ringing({
  partials: [
    [0.5, 0.25, 3],
    [1, 1, 3.2],
    [2, 0.4, 2],
    [3, 0.2, 1.2],
    [4.1, 0.08, 0.7],
  ],
  attack: 0.003,
  shimmer: 4,
});
