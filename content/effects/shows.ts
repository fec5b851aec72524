/** The fashion shows. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, onScreen } from './kit';

/**
 * Puts together a short effect for the interface: one flashing ring in gold and pink, with stars
 * and smaller sparkles bursting out of it.
 */
export default {
  /** A judge holds up a mark. */
  fx_dafen: onScreen(
    flash('ring', { size: 190, colors: [tones.gold.main, tones.pink.main] }),
    burst('stars', { count: [9, 12], size: [20, 38], speed: [120, 260], drag: 0.8, turn: ALL_ROUND, life: [0.6, 1] }),
    burst('sparkle', { count: [8, 12], size: [14, 30], speed: [60, 200] }),
  ),
} satisfies Effects;
