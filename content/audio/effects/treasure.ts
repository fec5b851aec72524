import { air, family, glitter, note, often, run, slide, together, togetherIn } from './sketch';

const COINS = ['A5', 'D6', 'G5', 'E6', 'A5', 'G6', 'D6', 'A6'];

/** Coins, stars and everything that can be won. */
export const treasure = family('event', {
  coins: () => often(8, 0.07, (i) => note('glockenspiel', COINS[i]!, 0.3, 0.5 + 0.04 * i), 0.025),
  diamond: () => togetherIn('hall', [0, run('celesta', 'D6 A6', 0.07, 0.5)], [0.12, glitter(5), -8]),
  star: () =>
    togetherIn('hall', [0, run('celesta', 'A5 A6', 0.06, 0.7)], [0.15, run('musicBox', 'D6 E6 G6 A6', 0.06), -6]),
  reward: () => togetherIn('hall', [0, run('celesta', 'D5 G5 A5 D6', 0.09, 0.6)], [0.36, glitter(6), -9]),
  gift: () =>
    together(
      [0, air({ from: 900, to: 3500, seconds: 0.3, attack: 0.15 }), -8],
      [0.22, slide({ from: 300, to: 900, seconds: 0.09 }), -4],
      [0.3, run('musicBox', 'D6 G6 A6', 0.07)],
    ),
  heart: () =>
    together(
      [0, note('kalimba', 'D5', 0.2)],
      [0.13, note('kalimba', 'A5', 0.4)],
      [0.13, note('celesta', 'A6', 0.3, 0.3), -10],
    ),
});
