/** The effects of the card book, where cards get their guardians. */
import { tones } from '../kit/theme/color';
import { burst, type Effects, flash, GLITTER, onScreen } from './kit';

const { lilac, pink } = tones;

export default {
  /** The guardian's mark has landed on the card. */
  '117_ui_once_hit_01': onScreen(
    flash('ring', { size: 110, life: 0.45, colors: GLITTER }),
    burst('hearts', { count: [7, 9], size: [14, 26], life: [0.6, 1.1], speed: [70, 190], drag: 1.5 }),
    burst('sparkle', {
      count: [10, 12],
      size: [12, 26],
      life: [0.5, 1],
      speed: [90, 220],
      drag: 1.5,
      colors: ['#ffffff', pink.light],
    }),
  ),
  /** A stronger card shines. */
  '83_ui_once_cardflash_01': onScreen(
    flash('glow', { size: 620, life: 0.7, colors: ['#ffffff', lilac.light] }),
    burst('stars', { count: [16, 20], size: [18, 36], life: [0.8, 1.4], speed: [160, 420], drag: 1.6 }),
    burst('sparkle', {
      count: [18, 22],
      size: [14, 34],
      life: [0.7, 1.4],
      speed: [60, 360],
      drag: 1.2,
      colors: GLITTER,
    }),
  ),
} satisfies Effects;
