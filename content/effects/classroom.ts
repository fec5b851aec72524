/** The lessons of the fairy school. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, onScreen, stream, TWINKLE } from './kit';

const { pink, sky } = tones;
/** Notes are of all colours. */
const TUNES = [pink.main, sky.main] as const;

export default {
  /** Stars around a recommended course. */
  '121_ui_loop_star_01': onScreen(
    stream('stars', {
      rate: 3,
      size: [30, 54],
      life: [1, 1.6],
      radius: 150,
      speed: [6, 24],
      turn: ALL_ROUND,
      spin: [-60, 60],
      grow: TWINKLE,
    }),
    stream('sparkle', {
      rate: 5,
      size: [20, 50],
      life: [0.6, 1.1],
      radius: 170,
      speed: [4, 16],
      grow: TWINKLE,
    }),
  ),

  /** Happiness around a satisfied classmate. */
  '295': onScreen(
    stream('hearts', { rate: 3, size: [24, 44], life: [1, 1.5], radius: 70, speed: [40, 90], turn: [-25, 25] }),
    stream('sparkle', { rate: 10, size: [16, 40], life: [0.5, 1], radius: 90, speed: [10, 50] }),
  ),
  /** Something has landed in its place. */
  '296': onScreen(
    flash('glow', { size: 130, life: 0.35 }),
    burst('stars', { count: [6, 8], size: [18, 32], speed: [120, 240], drag: 3, life: [0.4, 0.7], turn: ALL_ROUND }),
  ),

  /** Notes run along the line on the info board. */
  '300': onScreen(
    stream('note', {
      rate: 4,
      size: [26, 44],
      life: [1.2, 1.6],
      radius: 110,
      speed: [20, 50],
      turn: [-20, 20],
      colors: TUNES,
    }),
    stream('sparkle', { rate: 8, size: [14, 34], life: [0.4, 0.9], radius: 130, speed: [4, 20] }),
  ),
  /** A classmate disagrees. */
  '301': onScreen(stream('bolt', { rate: 1.5, size: [36, 50], life: [0.7, 0.9], radius: 10, turn: [-15, 15] })),
  /** Sparkles in the light on the singer. */
  '302': onScreen(stream('sparkle', { rate: 7, size: [16, 40], life: [0.8, 1.4], radius: 170, speed: [4, 24] })),
  /** Applause. */
  '303': onScreen(
    flash('glow', { size: 700, life: 0.6 }),
    burst('confetti', {
      count: [50, 60],
      size: [18, 32],
      speed: [260, 720],
      drag: 2.4,
      life: [1, 1.8],
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
    burst('hearts', { count: [10, 12], size: [28, 52], speed: [160, 420], drag: 2, life: [0.9, 1.4] }),
  ),
  /** The song rises above the singer. */
  '304': onScreen(
    stream('note', {
      rate: 3,
      size: [28, 50],
      life: [1, 1.5],
      radius: 46,
      speed: [50, 110],
      turn: [-25, 25],
      colors: TUNES,
    }),
  ),
} satisfies Effects;
