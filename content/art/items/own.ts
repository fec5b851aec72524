import { type ToneName, tones } from '../../kit/theme/color';
import { animals } from './animals';
import { drawn } from './drawn';
import { neighbours } from './neighbours';
import type { Drawing } from './sticker';

const drawings = { ...drawn, ...animals, ...neighbours };

/** One of our own drawings in its two tones. */
export const own =
  (name: keyof typeof drawings, main: ToneName = 'pink', accent: ToneName = 'lilac'): Drawing =>
  () =>
    drawings[name](tones[main], tones[accent]);
