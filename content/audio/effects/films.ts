import {
  air,
  brief,
  family,
  glitter,
  inRoom,
  LADDER,
  note,
  often,
  type Part,
  run,
  slide,
  together,
  togetherIn,
} from './sketch';

/** Things that move in the films of the characters. */
export const films = family('event', {
  wind: () =>
    together(
      [0, air({ from: 260, to: 900, seconds: 1.4, attack: 0.3, width: 0.7 })],
      [0.9, air({ from: 900, to: 380, seconds: 1.3, attack: 0.4, width: 0.7 }), -3],
    ),
  lifted: () =>
    togetherIn(
      'hall',
      [0, air({ from: 300, to: 1900, seconds: 1.1, attack: 0.15, width: 0.8 }), -5],
      [0.08, run('harp', 'D4 G4 A4 D5 E5 G5 A5 D6', 0.09, 0.6)],
    ),
  cranes: () =>
    togetherIn(
      'hall',
      [0, often(14, 0.13, () => air({ from: 1500, to: 700, seconds: 0.1, attack: 0.02 }), 0.04), -9],
      [0.2, run('celesta', 'D6 A5 E6 G5 A5 D6 E6 A6 G6 D6 E6 A6', 0.16, 0.5)],
    ),
  piano: () =>
    togetherIn(
      'hall',
      [0, run('piano', 'D5 E5 G5 A5 D6 A5 G5 E5 D5', 0.2, 0.4)],
      [0, brief(note('piano', 'D3', 1, 0.5), 0.8), -4],
      [0.8, brief(note('piano', 'G3', 1, 0.5), 0.8), -4],
    ),
  /** A great bell swings: the clapper strikes one side and then the other. */
  bell: () =>
    togetherIn(
      'hall',
      [0, run('bell', 'D4 D5 A5', 0, 1.6)],
      [0.53, run('bell', 'A4 E5 A5', 0, 1.4), -3],
      [1.07, run('bell', 'D4 D5 A5', 0, 1.6), -1],
    ),
  /** She sings to something small. */
  song: () => inRoom(run('girlSinging', 'D5 E5 G5 A5 G5', 0.34, 0.34), 'hall'),
  /** In time with the five rockets of the picture. Each opens with a soft puff, and glitters. */
  fireworks: () =>
    togetherIn(
      'hall',
      ...[0, 0.35, 0.9, 1.35, 1.7].flatMap((at): Part[] => [
        [at, air({ from: 1500, to: 300, seconds: 0.3, attack: 0.012 }), -6],
        [at, slide({ from: 190, to: 90, seconds: 0.2 }), -8],
        [at + 0.08, glitter(5), -3],
      ]),
    ),
});

/** The keys of the piano on which she dances, from the left to the right. It is as long as a room, and deep. */
export const filmKeys = family(
  'answer',
  Object.fromEntries(
    ['D4', 'E4', 'G4', 'A4', ...LADDER.slice(0, 3)].map((name, key) => [
      `film_key${key}`,
      () => note('piano', name, 0.5),
    ]),
  ),
);
