import { air, family, HIGH, inRoom, note, often, oneOf, run, slide, together, togetherIn } from './sketch';

/** The sounds of collecting, passing and hitting things on the tracks. They are frequent, so they are short. */
export const running = family('touch', {
  pickUp: () => together([0, note('celesta', 'A5', 0.12, 0.6)], [0.05, note('celesta', 'D6', 0.25, 0.7)]),
  coin: () => together([0, note('glockenspiel', 'D6', 0.1, 0.5)], [0.06, note('glockenspiel', 'A6', 0.25, 0.55)]),
  butterfly: () =>
    together(
      [0, often(4, 0.045, (i) => air({ from: 1500, to: 3200, seconds: 0.05, attack: 0.02 + i * 0.002 })), -8],
      [0.04, run('musicBox', 'G5 A5 E6', 0.06, 0.25)],
    ),
  stumble: () =>
    together(
      [0, note('marimba', 'G4', 0.12, 0.7)],
      [0.1, note('marimba', 'D4', 0.2, 0.6)],
      [0.02, slide({ from: 420, to: 210, seconds: 0.18, attack: 0.01 }), -12],
    ),
});

export const parkour = family('event', {
  gate: () =>
    togetherIn(
      'salon',
      [0, air({ from: 500, to: 3600, seconds: 0.3, attack: 0.12 }), -9],
      [0.1, run('celesta', 'D5 G5 A5 D6', 0.05, 0.4)],
    ),
  levelUp: () =>
    togetherIn(
      'hall',
      [0, run('celesta', 'D5 E5 G5 A5 D6', 0.07, 0.4)],
      [0.35, run('musicBox', 'G5 D6 A6', 0, 0.5), -4],
    ),
  /** The gauge of charm fills: rising notes. */
  gauge: () =>
    together(
      [0, run('marimba', 'D4 E4 G4 A4 D5 E5 G5 A5 D6 E6 G6 A6', 0.15, 0.16)],
      [0, run('celesta', 'D5 E5 G5 A5 D6 E6 G6 A6', 0.225, 0.2), -8],
    ),
  passed: () =>
    togetherIn(
      'hall',
      [0, run('clarinet', 'D5 D5 A5', 0.12, 0.12), -3],
      [0.38, run('clarinet', 'G4 D5 A5', 0, 0.7), -5],
      [0.38, run('strings', 'G4 A4 D5', 0, 0.8), -8],
      [0.4, often(10, 0.08, () => note('celesta', oneOf(HIGH), 0.2, 0.45)), -7],
    ),
  failed: () => inRoom(run('marimba', 'A4 G4 E4 D4', 0.16), 'salon'),
});
