/** The lessons of the fairy school. */
import { type Effects, onScreen, stream } from './kit';

export default {
  /** Stars about a course that is worth a try. */
  '121_ui_loop_star_01': onScreen(
    stream('stars', {
      rate: 3,
      size: [30, 54],
      life: [1, 1.6],
      radius: 150,
      speed: [6, 24],
      turn: [0, 360],
      spin: [-60, 60],
      grow: [0, 0, 0.3, 1, 1, 0],
    }),
    stream('sparkle', {
      rate: 5,
      size: [20, 50],
      life: [0.6, 1.1],
      radius: 170,
      speed: [4, 16],
      grow: [0, 0, 0.4, 1, 1, 0],
    }),
  ),
} satisfies Effects;
