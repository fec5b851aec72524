import { air, family, often, slide, stroke, together } from './sketch';

/** Cloth, zips, paper, drawers and shoes. */
export const wardrobe = family('handling', {
  cloth: () =>
    together(
      [0, air({ from: 700, to: 1500, seconds: 0.22, attack: 0.09 })],
      [0.16, air({ from: 1300, to: 600, seconds: 0.24, attack: 0.07 }), -2],
    ),
  zip: () => often(26, 0.013, (i) => air({ from: 1400 + 70 * i, to: 1300 + 70 * i, seconds: 0.016, width: 2 })),
  page: () =>
    together(
      [0, air({ from: 1500, to: 3600, seconds: 0.16, attack: 0.09 })],
      [0.13, air({ from: 3000, to: 1200, seconds: 0.14, attack: 0.02 }), -3],
    ),
  drawer: () =>
    together(
      [0, air({ from: 350, to: 600, seconds: 0.3, attack: 0.1, width: 1.5 })],
      [0.28, slide({ from: 190, to: 110, seconds: 0.1 })],
    ),
  steps: () =>
    often(2, 0.19, (i) =>
      together([0, slide({ from: 230 - 20 * i, to: 130, seconds: 0.06 })], [0, stroke('woodblock', 0.4), -8]),
    ),
});
