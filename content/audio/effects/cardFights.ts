import { air, brief, family, note, often, run, slide, stroke, togetherIn } from './sketch';

const SPARKS = ['A6', 'E6', 'G6', 'D6'];

/** The elements of the cards. Each plays with the other card; none of them hurts. */
export const cardFights = family('answer', {
  petals: () =>
    togetherIn(
      'bedroom',
      [0, run('harp', 'D5 G5 A5 D6 E6 A6', 0.05, 0.5)],
      [0, air({ from: 900, to: 2600, seconds: 0.6, attack: 0.3 }), -7],
    ),
  water: () =>
    togetherIn(
      'bedroom',
      [0, often(6, 0.07, (turn) => slide({ from: 420 + 90 * turn, to: 900 + 160 * turn, seconds: 0.09 })), -7],
      [0.12, run('marimba', 'D5 A5 G5 D6', 0.08), -2],
    ),
  fire: () =>
    togetherIn(
      'bedroom',
      [0, air({ from: 300, to: 1500, seconds: 0.7, attack: 0.35, width: 0.7 }), -3],
      [0, often(9, 0.055, () => brief(stroke('woodblock', 0.4), 0.03), 0.03), -12],
      [0.2, run('kalimba', 'D5 G5 A5 D6', 0.06, 0.4)],
    ),
  ice: () =>
    togetherIn(
      'hall',
      [0, often(12, 0.045, (turn) => brief(note('celesta', SPARKS[(turn * 3) % 4]!, 0.25, 0.6), 0.18))],
      [0.1, note('glockenspiel', 'D7', 0.8, 0.4), -6],
    ),
  wind: () =>
    togetherIn(
      'bedroom',
      [0, air({ from: 500, to: 2400, seconds: 0.45, attack: 0.2 }), -2],
      [0.3, air({ from: 2200, to: 800, seconds: 0.5, attack: 0.15 }), -4],
      [0.08, run('kalimba', 'A5 D6 E6', 0.11, 0.4), -5],
    ),
  light: () =>
    togetherIn('hall', [0, run('bell', 'D5 A5 D6 G6', 0.04, 0.9)], [0.14, run('musicBox', 'A6 D7', 0.09, 0.5), -4]),
  stars: () =>
    togetherIn(
      'hall',
      [0, run('musicBox', 'D5 A5 E6 D6 A6 G6 D7', 0.06, 0.5)],
      [0, slide({ from: 1400, to: 500, seconds: 0.4 }), -18],
    ),
  thunder: () =>
    togetherIn(
      'bedroom',
      [0, often(7, 0.05, (turn) => stroke('drum', 0.25 + 0.08 * turn)), -4],
      [0.35, run('vibraphone', 'D5 G5 A5 D6', 0.02, 0.6)],
      [0.35, stroke('clap', 0.5), -9],
    ),
  /** The magic has arrived: a soft plop, and stars around the head. */
  arrives: () =>
    togetherIn(
      'bedroom',
      [0, slide({ from: 520, to: 170, seconds: 0.14 }), -4],
      [0, stroke('drum', 0.4), -7],
      [0.08, run('celesta', 'D6 G6 A6', 0.05, 0.4), -5],
    ),
});
