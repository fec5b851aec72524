/** The seven dolls of the first contract, on their wheel. */
import { type Tone, tones } from '../../kit/theme/color';

/** The dolls in clockwise order, starting at the top. */
export const WHEEL_ORDER = [1, 0, 2, 3, 4, 5, 6];
export const DOLL_TONES: Readonly<Record<number, Tone>> = {
  0: tones.rose,
  1: tones.gold,
  2: tones.lilac,
  3: tones.mint,
  4: tones.pink,
  5: tones.sky,
  6: tones.peach,
};
