/** The seal of a card: the circle of light behind it, and how its chains break. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, STEADY, shine, stream } from './kit';

/**
 * Describes a sealed card in three stages: a lasting circle of light, a burst for a broken chain,
 * and a larger burst for the last one. The circle is made of `shine` and `stream` layers without
 * an end time. Both bursts use `flash` and `burst` alone, although their ids say loop.
 */
const { gold, lilac, pink } = tones;

/**
 * The seal's spin and life belong together: 12 degrees a second for 30 seconds is 360, one full
 * turn, so the next round starts at the angle where the last one ended. Another product would make
 * the picture jump. The stars start 260 below the middle and rise 60 × 1.4 = 84 to 130 × 2 = 260,
 * so they fade out by about the card's centre.
 */
export default {
  /** The circle turns behind the card as long as it is sealed. */
  '83_ui_loop_cgzfy_fz': onScreen(
    shine('glow', { size: 900, life: 3, colors: lilac.light, opacity: 0.7 }),
    shine('seal', { size: 720, life: 30, spin: 12, opacity: 0.85, grow: STEADY }),
    stream('sparkle', { rate: 14, size: [16, 44], life: [0.8, 1.4], radius: 330, colors: GLITTER }),
    stream('stars', {
      rate: 4,
      size: [18, 30],
      life: [1.4, 2],
      area: [520, 40, 0],
      speed: [60, 130],
      turn: ALL_ROUND,
      spin: [-90, 90],
      at: [0, -260],
    }),
  ),
  /** A chain breaks. */
  '83_ui_loop_cgzfy_ks01': onScreen(
    flash('glow', { size: 460, life: 0.5, colors: gold.light }),
    flash('ring', { size: 420, life: 0.6 }),
    burst('stars', {
      count: [16, 18],
      size: [24, 46],
      speed: [300, 640],
      drag: 2,
      gravity: 320,
      life: [0.8, 1.3],
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
    burst('sparkle', {
      count: [24, 28],
      size: [18, 50],
      speed: [160, 700],
      drag: 2.4,
      life: [0.6, 1.2],
      colors: GLITTER,
    }),
  ),
  /** The last chain breaks, and the card is free. */
  '83_ui_loop_cgzfy_ks02': onScreen(
    flash('glow', { size: 1100, life: 0.9, colors: ['#ffffff', pink.light], fade: [0, 0.4, 0.2, 1, 1, 0] }),
    flash('ring', { size: 760, life: 0.7, colors: pink.light }),
    flash('ring', { size: 980, life: 0.9, delay: 0.15 }),
    burst('hearts', {
      count: [16, 18],
      size: [30, 58],
      speed: [300, 820],
      drag: 2,
      gravity: 180,
      life: [1, 1.7],
      turn: [-30, 30],
    }),
    burst('petals', {
      count: [26, 28],
      size: [24, 44],
      speed: [240, 760],
      drag: 2,
      gravity: 220,
      life: [1.1, 1.8],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    burst('sparkle', {
      count: [40, 44],
      size: [20, 60],
      speed: [200, 900],
      drag: 2.2,
      life: [0.7, 1.5],
      colors: GLITTER,
    }),
  ),
} satisfies Effects;
