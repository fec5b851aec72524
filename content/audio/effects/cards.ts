import { air, climbing, family, glitter, note, often, run, slide, stroke, togetherIn } from './sketch';

/** Foil that tears under the fingers. */
const crackle = (seconds: number) =>
  often(Math.round(seconds / 0.022), 0.022, () => air({ from: 2600, to: 5200, seconds: 0.04, width: 1.6 }), 0.014);

/** Packs that are torn open, and the cards that appear. */
export const cards = family('event', {
  /** In time with the clip: half a second of tearing, the light, three cards that rise, and their whirl. */
  tear: () =>
    togetherIn(
      'hall',
      [0.04, crackle(0.46), -3],
      [0.04, air({ from: 900, to: 4200, seconds: 0.5, attack: 0.3, width: 1.2 }), -4],
      [0.5, slide({ from: 200, to: 80, seconds: 0.3 }), -5],
      [0.5, run('bell', 'D5 A5 D6', 0.02, 0.8), -4],
      [0.64, run('celesta', 'D6 E6 A6', 0.1, 0.5), -3],
      [0.9, air({ from: 500, to: 3200, seconds: 1.15, attack: 1 }), -9],
      [0.95, often(15, 0.068, (i) => note('celesta', climbing(i), 0.12, 0.3 + 0.035 * i)), -4],
      [2, run('glockenspiel', 'D6 A6', 0.03, 0.8), -5],
    ),
  /** A rare card. */
  rare: () =>
    togetherIn(
      'hall',
      [0, run('bell', 'D5 G5 A5 D6', 0.07, 0.9), -2],
      [0.28, run('celesta', 'D6 G6 A6', 0, 0.9)],
      [0.3, stroke('triangle'), -10],
      [0.4, glitter(12), -7],
    ),
  /** One of the rarest: a fanfare. */
  legend: () =>
    togetherIn(
      'hall',
      [0, stroke('drum'), -4],
      [0, run('strings', 'D5 A5', 0, 0.16), -2],
      [0.17, run('strings', 'D5 A5', 0, 0.12), -2],
      [0.3, run('strings', 'E5 G5 A5', 0, 0.2), -2],
      [0.5, run('strings', 'D5 A5 D6', 0, 1.1)],
      [0.5, stroke('drum'), -3],
      [0.5, run('bell', 'D5 A5 D6 A6', 0.03, 1.2), -3],
      [0.6, glitter(20), -6],
    ),
});
