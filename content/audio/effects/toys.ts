import { air, brief, caller, family, inRoom, note, often, run, slide, stroke, together } from './sketch';

const call = caller(0.05);
/** A spring or a rubber ball: the tone bends down and up again. */
const boing = (from: number, low: number, to: number) =>
  together([0, slide({ from, to: low, seconds: 0.07 })], [0.06, slide({ from: low, to, seconds: 0.2, attack: 0.01 })]);
const drop = (hertz: number) => slide({ from: hertz, to: hertz * 2.1, seconds: 0.07, attack: 0.006 });

/** The playthings' sounds when they are tapped. Each is short, so that a child can play a tune with them. */
export const toys = family('answer', {
  piano: () => run('piano', 'D5 G5 A5 D6', 0.11, 0.5),
  drum: () => together([0, stroke('drum', 0.9)], [0.16, stroke('drum', 0.6)], [0.28, stroke('drum', 0.95)]),
  xylophone: () => run('marimba', 'D5 E5 G5 A5 D6', 0.075),
  strings: () => run('harp', 'D5 A5 D6 G6', 0.07, 0.5),
  trumpet: () => run('clarinet', 'D5 D5 A5', 0.13, 0.2),
  bell: () =>
    inRoom(together([0, note('glockenspiel', 'A6', 0.4)], [0.12, note('glockenspiel', 'D6', 0.4, 0.5)]), 'hall', 0.2),
  musicBox: () => run('musicBox', 'A6 G6 D6 E6 A6 D6', 0.13, 0.4),
  cuckoo: () => together([0, note('ocarina', 'A5', 0.16)], [0.24, note('ocarina', 'E5', 0.26)]),
  train: () =>
    together(
      [0, run('ocarina', 'D6 A5', 0, 0.28)],
      [0.4, often(4, 0.11, (turn) => air({ from: 1500 - 140 * turn, to: 900, seconds: 0.08, attack: 0.01 }), 0.004)],
    ),
  spring: () => boing(420, 210, 520),
  squeak: () => call('squeak', 0.62, [0.05, 900, 'u', 0.6], [0.09, 1320, 'i'], [0.06, 1050, 'u', 0.5]),
  giggle: () =>
    call(
      'giggle',
      0.82,
      [0.07, 480, 'i'],
      [0.05, 420, 'm', 0.2],
      [0.07, 560, 'i'],
      [0.05, 460, 'm', 0.2],
      [0.13, 620, 'e', 0.8],
    ),
  ding: () => together([0, note('bell', 'A6', 0.5, 0.7)], [0, stroke('woodblock', 0.3), -8]),
  magic: () => inRoom(run('celesta', 'D6 G6 A6 D7', 0.06, 0.25), 'hall'),
});

/** The sounds of their materials: water, wood, cloth, leaves. */
export const stuff = family('handling', {
  splash: () =>
    together(
      [0, air({ from: 900, to: 3800, seconds: 0.3, attack: 0.02, width: 1.6 })],
      [0.12, often(5, 0.07, (turn) => drop([620, 880, 700, 1040, 780][turn]!), 0.02), -4],
    ),
  bubbles: () => often(7, 0.08, (turn) => drop([420, 560, 480, 700, 610, 860, 760][turn]!), 0.025),
  creak: () =>
    together(
      [
        0,
        often(
          9,
          0.03,
          (turn) => brief(slide({ from: 260 + turn * 16, to: 240 + turn * 16, seconds: 0.03 }), 0.02),
          0.004,
        ),
      ],
      [0.28, stroke('woodblock', 0.5)],
    ),
  clicks: () => together([0, stroke('woodblock', 0.5)], [0.09, brief(note('marimba', 'D6', 0.06, 0.5), 0.07), -3]),
  rustle: () => often(5, 0.07, (turn) => air({ from: 1800 + 300 * turn, to: 3000, seconds: 0.11, attack: 0.03 }), 0.02),
  sizzle: () =>
    together(
      [0, air({ from: 2700, to: 3300, seconds: 0.55, attack: 0.05, fadeFrom: 0.4 })],
      [0.05, often(8, 0.055, () => brief(stroke('woodblock', 0.16), 0.02), 0.03), -6],
    ),
  pillow: () => air({ from: 700, to: 300, seconds: 0.24, attack: 0.03, width: 1.4 }),
  wheel: () => often(8, 0.06, () => brief(stroke('woodblock', 0.34), 0.025)),
});
