/** The cake game: bonuses of a partner, the bump at the edge of a cake, and the energy that flies to its bar. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, onScreen, shine, stream, trail } from './kit';

const { pink, gold, lilac, peach, sky } = tones;
const tumbling = { turn: ALL_ROUND, spin: [-240, 240] } as const;

export default {
  /** Both dancers have landed together. */
  '297': onScreen(
    flash('ring', { size: 240, colors: [pink.light, pink.main] }),
    burst('hearts', { count: [7, 9], size: [24, 44], speed: [140, 340], drag: 3, life: [0.6, 1], turn: [-30, 30] }),
    burst('sparkle', { count: [8, 10], size: [18, 40], speed: [120, 380], drag: 3, life: [0.4, 0.8] }),
  ),
  /** A cake pushes the dancer over: crumbs and stars. */
  '298': onScreen(
    flash('glow', { size: 220, life: 0.3, colors: [peach.light, peach.main] }),
    burst('stars', { ...tumbling, count: [8, 10], size: [24, 46], speed: [220, 420], gravity: 500, life: [0.7, 1.2] }),
    burst('bubble', {
      ...tumbling,
      count: [14, 18],
      size: [8, 18],
      speed: [120, 420],
      gravity: 900,
      life: [0.6, 1.1],
      colors: [peach.light, peach.deep],
    }),
  ),
  /** The cake had reached the middle before they landed. */
  '299': onScreen(
    shine('glow', { size: 320, life: 0.8, colors: [gold.light, gold.main], fade: [0, 0.5, 1, 0] }),
    stream('stars', {
      ...tumbling,
      rate: 22,
      seconds: 0.8,
      size: [22, 42],
      speed: [120, 300],
      drag: 2,
      life: [0.6, 1],
    }),
    burst('confetti', {
      ...tumbling,
      count: [14, 18],
      size: [14, 24],
      speed: [200, 460],
      gravity: 420,
      drag: 1.4,
      life: [0.9, 1.4],
    }),
  ),
  /** Joy over the winner's head. */
  '305': onScreen(
    stream('confetti', {
      ...tumbling,
      rate: 14,
      size: [14, 24],
      speed: [40, 130],
      gravity: 110,
      radius: 90,
      life: [1.2, 1.8],
    }),
    stream('stars', { ...tumbling, rate: 5, size: [20, 38], speed: [20, 70], radius: 110, life: [0.8, 1.3] }),
  ),
  /** Flying energy. */
  '314': onScreen(
    trail({ width: 30, seconds: 0.4, colors: ['#ffffff', lilac.light, lilac.main] }),
    shine('glow', { size: 70, life: 0.5, colors: [sky.light, lilac.main] }),
    stream('sparkle', { rate: 26, size: [12, 28], speed: [10, 50], radius: 12, left: true, life: [0.3, 0.6] }),
  ),
} satisfies Effects;
