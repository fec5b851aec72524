/** The lights of the puzzle stages: a case begins, it is solved, and its reward glitters. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, stream, TWINKLE } from './kit';

const { pink, gold, lilac, mint } = tones;

export default {
  /** A plain stage is solved. Everything has disappeared after a second and a half. */
  '311': onScreen(
    flash('glow', { size: 620, life: 0.5 }),
    flash('ring', { size: 560, life: 0.7, colors: gold.light }),
    burst('stars', {
      count: [16, 18],
      size: [34, 64],
      speed: [520, 980],
      drag: 2.6,
      gravity: 260,
      life: [0.9, 1.4],
      turn: ALL_ROUND,
      spin: [-240, 240],
    }),
    burst('confetti', {
      count: [24, 26],
      size: [20, 36],
      speed: [480, 1100],
      drag: 2.4,
      gravity: 420,
      life: [0.9, 1.4],
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
    burst('sparkle', { count: [14, 16], size: [26, 60], speed: [260, 900], drag: 2.6, life: [0.6, 1.3] }),
  ),

  /** A case starts: rings run out from the middle, as if from a magnifying glass. */
  e_ui_begin: onScreen(
    flash('glow', { size: 700, life: 0.7, colors: lilac.light }),
    stream('ring', {
      rate: 4,
      seconds: 0.8,
      size: 620,
      life: 0.7,
      grow: [0, 0.1, 1, 1],
      fade: [0, 0, 0.2, 0.9, 1, 0],
      colors: ['#ffffff', lilac.light],
    }),
    burst('sparkle', {
      count: [18, 20],
      size: [24, 62],
      speed: [200, 820],
      drag: 2.4,
      life: [0.7, 1.3],
      colors: GLITTER,
    }),
  ),

  /** A case is solved. */
  e_ui_success: onScreen(
    flash('glow', { size: 760, life: 0.6, colors: ['#ffffff', pink.light] }),
    flash('ring', { size: 640, life: 0.7, colors: pink.light }),
    burst('hearts', {
      count: [12, 14],
      size: [34, 62],
      speed: [480, 900],
      drag: 2.6,
      gravity: 180,
      life: [0.9, 1.4],
      turn: [-30, 30],
    }),
    burst('stars', {
      count: [14, 16],
      size: [30, 58],
      speed: [520, 1000],
      drag: 2.6,
      gravity: 240,
      life: [0.9, 1.4],
      turn: ALL_ROUND,
      spin: [-240, 240],
    }),
    burst('sparkle', {
      count: [14, 16],
      size: [26, 60],
      speed: [260, 900],
      drag: 2.6,
      life: [0.6, 1.3],
      colors: ['#ffffff', mint.light],
    }),
  ),

  /** Glitters on a title over her head. */
  title_glitter: onScreen(
    stream('sparkle', {
      rate: 7,
      size: [16, 36],
      life: [0.7, 1.2],
      area: [220, 44, 0],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 1.6,
      size: [14, 22],
      life: [1, 1.5],
      area: [210, 20, 0],
      speed: [14, 36],
      grow: TWINKLE,
      turn: ALL_ROUND,
    }),
  ),

  /** The chip that three stages have won. */
  '310': onScreen(
    stream('sparkle', {
      rate: 9,
      size: [20, 48],
      life: [0.7, 1.2],
      radius: 125,
      edge: true,
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 3,
      size: [18, 30],
      life: [1, 1.6],
      radius: 110,
      edge: true,
      speed: [20, 60],
      grow: TWINKLE,
      turn: ALL_ROUND,
      spin: [-90, 90],
    }),
  ),
} satisfies Effects;
