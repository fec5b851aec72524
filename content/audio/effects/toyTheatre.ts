import { call } from './pets';
import { air, brief, family, inRoom, note, often, type Part, run, slide, stroke, together } from './sketch';

/** The robot speaks in beeps. */
const beeps = (...tones: readonly (readonly [from: number, to: number, seconds: number])[]) => {
  let at = 0;
  return together(
    ...tones.map(([from, to, seconds]): Part => {
      const start = at;
      at += seconds + 0.03;
      return [start, slide({ from, to, seconds, attack: 0.008, fadeFrom: 0.6 })];
    }),
  );
};
const swing = (from: number, to: number) => slide({ from, to, seconds: 0.21, attack: 0.03, fadeFrom: 0.8 });
const clap = () => air({ from: 1900, to: 1300, seconds: 0.07, attack: 0.003, width: 0.8 });

/** What the three toys of the theatre say, each in its own voice. */
export const toyVoices = family('event', {
  robotGlad: () => beeps([520, 700, 0.09], [700, 620, 0.07], [780, 1050, 0.14]),
  robotWonders: () => beeps([440, 430, 0.08], [430, 980, 0.26]),
  robotGiggles: () =>
    beeps([880, 990, 0.06], [780, 880, 0.06], [880, 990, 0.06], [990, 1180, 0.06], [1180, 1320, 0.12]),
  robotLoves: () =>
    together(
      [0, beeps([520, 780, 0.12], [780, 1040, 0.12], [1040, 880, 0.1], [880, 1170, 0.26])],
      [0.3, run('musicBox', 'D6 A6 D7', 0.09, 0.4), -7],
    ),
  kittenCheers: () =>
    call('kitten cheers', 0.74, [0.06, 560, 'm', 0.4], [0.1, 820, 'i'], [0.16, 980, 'a'], [0.1, 860, 'u', 0.6]),
  kittenGiggles: () =>
    call(
      'kitten giggles',
      0.7,
      [0.06, 760, 'i'],
      [0.05, 640, 'm', 0.2],
      [0.06, 840, 'i'],
      [0.05, 700, 'm', 0.2],
      [0.14, 900, 'i', 0.8],
    ),
  kittenBegs: () =>
    together(
      [0, call('kitten begs', 0.72, [0.08, 620, 'm', 0.5], [0.14, 900, 'i'], [0.12, 740, 'a', 0.8])],
      [0.05, often(6, 0.14, clap, 0.01), -7],
    ),
  pigWonders: () => call('pig wonders', 1.06, [0.06, 240, 'm', 0.5], [0.12, 330, 'u'], [0.3, 480, 'o']),
  pigLaughs: () =>
    together(
      [
        0,
        call(
          'pig laughs',
          1.1,
          [0.09, 330, 'o'],
          [0.05, 260, 'm', 0.3],
          [0.09, 360, 'o'],
          [0.05, 270, 'm', 0.3],
          [0.2, 390, 'o'],
        ),
      ],
      [0.1, run('glockenspiel', 'A6 D7 A6 E7', 0.07, 0.2), -9],
    ),
  pigMunches: () =>
    together(
      [
        0,
        often(
          4,
          0.15,
          (turn) => air({ from: 900 - 90 * turn, to: 420, seconds: 0.09, attack: 0.01, width: 1.3 }),
          0.01,
        ),
      ],
      [0.62, call('pig is full', 1.1, [0.08, 260, 'm', 0.6], [0.2, 340, 'a', 0.8], [0.1, 280, 'm', 0.4])],
    ),
});

/** What happens to them. */
export const toyMishaps = family('answer', {
  clicksOn: () =>
    together(
      [0, stroke('woodblock', 0.9)],
      [0.05, brief(note('marimba', 'D6', 0.1), 0.09)],
      [0.11, note('glockenspiel', 'A6', 0.35, 0.6), -4],
    ),
  tummyGrumbles: () =>
    together(
      [
        0,
        often(
          9,
          0.07,
          (turn) => slide({ from: 150 + (turn % 3) * 40, to: 95 + (turn % 2) * 30, seconds: 0.1, attack: 0.02 }),
          0.015,
        ),
      ],
      [0.5, slide({ from: 330, to: 170, seconds: 0.32, attack: 0.05 }), -5],
    ),
  gulps: () =>
    together(
      [
        0,
        often(
          4,
          0.15,
          (turn) => slide({ from: 240 + 24 * turn, to: 520 + 40 * turn, seconds: 0.08, attack: 0.01 }),
          0.01,
        ),
      ],
      [0.5, air({ from: 3800, to: 5200, seconds: 0.6, attack: 0.04, width: 1.4 }), -9],
      [0.72, slide({ from: 360, to: 760, seconds: 0.13, attack: 0.01 }), -2],
    ),
  turnsRound: () =>
    together(
      [0, often(4, 0.2, (turn) => (turn % 2 ? swing(820, 560) : swing(560, 820)))],
      [0.1, run('celesta', 'E6 D6 G6 E6 A6 G6', 0.11), -5],
    ),
  ticks: () => often(8, 0.25, (turn) => brief(note('marimba', turn % 2 ? 'D5' : 'A5', 0.08, 0.6), 0.07)),
  heals: () =>
    inRoom(
      together(
        [0, run('celesta', 'D5 G5 A5 D6 E6 G6 A6 D7', 0.07, 0.5)],
        [0.1, run('harp', 'D5 A5 D6', 0.14, 0.7), -4],
        [0.3, air({ from: 2400, to: 5200, seconds: 0.7, attack: 0.25 }), -15],
      ),
      'hall',
      0.35,
    ),
});
