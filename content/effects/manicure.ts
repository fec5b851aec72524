/** The nail shop: something new on a nail, a finished hand, and the buttons that lead to it. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, shine, stream, TWINKLE } from './kit';

const { pink, lilac, rose } = tones;

export default {
  /** Around a button. */
  '193': onScreen(
    stream('sparkle', {
      rate: 9,
      size: [14, 30],
      life: [0.7, 1.2],
      area: [190, 60, 0],
      speed: [8, 26],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  /** All nails are done: petals and stars over the whole screen. */
  '194': onScreen(
    burst('stars', {
      count: [26, 32],
      size: [26, 54],
      speed: [260, 620],
      gravity: 260,
      drag: 0.5,
      life: [1.6, 2.6],
      turn: ALL_ROUND,
      spin: [-120, 120],
    }),
    stream('petals', {
      rate: 16,
      size: [22, 42],
      life: [3, 4.2],
      area: [560, 20, 0],
      at: [0, 480],
      speed: [-240, -150],
      turn: ALL_ROUND,
      spin: [-90, 90],
    }),
    stream('sparkle', {
      rate: 14,
      size: [18, 44],
      life: [0.7, 1.3],
      area: [460, 560, 0],
      grow: TWINKLE,
      colors: ['#ffffff', pink.light],
    }),
  ),
  /** A customer is happy with her nails: a shower of petals, hearts and stars behind the words. */
  '214': onScreen(
    burst('hearts', {
      count: [10, 14],
      size: [22, 42],
      speed: [200, 520],
      gravity: 240,
      drag: 0.6,
      life: [1.4, 2.2],
      turn: ALL_ROUND,
      colors: [pink.light, '#ffffff'],
    }),
    stream('petals', {
      rate: 7,
      size: [18, 34],
      life: [3, 4.2],
      area: [560, 20, 0],
      at: [0, 480],
      speed: [-230, -150],
      turn: ALL_ROUND,
      spin: [-90, 90],
    }),
  ),
  /** Another customer steps to the counter. */
  '215': onScreen(
    flash('ring', { size: 420, life: 0.5, colors: [pink.light, '#ffffff'] }),
    burst('stars', {
      count: [12, 16],
      size: [18, 36],
      radius: 90,
      speed: [160, 380],
      gravity: 160,
      drag: 0.5,
      life: [0.7, 1.2],
      turn: ALL_ROUND,
      spin: [-120, 120],
    }),
    burst('sparkle', {
      count: [12, 16],
      size: [18, 42],
      radius: 200,
      life: [0.5, 1.1],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  /** Something has found its place on the hand. */
  '196': onScreen(
    flash('ring', { size: 84, life: 0.45, colors: [pink.light, '#ffffff'] }),
    shine('glow', { size: 90, life: 0.5, colors: ['#ffffff', pink.light] }),
    burst('stars', {
      count: [5, 7],
      size: [13, 24],
      speed: [90, 210],
      gravity: 120,
      turn: ALL_ROUND,
    }),
    burst('sparkle', {
      count: [5, 6],
      size: [14, 30],
      radius: 34,
      life: [0.4, 0.9],
      grow: TWINKLE,
      colors: ['#ffffff', rose.light],
    }),
    burst('hearts', {
      count: [1, 2],
      size: [14, 20],
      speed: [50, 110],
      life: [0.7, 1],
      colors: [lilac.light, '#ffffff'],
    }),
  ),
} satisfies Effects;
