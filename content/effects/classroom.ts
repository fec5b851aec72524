/** The lessons of the fairy school. */
import { burst, type Effects, flash, onScreen, stream } from './kit';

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

  /** Luck about a classmate who is content. */
  '295': onScreen(
    stream('hearts', { rate: 3, size: [24, 44], life: [1, 1.5], radius: 70, speed: [40, 90], turn: [-25, 25] }),
    stream('sparkle', { rate: 10, size: [16, 40], life: [0.5, 1], radius: 90, speed: [10, 50] }),
  ),
  /** Something has landed in its place. */
  '296': onScreen(
    flash('glow', { size: 130, life: 0.35 }),
    burst('stars', { count: [6, 8], size: [18, 32], speed: [120, 240], drag: 3, life: [0.4, 0.7], turn: [0, 360] }),
  ),
} satisfies Effects;
