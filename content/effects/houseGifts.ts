/** Lights of the houses' gifts. */
import { tones } from '../kit/theme/color';
import { burst, type Effects, GLITTER, onScreen, stream, TWINKLE } from './kit';

const { pink } = tones;

export default {
  /** Around the thing that comes out of a gift box. */
  eff_ui_baoxiang_glow: onScreen(
    burst('stars', { count: [10, 14], size: [18, 34], life: [0.6, 1.1], speed: [160, 360], gravity: 200 }),
    stream('sparkle', {
      rate: 12,
      size: [18, 44],
      life: [0.7, 1.4],
      radius: 150,
      speed: [10, 40],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('hearts', {
      rate: 3,
      size: [14, 24],
      life: [1, 1.6],
      radius: 130,
      speed: [20, 50],
      grow: TWINKLE,
      colors: [pink.light, '#ffffff'],
    }),
  ),
} satisfies Effects;
