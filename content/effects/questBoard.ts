/** The complete picture of a character shines. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, type Effects, GLITTER, onScreen, stream, TWINKLE } from './kit';

const { gold, pink } = tones;
/**
 * Both streams share this area, so glitter and stars cover the same picture; the zero keeps it
 * flat.
 */
const BOARD = [340, 400, 0] as const;

/**
 * Rate times mean life gives the crowd: about 14 × 1 = 14 sparkles and 5 × 1.4 = 7 stars at once.
 */
export default {
  '197': onScreen(
    stream('sparkle', {
      rate: 14,
      size: [18, 46],
      life: [0.7, 1.3],
      area: BOARD,
      speed: [6, 20],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('star', {
      rate: 5,
      size: [10, 20],
      life: [1, 1.8],
      area: BOARD,
      speed: [10, 30],
      grow: TWINKLE,
      turn: ALL_ROUND,
      colors: [gold.main, pink.light],
    }),
  ),
} satisfies Effects;
