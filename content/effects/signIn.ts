/** The garden of the sign-in. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, onScreen, stream } from './kit';

/**
 * Builds the two effects of the garden from bursts that share one way of flying. The single
 * blossom stays small and brief, while the full bloom adds sparkles for five seconds.
 */
const { gold, pink, mint } = tones;
/**
 * It is spread last into the bursts, so its drag, turn and spin win over the same keys written
 * earlier in a call.
 */
const flight = { drag: 2, turn: ALL_ROUND, spin: [-160, 160] } as const;

export default {
  /** A blossom opens. */
  '145': onScreen(
    flash('ring', { size: 170, colors: ['#ffffff', pink.light] }),
    burst('petals', { count: [8, 10], size: [16, 28], life: [0.6, 1.1], speed: [110, 240], gravity: 200, ...flight }),
    burst('sparkle', { count: [6, 8], size: [14, 32], life: [0.4, 0.8], speed: [60, 190], drag: 2 }),
  ),
  /** The whole garden is in bloom. */
  '118': onScreen(
    burst('petals', { count: [18, 22], size: [16, 32], life: [1.2, 2.2], speed: [160, 460], gravity: 160, ...flight }),
    burst('stars', { count: [10, 12], size: [18, 34], life: [0.8, 1.5], speed: [180, 420], gravity: 120, ...flight }),
    stream('sparkle', {
      rate: 12,
      seconds: 5,
      size: [16, 40],
      life: [0.6, 1.2],
      area: [520, 560, 0],
      speed: [4, 24],
      colors: [mint.light, gold.light],
    }),
  ),
} satisfies Effects;
