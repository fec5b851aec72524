import { air, climbing, family, inRoom, LADDER, note, often, run, slide, togetherIn } from './sketch';

/** Wands, transformations and quick movements through the air. */
export const magic = family('answer', {
  charge: () =>
    togetherIn(
      'bedroom',
      [0, air({ from: 400, to: 2600, seconds: 1.2, attack: 1 }), -9],
      [0, slide({ from: 147, to: 294, seconds: 1.2, attack: 0.5 }), -9],
      [0.03, often(14, 0.075, (i) => note('celesta', climbing(i), 0.1, 0.3 + 0.04 * i)), -3],
    ),
  burst: () =>
    togetherIn(
      'hall',
      [0, air({ from: 2600, to: 500, seconds: 0.5, attack: 0.015 }), -5],
      [0, slide({ from: 220, to: 90, seconds: 0.3 }), -4],
      [0.02, run('bell', 'D5 A5 D6', 0.03, 0.6), -2],
      [0.1, often(9, 0.06, (i) => note('celesta', LADDER[7 - (i % 5)]!, 0.2, 0.55 - 0.04 * i)), -5],
    ),
  whoosh: () => air({ from: 450, to: 1900, seconds: 0.42, attack: 0.2, width: 0.9 }),
  appear: () => inRoom(run('musicBox', 'D5 G5 A5 D6 G6', 0.05), 'bedroom'),
  vanish: () => inRoom(run('musicBox', 'G6 D6 A5 G5 D5', 0.05), 'bedroom'),
});
