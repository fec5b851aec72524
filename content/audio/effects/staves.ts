import { air, family, inRoom, note, often, run, slide, together, togetherIn } from './sketch';

const GLASS = ['A6', 'E6', 'D6', 'G6', 'A5'];

/** A mirror that cracks, a book of rain, and a box of sweets. */
export const staves = family('event', {
  /** In time with the film: a stone of light flies to the mirror, and the glass cracks. */
  crack: () =>
    togetherIn(
      'hall',
      [0, air({ from: 500, to: 2400, seconds: 0.68, attack: 0.15 }), -9],
      [0.66, air({ from: 5200, to: 1800, seconds: 0.12 }), -4],
      [
        0.67,
        often(9, 0.045, (turn) => note('celesta', GLASS[turn % GLASS.length]!, 0.12, 0.7 - 0.05 * turn), 0.03),
        -2,
      ],
      [0.78, run('bell', 'D6 A6', 0.07, 0.5), -7],
    ),
  pages: () =>
    together(
      [0, often(6, 0.09, () => air({ from: 1400, to: 2600, seconds: 0.11, attack: 0.03 }), 0.02), -6],
      [0.1, run('musicBox', 'D5 G5 A5 D6', 0.12, 0.4), -4],
    ),
  flutter: () =>
    together(
      [0, often(9, 0.07, () => air({ from: 900, to: 1900, seconds: 0.08, attack: 0.03 }), 0.01), -5],
      [0.1, run('celesta', 'A5 D6 E6', 0.14), -6],
    ),
  chime: () => inRoom(run('bell', 'D5 A5 D6 E6 A6', 0.07, 0.7), 'hall', 0.35),
  fizz: () =>
    together(
      [0, air({ from: 1800, to: 4200, seconds: 1.1, attack: 0.8 }), -8],
      [0, slide({ from: 220, to: 587, seconds: 1.1, attack: 0.3 }), -12],
      [
        0.05,
        often(12, 0.085, (turn) => note('celesta', GLASS[(turn * 2) % GLASS.length]!, 0.08, 0.4 + 0.03 * turn), 0.02),
        -5,
      ],
    ),
  /** Soft as a cushion: nothing is hurt. */
  poof: () =>
    togetherIn(
      'hall',
      [0, air({ from: 1500, to: 260, seconds: 0.6, attack: 0.02 }), -2],
      [0, slide({ from: 180, to: 74, seconds: 0.35 }), -3],
      [0.12, run('musicBox', 'A6 E6 D6 A5', 0.09), -7],
    ),
  mends: () => inRoom(run('musicBox', 'D5 E5 A5 D6', 0.08, 0.4), 'bedroom'),
  sweets: () =>
    togetherIn(
      'bedroom',
      [0, run('musicBox', 'D5 G5 A5 D6 A5 G5 A5 D6 E6 D6', 0.14, 0.35)],
      [0.9, often(14, 0.08, (turn) => note('celesta', GLASS[turn % GLASS.length]!, 0.08, 0.5), 0.04), -6],
    ),
});
