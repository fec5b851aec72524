import { brief, family, note, run, slide, together } from './sketch';

/** Buttons, and the phone that asks for attention. */
export const touch = family('touch', {
  tap: () =>
    together([0, brief(note('marimba', 'D6', 0.05, 0.6), 0.09)], [0, slide({ from: 420, to: 260, seconds: 0.04 }), -9]),
  message: () => run('kalimba', 'A5 D6', 0.09),
});
