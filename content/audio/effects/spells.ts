import { air, family, note, run, togetherIn } from './sketch';

export const spells = family('event', {
  /** Two spells fly off together, and hit a second later. */
  fight: () =>
    togetherIn(
      'hall',
      [0, run('musicBox', 'D5 G5 A5 D6 G6', 0.05, 0.4), -2],
      [0.25, air({ from: 500, to: 2600, seconds: 0.65, attack: 0.5 }), -6],
      [0.9, run('bell', 'D6 A6 D5', 0.03, 0.7)],
      [0.9, air({ from: 2800, to: 500, seconds: 0.45, attack: 0.01 }), -5],
      [1.05, note('celesta', 'A6', 0.5, 0.5), -6],
    ),
});
