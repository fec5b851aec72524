/** The show of the star signs: the gift box appears, opens, and the lucky dress flies to the dancer. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, stream } from './kit';

const { pink, lilac, sky } = tones;

export default {
  /** The box comes in a burst of light. */
  '83_e_once_flash_01': inRoom(
    flash('glow', { size: 110, life: 0.6, colors: GLITTER }),
    flash('rays', { size: 120, life: 0.7, colors: GLITTER }),
    flash('ring', { size: 95, life: 0.6, colors: ['#ffffff', pink.light] }),
    burst('stars', { count: [14, 18], size: [5, 11], life: [0.6, 1.1], speed: [60, 150], drag: 1.5, turn: ALL_ROUND }),
    burst('sparkle', { count: [14, 18], size: [5, 14], life: [0.5, 1], speed: [40, 170], drag: 1.5 }),
  ),
  /** Star dust gathers where the box is about to appear. */
  '83_e_once_glow_01': inRoom(
    stream('sparkle', {
      rate: 34,
      seconds: 1.4,
      size: [5, 12],
      life: [0.5, 0.8],
      radius: 46,
      edge: true,
      speed: [-90, -60],
      colors: GLITTER,
    }),
    stream('glow', {
      rate: 5,
      seconds: 1.5,
      size: [30, 50],
      life: [0.5, 0.7],
      colors: [pink.light, lilac.light],
      fade: [0, 0, 0.5, 0.5, 1, 0],
    }),
  ),
  /** The box opens, and the dress rises out of it. */
  '83_ui_once_openbox_01': onScreen(
    flash('glow', { size: 420, life: 0.8, colors: GLITTER }),
    flash('rays', { size: 460, life: 1.1, colors: GLITTER, grow: [0, 0.3, 0.4, 1, 1, 1.1] }),
    burst('confetti', {
      count: [22, 28],
      size: [14, 24],
      life: [1, 1.6],
      speed: [180, 420],
      drag: 1.2,
      gravity: 320,
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
    burst('stars', {
      count: [10, 14],
      size: [20, 36],
      life: [0.8, 1.3],
      speed: [120, 330],
      drag: 1.4,
      turn: ALL_ROUND,
    }),
  ),
  /** The dancer wears it. */
  '83_ui_once_flash_02': onScreen(
    flash('glow', { size: 900, life: 0.8, colors: ['#ffffff', pink.light], fade: [0, 1, 0.3, 1, 1, 0] }),
    flash('ring', { size: 620, life: 0.8, colors: GLITTER }),
    burst('stars', {
      count: [18, 24],
      size: [20, 42],
      life: [0.8, 1.5],
      speed: [160, 520],
      drag: 1.3,
      turn: ALL_ROUND,
    }),
    burst('sparkle', {
      count: [20, 26],
      size: [18, 50],
      life: [0.6, 1.3],
      speed: [80, 480],
      drag: 1.3,
      colors: ['#ffffff', sky.light],
    }),
  ),
} satisfies Effects;
