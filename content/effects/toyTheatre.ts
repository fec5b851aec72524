/** The toy theatre: the kitten cures a friend. */
import { tones } from '../kit/theme/color';
import { burst, type Effects, inRoom, stream } from './kit';

const { gold, mint, pink } = tones;

export default {
  eff_role_mtr_cure: inRoom(
    burst('stars', {
      count: [14, 18],
      size: [7, 13],
      life: [0.7, 1.2],
      speed: [40, 110],
      drag: 1.4,
      spin: [-120, 120],
    }),
    stream('hearts', {
      rate: 7,
      size: [6, 11],
      life: [1, 1.5],
      area: [46, 30, 10],
      speed: [22, 48],
      turn: [-20, 20],
    }),
    stream('sparkle', {
      rate: 22,
      size: [5, 12],
      area: [56, 80, 10],
      speed: [10, 30],
      colors: [mint.light, gold.light],
    }),
    stream('glow', {
      rate: 5,
      size: [16, 26],
      life: [0.8, 1.2],
      area: [40, 60, 4],
      speed: [8, 20],
      colors: [pink.light, mint.light],
    }),
  ),
} satisfies Effects;
