/** What falls out of the lucky cat. */
import { ALL_ROUND, burst, type Effects, GLITTER, onScreen } from './kit';

export default {
  /** A handful of coins for each shake. They disappear within a second. */
  cat_coins: onScreen(
    burst('coins', {
      count: [5, 7],
      size: [44, 72],
      speed: [420, 760],
      radius: 60,
      gravity: 1500,
      life: [0.65, 0.95],
      grow: [0, 0.5, 0.15, 1, 0.8, 1, 1, 0.6],
      turn: ALL_ROUND,
      spin: [-300, 300],
    }),
    burst('sparkle', {
      count: [4, 5],
      size: [26, 60],
      speed: [200, 620],
      drag: 2,
      life: [0.35, 0.7],
      colors: GLITTER,
    }),
  ),
} satisfies Effects;
