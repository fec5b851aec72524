import { air, family, inRoom, note, often, oneOf, run, slide, stroke, together } from './sketch';

const bubble = (size: number) => slide({ from: 420 / size, to: 1150 / size, seconds: 0.05 * size, attack: 0.003 });
const stroking = (from: number, to: number, seconds: number) =>
  air({ from, to, seconds, attack: seconds * 0.4, width: 0.8 });
const SPARKS = ['D6', 'A6', 'G6', 'E6', 'A6', 'D6', 'A6'];

/** The sounds of brushes, water, pots and combs. */
export const makeup = family('handling', {
  lather: () =>
    together(
      [0, stroking(900, 1500, 0.24), -5],
      [0.02, often(4, 0.05, () => bubble(oneOf([0.7, 0.9, 1.1])), 0.03), -4],
    ),
  peel: () =>
    together(
      [0, air({ from: 700, to: 2400, seconds: 0.55, attack: 0.3, fadeFrom: 0.85, width: 0.8 })],
      [0.52, bubble(1.2), -2],
      [0.58, run('celesta', 'A5 D6', 0.07), -8],
    ),
  clean: () =>
    inRoom(
      often(7, 0.055, (i) => note('celesta', SPARKS[i]!, 0.2, 0.6 - 0.05 * i)),
      'hall',
    ),
  brush: () => together([0, stroking(1800, 2800, 0.18)], [0.2, stroking(2700, 1700, 0.2), -2]),
  powder: () =>
    often(3, 0.13, (i) =>
      together([0, slide({ from: 170, to: 110, seconds: 0.07 }), -6], [0, stroking(1300 + 200 * i, 900, 0.12)]),
    ),
  water: () =>
    together(
      [0, air({ from: 1500, to: 1100, seconds: 1.1, attack: 0.25, width: 0.5, fadeFrom: 0.5 }), -6],
      [0.1, often(10, 0.08, () => bubble(oneOf([0.8, 1.2, 1.7])), 0.06), -8],
    ),
  spray: () => air({ from: 3200, to: 2300, seconds: 0.38, attack: 0.04, fadeFrom: 0.3, width: 0.7 }),
  comb: () => often(11, 0.026, (i) => slide({ from: 1100 + 45 * i, to: 900 + 45 * i, seconds: 0.022, attack: 0.003 })),
  scissors: () =>
    often(2, 0.13, () =>
      together([0, air({ from: 2500, to: 3600, seconds: 0.06, attack: 0.03 })], [0.05, stroke('snap', 0.5), -4]),
    ),
});
