/** The quiz of pictures. */
import { ALL_ROUND, type Effects, onScreen, stream } from './kit';

export default {
  /** Stars that rise around a title as long as it is visible. */
  '83_ui_loop_star_03': onScreen(
    stream('stars', {
      rate: 5,
      size: [22, 42],
      speed: [20, 60],
      radius: 150,
      turn: ALL_ROUND,
      spin: [-90, 90],
      life: [0.9, 1.5],
    }),
    stream('sparkle', { rate: 9, size: [14, 32], speed: [5, 30], radius: 170, life: [0.5, 1] }),
  ),
} satisfies Effects;
