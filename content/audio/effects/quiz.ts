import { family, note, run, slide, stroke, together } from './sketch';

/** Answers in the picture quiz. The wrong one is a friendly "uh-oh". */
export const quiz = family('touch', {
  right: () => together([0, run('celesta', 'E5 A5 E6', 0.08)], [0.16, stroke('triangle'), -12]),
  wrong: () =>
    together(
      [0, note('marimba', 'E4', 0.14, 0.6), -2],
      [0.16, note('marimba', 'D4', 0.2, 0.6), -3],
      [0.16, slide({ from: 240, to: 170, seconds: 0.2 }), -10],
    ),
});
