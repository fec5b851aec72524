/** The makeup room: stars around what was put on, praise, and the tools of skincare. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, STEADY, stream, TWINKLE } from './kit';

const { pink, gold, lilac, sky, rose, mint } = tones;

/** A small wreath of light in the colour of the part. */
const wreath = (tone: Tone, width = 1) =>
  onScreen(
    flash('glow', { size: 130 * width, life: 0.7, colors: tone.light }),
    burst('sparkle', {
      count: 2,
      size: [54, 70],
      life: [0.6, 0.8],
      radius: 24 * width,
      grow: TWINKLE,
      spin: [-40, 40],
    }),
    burst('star', {
      count: [7, 8],
      size: [13, 24],
      speed: [60, 130],
      drag: 2,
      life: [0.7, 1.1],
      radius: 30 * width,
      colors: [tone.main, tone.light],
      turn: ALL_ROUND,
      spin: [-160, 160],
    }),
    stream('sparkle', {
      rate: 11,
      seconds: 0.9,
      size: [14, 32],
      life: [0.4, 0.8],
      radius: 58 * width,
      grow: TWINKLE,
      colors: ['#ffffff', tone.light],
    }),
  );

export default {
  '83_ui_once_star_01_meimao': wreath(gold),
  '83_ui_once_star_01_eye': wreath(sky),
  '83_ui_once_star_01_saihong': wreath(pink),
  '83_ui_once_star_01_zuichun': wreath(rose, 1.3),

  /** Water from the shower. */
  '101': onScreen(
    stream('drop', {
      rate: 60,
      size: [12, 22],
      life: [0.5, 0.7],
      area: [64, 6, 0],
      speed: [-420, -320],
      gravity: 500,
      grow: [0, 0.6, 0.3, 1, 1, 0.9],
      stretch: 0.012,
      fade: [0, 0.9, 0.8, 0.8, 1, 0],
    }),
    stream('bubble', {
      rate: 9,
      size: [14, 34],
      area: [110, 20, 0],
      at: [0, -170],
      speed: [20, 70],
      grow: [0, 0.3, 0.4, 1, 1, 1.1],
    }),
  ),

  /** Praise for a step that is done well. */
  '104': onScreen(
    flash('glow', { size: 420, life: 0.9, colors: pink.light }),
    flash('ring', { size: 420, life: 0.6 }),
    burst('hearts', {
      count: [9, 11],
      size: [26, 50],
      speed: [180, 420],
      drag: 2.2,
      life: [0.9, 1.4],
      turn: [-30, 30],
      spin: [-60, 60],
    }),
    burst('stars', {
      count: [8, 10],
      size: [20, 38],
      speed: [220, 480],
      drag: 2.2,
      life: [0.8, 1.3],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    stream('sparkle', {
      rate: 22,
      seconds: 0.8,
      size: [22, 58],
      radius: 190,
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  /** The finale, in which petals fall for six seconds. */
  '105': onScreen(
    burst('stars', {
      count: [14, 16],
      size: [24, 46],
      speed: [260, 620],
      drag: 2,
      life: [1, 1.5],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    stream('petals', {
      rate: 36,
      seconds: 1.8,
      size: [22, 42],
      life: [3.6, 4.2],
      area: [640, 60, 0],
      at: [0, 560],
      speed: [-310, -230],
      grow: STEADY,
      fade: [0, 1, 0.9, 1, 1, 0],
      turn: ALL_ROUND,
      spin: [-130, 130],
    }),
    stream('sparkle', {
      rate: 10,
      size: [20, 54],
      life: [0.8, 1.3],
      area: [540, 900, 0],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),

  /** A soap bubble bursts. */
  '108': onScreen(
    flash('bubble', { size: 110, life: 0.16, grow: [0, 0.8, 1, 1.15] }),
    burst('bubble', { count: [5, 6], size: [9, 20], speed: [70, 150], drag: 2, life: [0.4, 0.7] }),
    burst('drop', {
      count: [5, 6],
      size: [8, 14],
      speed: [120, 210],
      gravity: 500,
      life: [0.3, 0.5],
      radius: 24,
      edge: true,
    }),
    burst('sparkle', { count: [4, 5], size: [16, 32], speed: [30, 110], drag: 2, life: [0.4, 0.7] }),
  ),
  /** A butterfly is caught. The game shows this effect at half its size. */
  '109': inRoom(
    flash('glow', { size: 26, life: 0.5, colors: lilac.light }),
    burst('sparkle', {
      count: [9, 10],
      size: [3, 8],
      speed: [8, 30],
      drag: 1.6,
      life: [0.6, 1],
      colors: ['#ffffff', mint.light],
    }),
    burst('petals', {
      count: [5, 6],
      size: [3, 5],
      speed: [10, 24],
      drag: 1.4,
      gravity: 18,
      life: [0.8, 1.1],
      turn: ALL_ROUND,
      spin: [-160, 160],
    }),
  ),
} satisfies Effects;
