import { air, family, note, run, slide, stroke, together } from './sketch';

/** Jumping on cakes, and being pushed over by one. */
export const cakes = family('touch', {
  hop: () =>
    together([0, slide({ from: 300, to: 760, seconds: 0.16 }), -5], [0.02, note('marimba', 'A5', 0.08, 0.6), -3]),
  bump: () =>
    together(
      [0, slide({ from: 260, to: 70, seconds: 0.24 })],
      [0, air({ from: 900, to: 200, seconds: 0.2, width: 0.8 }), -4],
      [0.14, run('marimba', 'A5 G5 E5 D5', 0.07), -5],
      [0.5, stroke('triangle'), -14],
    ),
});
