/** The shop and the blind boxes: clapped hands, the magic circle, and the box that bursts open. */
import { tones } from '../kit/theme/color';
import { OPENING } from '../rooms/props/presents';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, shine, stream } from './kit';

const { pink, gold, lilac } = tones;
const tumbling = { turn: ALL_ROUND, spin: [-260, 260] } as const;

const BEFORE_BOX = [0, 6, 26] as const;
const bursting = {
  ...tumbling,
  delay: OPENING.burst,
  at: BEFORE_BOX,
  drag: 2.2,
  gravity: 60,
  life: [0.9, 1.5],
} as const;

export default {
  /** Two hands meet. */
  '107': onScreen(
    flash('glow', { size: 300, life: 0.35, colors: gold.light }),
    flash('ring', { size: 260 }),
    flash('ring', { size: 360, life: 0.5, delay: 0.06, colors: pink.main }),
    burst('stars', { ...tumbling, count: [8, 10], size: [26, 44], speed: [300, 520], drag: 3 }),
    burst('hearts', { count: [5, 6], size: [24, 38], speed: [240, 460], drag: 3, turn: [-30, 30] }),
    burst('sparkle', { count: [8, 9], size: [18, 44], speed: [160, 500], drag: 3, life: [0.4, 0.8] }),
  ),

  /** A line has reached a star of the magic circle. */
  '132': onScreen(
    flash('glow', { size: 170, colors: gold.light }),
    flash('ring', { size: 150, life: 0.45 }),
    burst('sparkle', { count: [9, 11], size: [16, 38], speed: [90, 300], drag: 3, life: [0.5, 1] }),
    burst('stars', { ...tumbling, count: [4, 5], size: [16, 26], speed: [140, 260], drag: 3 }),
  ),

  /** The light in which a blind box floats. */
  '133': inRoom(
    shine('glow', { size: 62, life: 1.6, colors: lilac.light, at: [0, 14, -20] }),
    stream('ring', {
      rate: 0.9,
      size: 46,
      life: 1.4,
      grow: [0, 0.3, 1, 1.1],
      fade: [0, 0.8, 0.5, 0.6, 1, 0],
      colors: [pink.light, gold.light],
      at: [0, 14, -18],
    }),
    stream('sparkle', {
      rate: 16,
      size: [2, 5],
      life: [0.8, 1.5],
      area: [40, 3, 8],
      speed: [10, 26],
      colors: GLITTER,
    }),
    stream('stars', { ...tumbling, rate: 4, size: [2, 3.5], life: [1, 1.6], area: [44, 3, 8], speed: [12, 24] }),
  ),

  /** Light gathers around the box, bursts out with its lid, and rains down. All of it is in front of the box. */
  '134': inRoom(
    stream('sparkle', {
      rate: 46,
      seconds: OPENING.burst - 0.3,
      size: [3, 6],
      life: [0.3, 0.45],
      speed: [-60, -40],
      radius: 24,
      edge: true,
      at: BEFORE_BOX,
      colors: ['#ffffff', gold.main],
    }),
    flash('glow', { size: 170, life: 0.9, delay: OPENING.burst, at: BEFORE_BOX, colors: GLITTER }),
    flash('ring', { size: 120, life: 0.6, delay: OPENING.burst, at: BEFORE_BOX, colors: GLITTER }),
    burst('stars', { ...bursting, count: [18, 20], size: [5, 10], speed: [60, 150] }),
    burst('hearts', { ...bursting, count: [9, 11], size: [5, 8], speed: [50, 120], turn: [-30, 30], spin: [-40, 40] }),
    burst('confetti', { ...bursting, count: [28, 32], size: [3, 6], speed: [70, 170] }),
    stream('sparkle', {
      delay: OPENING.burst,
      rate: 50,
      seconds: 0.8,
      size: [3, 8],
      area: [60, 50, 4],
      speed: [-30, -10],
      at: BEFORE_BOX,
      colors: GLITTER,
    }),
  ),

  /** A sign that something here can be tapped. The rings are dark enough for a bright picture. */
  '149': onScreen(
    shine('ring', { size: 118, life: 0.9, colors: gold.main }),
    stream('ring', {
      rate: 1.2,
      size: 150,
      life: 0.9,
      grow: [0, 0.3, 1, 1],
      fade: [0, 1, 0.6, 1, 1, 0],
      colors: pink.main,
    }),
    stream('stars', { ...tumbling, rate: 5, size: [20, 34], life: [0.6, 1], radius: 50, speed: [5, 25] }),
  ),
} satisfies Effects;
