/** Greetings and marks of the friends' houses. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, onScreen, STEADY, shine, stream } from './kit';

const { gold, pink } = tones;

export default {
  /** The candy palace greets her with petals and stars, which rain for three seconds. */
  '249': onScreen(
    burst('stars', { count: [14, 18], size: [20, 40], speed: [160, 420], drag: 2, life: [0.8, 1.6], turn: ALL_ROUND }),
    stream('petals', {
      rate: 16,
      size: [22, 42],
      life: [1.6, 2],
      speed: [-330, -220],
      area: [640, 10, 0],
      at: [0, 520],
      turn: ALL_ROUND,
      spin: [-140, 140],
      grow: STEADY,
    }),
    stream('hearts', {
      rate: 6,
      size: [20, 34],
      life: [1.4, 1.9],
      speed: [-300, -200],
      area: [600, 10, 0],
      at: [0, 520],
      turn: [-30, 30],
      grow: STEADY,
    }),
  ),

  /** Glitter around the tag of a special thing. */
  '83_ui_loop_star_01': onScreen(
    shine('glow', { size: 92, life: 1.8, colors: gold.light, opacity: 0.5 }),
    stream('sparkle', { rate: 6, size: [16, 30], life: [0.6, 1], radius: 40, colors: ['#ffffff', pink.light] }),
    stream('stars', {
      rate: 3,
      size: [12, 20],
      life: [0.8, 1.2],
      radius: 34,
      edge: true,
      speed: [10, 30],
      turn: ALL_ROUND,
    }),
  ),
} satisfies Effects;
