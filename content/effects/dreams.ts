/** The light of the dream test. */
import { tones } from '../kit/theme/color';
import { burst, type Effects, flash, GLITTER, onScreen, stream, TWINKLE } from './kit';

/**
 * Just the light shade of each tone is used below.
 */
const { lilac, pink, sky } = tones;

/**
 * The loop entry consists of streams without `seconds`, the once entry of two flashes and a burst
 * whose longest life is 1.1. A rate of 7 with lives of 2.4 to 4 keeps about 17 to 28 sparkles in
 * the air together, but the large glows, at 2 with 3 to 5, come to 6 to 10.
 */
export default {
  /** Dust of stars that rises through the dream. */
  '83_ui_loop_bgpartcile_01': onScreen(
    stream('sparkle', {
      rate: 7,
      size: [12, 40],
      life: [2.4, 4],
      radius: 480,
      speed: [8, 30],
      gravity: -8,
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('glow', {
      rate: 2,
      size: [40, 90],
      life: [3, 5],
      radius: 440,
      speed: [6, 20],
      gravity: -6,
      fade: [0, 0, 0.5, 0.4, 1, 0],
      colors: [lilac.light, sky.light],
    }),
  ),
  /** A print gets its colours. */
  '83_ui_once_recflash_01': onScreen(
    flash('glow', { size: 300, life: 0.7, colors: ['#ffffff', pink.light], fade: [0, 1, 0.3, 1, 1, 0] }),
    flash('ring', { size: 230, life: 0.7, colors: GLITTER }),
    burst('stars', {
      count: [8, 12],
      size: [16, 30],
      life: [0.6, 1.1],
      speed: [90, 260],
      drag: 1.4,
      turn: [-180, 180],
    }),
  ),
} satisfies Effects;
