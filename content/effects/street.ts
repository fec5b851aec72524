/** The magic of the street at night: the doll's turn, and what flies from the wand to a butterfly. */
import { tones } from '../kit/theme/color';
import { burst, type Effects, flash, inRoom, shine, stream, trail } from './kit';

const { pink, gold, lilac } = tones;

/** At this moment the doll becomes light, and the street is left to the butterflies. */
const VANISHES = 3.65;

export default {
  '110': inRoom(
    trail({ width: 9, seconds: 0.3, colors: [pink.main, lilac.main, lilac.deep], glows: true }),
    trail({ width: 3.5, seconds: 0.24, colors: ['#ffffff', gold.light, pink.light] }),
    stream('sparkle', {
      rate: 60,
      size: [3, 7],
      life: [0.3, 0.6],
      speed: [5, 25],
      radius: 2,
      left: true,
      colors: ['#ffffff', gold.main],
    }),
    shine('glow', { size: 18, life: 0.4, colors: gold.main, glows: true }),
    shine('sparkle', { size: 13, life: 0.4 }),
  ),
  '111': inRoom(
    flash('glow', { size: 42, life: 0.35, colors: pink.main, glows: true }),
    flash('ring', { size: 26, colors: gold.light }),
    burst('stars', { count: [6, 9], size: [3, 7], life: [0.4, 0.7], speed: [30, 90], drag: 2 }),
  ),
  '112': inRoom(
    // Light gathers around her feet and rises.
    stream('sparkle', {
      rate: 26,
      seconds: 3.6,
      size: [4, 11],
      life: [1, 1.6],
      area: [110, 10, 110],
      speed: [70, 140],
      colors: ['#ffffff', pink.light],
    }),
    stream('stars', {
      rate: 12,
      seconds: 3.6,
      size: [4, 9],
      life: [1, 1.6],
      area: [130, 10, 130],
      speed: [50, 110],
      spin: [-120, 120],
    }),
    flash('glow', { size: 300, life: 0.9, delay: VANISHES, at: [0, 95, 45], colors: [gold.light, pink.light] }),
    burst('stars', {
      count: [34, 40],
      size: [5, 12],
      life: [0.9, 1.6],
      speed: [60, 260],
      drag: 1.6,
      at: [0, 85, 55],
      delay: VANISHES + 0.25,
    }),
    burst('sparkle', {
      count: [26, 30],
      size: [5, 14],
      life: [0.9, 1.7],
      speed: [40, 220],
      drag: 1.5,
      at: [0, 85, 55],
      delay: VANISHES + 0.25,
    }),
  ),
} satisfies Effects;
