import { air, family, note, run, togetherIn } from './sketch';

/** The sound in a seashell. */
export const shells = family('event', {
  /** A wave comes in and draws back, and pearls ring in it. */
  wave: () =>
    togetherIn(
      'hall',
      [0, air({ from: 380, to: 1500, seconds: 1.1, attack: 0.8 }), -5],
      [0, run('celesta', 'D5 A5', 0.11, 0.4), -6],
      [0.9, air({ from: 1500, to: 420, seconds: 1.3, attack: 0.05 }), -7],
      [0.5, run('celesta', 'D5 A5 D6 E6 G6 A6', 0.11, 0.5), -3],
      [1.3, note('bell', 'D6', 0.8, 0.4), -8],
    ),
});
