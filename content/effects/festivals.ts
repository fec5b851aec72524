/** The festivals' presents: a rice dumpling goes into its box, and an envelope flies to a friend. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, stream, trail } from './kit';

const { lilac, mint, pink } = tones;
const tumbling = { turn: ALL_ROUND, spin: [-240, 240] } as const;

export default {
  /** Three things merge in a cloud of leaves and stars. It hides the moment when the gift box appears. */
  '116_ui_once_bao_10': onScreen(
    flash('glow', { size: 620, life: 0.7, colors: GLITTER }),
    flash('ring', { size: 420, life: 0.5 }),
    flash('ring', { size: 620, life: 0.7, delay: 0.1, colors: mint.main }),
    burst('petals', { ...tumbling, count: [12, 14], size: [30, 52], speed: [260, 560], drag: 2, life: [0.9, 1.6] }),
    burst('stars', { ...tumbling, count: [14, 16], size: [28, 54], speed: [340, 700], drag: 2.4, life: [0.8, 1.4] }),
    burst('confetti', {
      ...tumbling,
      count: [20, 24],
      size: [18, 32],
      speed: [380, 760],
      gravity: 420,
      life: [1, 1.7],
    }),
    stream('sparkle', { rate: 26, seconds: 1.4, size: [20, 48], radius: 190, speed: [0, 40] }),
  ),

  /** The envelope has arrived. */
  '83_ui_once_bao_14': onScreen(
    flash('glow', { size: 420, life: 0.6, colors: ['#ffffff', pink.light] }),
    flash('ring', { size: 340, life: 0.55, colors: ['#ffffff', pink.light] }),
    burst('hearts', {
      count: [14, 16],
      size: [28, 56],
      speed: [220, 520],
      drag: 2.2,
      life: [0.9, 1.6],
      turn: [-30, 30],
    }),
    burst('stars', { ...tumbling, count: [8, 10], size: [24, 44], speed: [260, 560], drag: 2.4, life: [0.8, 1.3] }),
    burst('sparkle', { count: [14, 16], size: [20, 46], speed: [140, 480], drag: 2.4, life: [0.6, 1.1] }),
  ),

  /** The envelope leaves a ribbon, hearts and sparks behind it. */
  e_xinfeng_trail: inRoom(
    trail({ width: 7, seconds: 0.6, colors: ['#ffffff', pink.light, pink.main, lilac.main] }),
    stream('hearts', {
      rate: 9,
      size: [3, 5.5],
      life: [0.7, 1.2],
      speed: [3, 9],
      radius: 6,
      left: true,
      turn: [-30, 30],
    }),
    stream('sparkle', { rate: 18, size: [3, 7], speed: [2, 8], radius: 8, left: true }),
  ),
} satisfies Effects;
