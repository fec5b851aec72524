/** The titles that the doll wears over her head: a scroll in the title's colour between two emblems, 240 x 64. */
import { type ToneName, tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { shaded, softShadow } from '../motifs';
import type { Picture } from '../picture';
import { box, down, onBothSides, path } from '../svg';
import { type Drawing, stuck } from './sticker';

const SIZE = { width: 240, height: 64 };

/** The text has at most five characters. */
export function titleBanner(file: string, words: string, toneName: ToneName, emblem: Drawing): Picture {
  const tone = tones[toneName];
  const size = words.length > 4 ? 25 : 30;
  const tail = path('M198,22 h38 l-12,15 l12,15 h-38Z', { fill: down(tone.deep, tone.line) });
  return {
    path: file,
    ...SIZE,
    draw: () =>
      box(34, 16, 172, 42, 20, softShadow(0.35, 4)) +
      onBothSides(tail, SIZE.width) +
      box(32, 9, 176, 44, 20, { fill: '#fff' }) +
      box(35, 12, 170, 38, 18, { fill: shaded(tone) }) +
      box(48, 16, 144, 9, 4, { fill: '#fff', opacity: 0.4 }) +
      letters(words, 122, 31 + size * 0.36, size, tone) +
      stuck(emblem, 30, 32, 46, -8) +
      stuck(emblem, 211, 32, 34, 10),
  };
}
