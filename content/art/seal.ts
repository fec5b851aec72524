import type { Tone } from '../kit/theme/color';
import { letters } from './letters';
import { heart, star4 } from './motifs';
import type { Picture } from './picture';
import { at, box, contour } from './svg';

/** A word that is stamped on a picture or a card. */
export const seal = (path: string, words: string, tone: Tone): Picture => ({
  path,
  width: 150,
  height: 96,
  draw: () =>
    at(
      75,
      48,
      1,
      -8,
      box(-66, -32, 132, 64, 22, { fill: '#fff', opacity: 0.94, stroke: tone.deep, 'stroke-width': 4 }),
      box(-59, -25, 118, 50, 16, contour(tone.main, 2, { 'stroke-dasharray': '6 5' })),
      letters(words, 0, 11, 30, tone),
      heart(-56, -30, 18, { fill: tone.main }),
      star4(58, 28, 20, tone.deep),
    ),
});
