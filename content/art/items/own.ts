import { type ToneName, tones } from '../../kit/theme/color';
import { animals } from './animals';
import { drawn } from './drawn';
import { livingThings } from './livingThings';
import { neighbours } from './neighbours';
import type { Drawing } from './sticker';
import { wildAnimals } from './wildAnimals';

const heads = { ...animals, ...neighbours, ...wildAnimals, ...livingThings };
export type HeadName = keyof typeof heads;

const drawings = { ...drawn, ...heads };

/** One of our own drawings in its two tones. */
export const own =
  (name: keyof typeof drawings, main: ToneName = 'pink', accent: ToneName = 'lilac'): Drawing =>
  () =>
    drawings[name](tones[main], tones[accent]);
