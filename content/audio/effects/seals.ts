import { air, brief, family, note, often, run, slide, togetherIn } from './sketch';

const SPARKS = ['A6', 'G6', 'E6', 'D6'];
const SHARDS = ['A6', 'E6', 'G6', 'D6', 'A5'];

/** Mirrors and cards: glass that rings, breaks softly and closes. None of it is frightening. */
export const seals = family('event', {
  /** Magic gathers on both sides. */
  duel: () =>
    togetherIn(
      'hall',
      [0, run('musicBox', 'D5 A5 D6', 0.12, 0.4)],
      [0.2, run('celesta', 'G5 E6 G6', 0.12, 0.4), -2],
      [0, air({ from: 500, to: 2200, seconds: 1, attack: 0.7 }), -11],
    ),
  /** The two lights meet. */
  meet: () =>
    togetherIn(
      'hall',
      [0, slide({ from: 294, to: 880, seconds: 0.35 }), -9],
      [0.3, run('bell', 'D5 A5 D6 A6', 0.04, 0.7)],
      [0.4, often(12, 0.06, (turn) => brief(note('celesta', SPARKS[turn % 4]!, 0.2, 0.5), 0.16)), -4],
    ),
  /** The mirror closes over a dream. */
  closes: () =>
    togetherIn(
      'hall',
      [0, run('musicBox', 'A6 G6 E6 D6 A5 G5 E5 D5', 0.13, 0.5)],
      [0.9, note('bell', 'D5', 0.9, 0.5), -5],
    ),
  /** A fingertip on glass. */
  taps: () =>
    togetherIn(
      'bedroom',
      [0, brief(note('celesta', 'A6', 0.15, 0.5), 0.1)],
      [0.16, brief(note('celesta', 'D6', 0.15, 0.4), 0.1)],
    ),
  /** In time with the film: a key flies to a memory, which breaks into petals. */
  breaks: () =>
    togetherIn(
      'hall',
      [0, air({ from: 500, to: 2400, seconds: 0.8, attack: 0.15 }), -10],
      [0.8, air({ from: 3200, to: 900, seconds: 0.4, attack: 0.01 }), -8],
      [0.8, often(16, 0.035, (turn) => brief(note('celesta', SHARDS[(turn * 3) % 5]!, 0.25, 0.7), 0.2))],
      [0.9, run('bell', 'D6 A6', 0.08, 0.5), -5],
    ),
  /** A card turns over and shines. */
  card: () =>
    togetherIn(
      'bedroom',
      [0, air({ from: 700, to: 2600, seconds: 0.25, attack: 0.1 }), -5],
      [0.22, run('musicBox', 'D5 G5 A5 D6 G6', 0.06, 0.5)],
    ),
});
