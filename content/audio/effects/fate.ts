import { family, inRoom, note, run, together } from './sketch';

/** The fate test's ball rings at each drop: a tune that climbs, and ends in a chord. */
const TUNE = ['D5', 'E5', 'G5', 'A5', 'D6'] as const;
const ring = (name: string) =>
  inRoom(together([0, note('celesta', name, 0.5)], [0.02, note('bell', name, 0.6, 0.35), -8]), 'hall');

export const fateBall = family('answer', {
  fate_drop1: () => ring(TUNE[0]),
  fate_drop2: () => ring(TUNE[1]),
  fate_drop3: () => ring(TUNE[2]),
  fate_drop4: () => ring(TUNE[3]),
  fate_drop5: () => ring(TUNE[4]),
  fate_drop6: () =>
    inRoom(
      together([0, run('celesta', 'D5 G5 A5 D6 G6', 0.05, 0.7)], [0.25, run('bell', 'D5 A5 D6', 0, 0.9), -6]),
      'hall',
    ),
});
