import { family, inRoom, note, often, run, slide, together, togetherIn } from './sketch';

const SHIMMER = ['D6', 'A6', 'E6', 'G6'];

/** How a game ends. Even the losses are friendly. */
export const endings = family('event', {
  done: () =>
    togetherIn(
      'hall',
      [0, run('musicBox', 'D5 A5 G5 D6', 0.14, 0.4)],
      [0.42, run('strings', 'G4 D5', 0, 0.7), -9],
      [0.56, run('celesta', 'E6 G6 A6', 0.08, 0.5), -5],
    ),
  passed: () =>
    togetherIn(
      'salon',
      [0, run('strings', 'D4 G4 A4 D5', 0.13, 0.22), -5],
      [0, run('celesta', 'D5 G5 A5 D6', 0.13, 0.4)],
      [0.52, run('strings', 'G4 A4 D5', 0, 0.7), -8],
      [0.52, often(8, 0.07, (i) => note('celesta', SHIMMER[i % 4]!, 0.2, 0.5 - 0.03 * i)), -8],
    ),
  failed: () =>
    together(
      [0, note('marimba', 'G4', 0.15, 0.6)],
      [0.14, note('marimba', 'E4', 0.25, 0.6)],
      [0.14, slide({ from: 340, to: 300, seconds: 0.16, attack: 0.02 }), -14],
    ),
  won: () =>
    togetherIn(
      'salon',
      [0, run('clarinet', 'D5 D5 D5 G5', 0.12, 0.1), -3],
      [0.36, run('clarinet', 'A4 D5 G5', 0, 0.6), -6],
      [0.36, run('celesta', 'G5 A5 D6 G6', 0.06, 0.5), -4],
    ),
  /** A whole suit is complete: a call, two chords, and a rain of stars. */
  feast: () =>
    togetherIn(
      'hall',
      [0, run('clarinet', 'D5 D5 G5', 0.13, 0.12), -3],
      [0.4, run('clarinet', 'A4 D5 G5', 0, 0.45), -5],
      [0.4, run('strings', 'D4 G4 A4 D5', 0, 0.7), -7],
      [0.9, run('clarinet', 'G4 D5 A5', 0, 0.9), -5],
      [0.9, run('strings', 'G4 A4 D5 G5', 0, 1.2), -6],
      [0.5, often(18, 0.075, (i) => note('celesta', SHIMMER[i % 4]!, 0.2, 0.55 - 0.02 * i)), -7],
    ),
  lost: () => inRoom(run('vibraphone', 'A5 G5 E5 D5', 0.17, 0.4), 'salon'),
});
