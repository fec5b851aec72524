/** The slipper game: the light behind its eggs. */
import { tones } from '../kit/theme/color';
import { type Effects, onScreen, shine, stream } from './kit';

/**
 * Sets sparkles before a large glow that brightens from 0.6 to 0.85 and returns to 0.6, so that
 * its three seconds repeat without a jump.
 */
const { gold, sky } = tones;

export default {
  '201': onScreen(
    shine('glow', { size: 760, life: 3, colors: [gold.light, sky.light], fade: [0, 0.6, 0.5, 0.85, 1, 0.6] }),
    stream('sparkle', {
      rate: 12,
      size: [16, 40],
      life: [0.9, 1.6],
      area: [540, 500, 0],
      speed: [10, 40],
      grow: [0, 0, 0.4, 1, 1, 0],
      colors: ['#ffffff', gold.light],
    }),
  ),
} satisfies Effects;
