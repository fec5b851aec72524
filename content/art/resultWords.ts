import { type Tone, tones } from '../kit/theme/color';
import { letters } from './letters';
import { star4 } from './motifs';
import type { Picture } from './picture';
import { each } from './svg';

/** A golden star with a white one in it. */
export const spark = (x: number, y: number, size: number) =>
  star4(x, y, size, tones.gold.main) + star4(x, y, size * 0.6);

const SPARKS: readonly [x: number, y: number, size: number][] = [
  [46, 44, 46],
  [396, 36, 40],
  [384, 134, 30],
  [66, 140, 30],
];

/** The large words at the end of a game, with up to four sparks around them. */
export const resultWords = (path: string, words: string, tone: Tone, sparks: number): Picture => ({
  path,
  width: 440,
  height: 170,
  draw: () => letters(words, 220, 112, 82, tone, -4) + each(SPARKS.slice(0, sparks), (place) => spark(...place)),
});
