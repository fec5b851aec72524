import { family, note, run, stroke, together, togetherIn } from './sketch';

/** The sounds of the life story. */
export const lives = {
  ...family('touch', {
    /** The girl is happy about what she has caught. */
    glad: () => run('piano', 'G5 A5 D6', 0.09, 0.4),
    /** The choice bursts into stars. */
    stars: () => together([0, run('celesta', 'D6 G6 A6 D7', 0.05)], [0.1, stroke('triangle'), -14]),
  }),
  ...family('event', {
    /** The card is open. */
    card: () =>
      togetherIn(
        'hall',
        [0, run('harp', 'D4 G4 A4 D5 E5 G5 A5 D6 G6', 0.07, 0.7)],
        [0.66, note('piano', 'G4', 1, 0.7), -4],
        [0.66, note('piano', 'D5', 1, 0.7), -4],
        [0.66, run('celesta', 'G5 D6 G6', 0.09, 0.8), -3],
        [0.7, stroke('triangle'), -10],
      ),
  }),
};
