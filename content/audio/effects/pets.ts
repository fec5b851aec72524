import { brief, caller, family, inRoom, note, often, together } from './sketch';

export const call = caller(0.06);
const bells = (...names: readonly string[]) =>
  inRoom(
    often(names.length, 0.09, (turn) => brief(note('celesta', names[turn]!, 0.25, 0.6), 0.2), 0.01),
    'hall',
    0.25,
  );

/** The calls of the pets. The bear hums, the fox yips, the bird sings and the butterfly rings. */
export const pets = family('event', {
  snore: () => call('snore', 1.25, [0.5, 150, 'm', 0.5], [0.3, 180, 'u', 0.6], [0.5, 140, 'm', 0.4]),
  hum: () => call('hum', 1.2, [0.12, 190, 'm', 0.7], [0.2, 240, 'o'], [0.24, 210, 'u', 0.6]),
  yawn: () => call('yawn', 1.2, [0.15, 200, 'm', 0.5], [0.4, 330, 'a'], [0.4, 200, 'o', 0.5]),
  laugh: () =>
    call(
      'laugh',
      1.1,
      [0.1, 260, 'o'],
      [0.07, 230, 'm', 0.3],
      [0.1, 300, 'o'],
      [0.07, 250, 'm', 0.3],
      [0.16, 320, 'o'],
    ),
  yip: () => call('yip', 0.72, [0.05, 560, 'm', 0.5], [0.08, 820, 'i'], [0.08, 640, 'a']),
  coo: () => call('coo', 0.74, [0.08, 520, 'm', 0.5], [0.18, 640, 'u'], [0.2, 760, 'i', 0.7]),
  tweet: () => call('tweet', 0.6, [0.05, 1100, 'u'], [0.06, 1500, 'i'], [0.05, 1250, 'u'], [0.08, 1700, 'i']),
  song: () =>
    together(
      [
        0,
        call(
          'song',
          0.6,
          [0.06, 1300, 'i'],
          [0.05, 1050, 'u'],
          [0.06, 1500, 'i'],
          [0.05, 1200, 'u'],
          [0.12, 1700, 'i'],
        ),
      ],
      [0.1, bells('A6', 'D6', 'E6'), -6],
    ),
  flutter: () => bells('D6', 'E6', 'A6', 'E6', 'A6'),
  thaw: () => bells('A5', 'D6', 'E6', 'A6', 'D6', 'A6'),
});
