import { family, note, run, togetherIn } from './sketch';

const ring = (name: string) =>
  togetherIn('hall', [0, note('celesta', name, 0.5)], [0.02, note('bell', name, 0.6, 0.35), -8]);

/** The fate test's ball rings at each drop: a tune that climbs, and ends in a chord. */
export const fateBall = family('answer', {
  fate_drop1: () => ring('D5'),
  fate_drop2: () => ring('E5'),
  fate_drop3: () => ring('G5'),
  fate_drop4: () => ring('A5'),
  fate_drop5: () => ring('D6'),
  fate_drop6: () =>
    togetherIn('hall', [0, run('celesta', 'D5 G5 A5 D6 G6', 0.05, 0.7)], [0.25, run('bell', 'D5 A5 D6', 0, 0.9), -6]),
});
