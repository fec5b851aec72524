/** The like contest: the light of its mirror and of its stage. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, STEADY, stream } from './kit';

const { lilac, pink, sky } = tones;

export default {
  /** A vote goes into the mirror. */
  '130': onScreen(
    flash('glow', { size: 620, life: 0.6, colors: pink.light }),
    flash('ring', { size: 560, life: 0.7 }),
    burst('hearts', { count: [16, 18], size: [30, 62], speed: [260, 620], drag: 2, life: [0.9, 1.5], turn: [-30, 30] }),
    burst('sparkle', { count: [14, 18], size: [22, 54], speed: [200, 700], drag: 2.2, life: [0.6, 1.3] }),
  ),

  /** One doll is replaced by the next: magic flies from the middle outwards while she dissolves. */
  '113': onScreen(
    stream('sparkle', {
      rate: 70,
      seconds: 1.6,
      size: [20, 56],
      radius: 70,
      speed: [220, 520],
      colors: ['#ffffff', lilac.light],
    }),
    stream('stars', {
      rate: 22,
      seconds: 1.5,
      size: [20, 42],
      life: [0.6, 1],
      radius: 60,
      speed: [200, 460],
      turn: ALL_ROUND,
      spin: [-220, 220],
    }),
    stream('ring', {
      rate: 2.5,
      seconds: 1.4,
      size: 760,
      life: 0.9,
      grow: [0, 0.05, 1, 1],
      fade: [0, 0.8, 0.6, 0.5, 1, 0],
      colors: [pink.light, sky.light],
    }),
  ),

  /** Confetti falls on the player who shows herself on the stage. */
  '126': inRoom(
    stream('confetti', {
      rate: 46,
      size: [2.6, 5],
      life: [2.2, 3.2],
      area: [170, 10, 60],
      at: [0, 210, -20],
      speed: [-62, -40],
      grow: STEADY,
      fade: [0, 1, 0.85, 1, 1, 0],
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
  ),
  /** Lights twinkle around her. */
  '127': inRoom(
    stream('sparkle', {
      rate: 18,
      size: [3, 9],
      life: [0.6, 1.2],
      area: [150, 130, 30],
      at: [0, 135, -30],
      colors: GLITTER,
    }),
    stream('hearts', {
      rate: 6,
      size: [4, 8],
      life: [1.4, 2],
      area: [140, 10, 20],
      at: [0, 85, -20],
      speed: [24, 46],
      turn: [-25, 25],
    }),
  ),
} satisfies Effects;
