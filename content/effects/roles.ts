/** Light around the character who is chosen in a list. */
import { type Effects, onScreen, stream } from './kit';

export default {
  '141': onScreen(
    stream('sparkle', { rate: 7, size: [14, 34], life: [0.9, 1.7], area: [430, 620, 1], at: [0, 70], speed: [4, 20] }),
    stream('hearts', {
      rate: 1.6,
      size: [12, 22],
      life: [2.6, 3.8],
      area: [380, 60, 1],
      at: [0, -150],
      speed: [60, 120],
      turn: [-20, 20],
      fade: [0, 0, 0.2, 0.9, 0.7, 0.7, 1, 0],
    }),
  ),
} satisfies Effects;
