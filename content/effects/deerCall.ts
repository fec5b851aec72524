/** Magic around the deer: it is called with a wand, forms from light, and disappears in the same way. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, shine, stream } from './kit';

const { sky, lilac } = tones;
const ICE = ['#ffffff', sky.main] as const;

export default {
  /** At the tip of the wand. */
  '232': inRoom(
    shine('glow', { size: 26, life: 1, colors: sky.light }),
    stream('sparkle', { rate: 26, size: [2, 7], life: [0.5, 1], speed: [6, 26], radius: 3, left: true, colors: ICE }),
  ),
  /** Light rises around the doll. */
  '233': inRoom(
    stream('sparkle', {
      rate: 40,
      seconds: 5,
      size: [3, 9],
      life: [1, 1.8],
      area: [110, 10, 110],
      speed: [50, 120],
      colors: ICE,
    }),
  ),
  /** The deer has become light. */
  '236': inRoom(
    flash('glow', { size: 330, life: 0.8, at: [0, 90, 30], colors: sky.light }),
    burst('stars', {
      count: 40,
      size: [5, 11],
      life: [0.9, 1.7],
      speed: [90, 300],
      radius: 14,
      drag: 2,
      at: [0, 90, 20],
      turn: ALL_ROUND,
    }),
  ),
  /** The light becomes a deer. */
  '238': inRoom(
    flash('ring', { size: 280, life: 0.9, at: [0, 60, 20], colors: [lilac.light, sky.light] }),
    stream('sparkle', {
      rate: 50,
      seconds: 1.6,
      size: [3, 10],
      life: [0.6, 1.2],
      area: [90, 100, 60],
      at: [0, 50, 20],
      speed: [10, 40],
      colors: ICE,
    }),
    burst('petals', {
      count: 26,
      size: [5, 9],
      life: [1.6, 2.6],
      speed: [60, 200],
      radius: 20,
      drag: 1.6,
      gravity: 40,
      at: [0, 80, 20],
      turn: ALL_ROUND,
      spin: [-140, 140],
    }),
  ),
  /** It says goodbye. */
  '237': inRoom(
    burst('hearts', {
      count: 14,
      size: [6, 12],
      life: [1.4, 2.2],
      speed: [40, 130],
      radius: 20,
      drag: 1.4,
      gravity: -30,
      at: [0, 90, 20],
    }),
  ),
  /** What remains of it for a moment. */
  '239': inRoom(
    stream('sparkle', {
      rate: 60,
      size: [3, 10],
      life: [0.7, 1.3],
      area: [80, 90, 50],
      at: [0, 60, 20],
      speed: [40, 110],
      colors: GLITTER,
    }),
  ),
} satisfies Effects;
