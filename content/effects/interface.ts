/** Effects over the interface: touches, curtains, rewards and signs that show the way. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, STEADY, shine, stream, TWINKLE } from './kit';

const { pink, gold } = tones;

/**
 * Stars that fly out from the middle of the screen or, with a negative speed, into it. All have disappeared after the
 * two seconds of a curtain.
 */
const whirl = (speed: readonly [number, number], radius: number) => {
  const flight = { speed, radius, edge: speed[0] < 0, seconds: 0.9, life: [0.7, 1.1] } as const;
  const spinning = { turn: ALL_ROUND, spin: [-200, 200] } as const;
  return [
    flash('glow', { size: 900, life: 0.9, colors: pink.light, fade: [0, 0, 0.3, 0.8, 1, 0] }),
    stream('sparkle', { ...flight, rate: 60, size: [26, 70], colors: GLITTER }),
    stream('stars', { ...flight, ...spinning, rate: 40, size: [26, 58] }),
    stream('hearts', { ...flight, rate: 18, size: [26, 52], turn: [-30, 30], spin: [-60, 60] }),
  ];
};

export default {
  /** The sparkle around a touching finger, which hides a circle of 70 pixels and everything to its lower right. */
  '106': onScreen(
    flash('glow', { size: 96, life: 0.3, colors: pink.main }),
    flash('ring', { size: 170, life: 0.35, grow: [0, 0.6, 1, 1], colors: pink.light }),
    burst('stars', {
      count: [4, 5],
      size: [15, 24],
      radius: 42,
      edge: true,
      speed: [110, 190],
      drag: 3,
      life: [0.35, 0.6],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    burst('sparkle', {
      count: [3, 4],
      size: [14, 26],
      radius: 42,
      edge: true,
      speed: [60, 170],
      drag: 3,
      life: [0.3, 0.5],
    }),
  ),

  /** The curtain opens (128) and closes (129). */
  '128': onScreen(...whirl([260, 620], 60)),
  '129': onScreen(...whirl([-620, -420], 620)),

  /** The trail behind a reward that flies to its place. */
  '131': onScreen(
    stream('glow', {
      rate: 50,
      size: [34, 46],
      life: [0.25, 0.35],
      grow: [0, 1, 1, 0.2],
      fade: [0, 0.5, 1, 0],
      left: true,
      colors: [gold.light, pink.light],
    }),
    stream('sparkle', {
      rate: 26,
      size: [14, 34],
      life: [0.4, 0.8],
      speed: [10, 50],
      radius: 14,
      left: true,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 12,
      size: [12, 22],
      life: [0.5, 0.8],
      speed: [20, 60],
      radius: 12,
      left: true,
      gravity: 90,
      turn: ALL_ROUND,
    }),
  ),

  /** A hand that points at something. The tip of its finger is in the middle of the effect. */
  '135': onScreen(
    stream('ring', {
      rate: 1 / 0.8,
      size: 96,
      life: 0.7,
      grow: [0, 0.25, 1, 1],
      fade: [0, 0.9, 0.5, 0.7, 1, 0],
      colors: pink.light,
    }),
    shine('hand', { size: 92, life: 0.8, at: [32, -38], grow: [0, 1.12, 0.35, 1, 0.7, 1.08, 1, 1.12] }),
  ),

  /** A burst of stars and hearts, for something new that arrives in its place. */
  '115': onScreen(
    flash('glow', { size: 420, life: 0.5 }),
    flash('ring', { size: 460, life: 0.6 }),
    burst('stars', {
      count: [14, 16],
      size: [30, 54],
      speed: [520, 900],
      drag: 2.6,
      gravity: 200,
      life: [1, 1.6],
      turn: ALL_ROUND,
      spin: [-240, 240],
    }),
    burst('hearts', {
      count: [7, 8],
      size: [28, 46],
      speed: [460, 820],
      drag: 2.6,
      gravity: 160,
      life: [1, 1.6],
      turn: [-30, 30],
    }),
    burst('sparkle', { count: [12, 14], size: [24, 56], speed: [300, 900], drag: 2.6, life: [0.7, 1.5] }),
  ),

  /** Paper ribbons over the whole screen, for five seconds. */
  eff_ui_js_caidai: onScreen(
    stream('confetti', {
      rate: 90,
      seconds: 1.5,
      size: [20, 38],
      life: [2.8, 3.5],
      area: [640, 40, 0],
      at: [0, 560],
      speed: [-420, -290],
      grow: STEADY,
      fade: [0, 1, 0.9, 1, 1, 0],
      turn: ALL_ROUND,
      spin: [-260, 260],
    }),
    stream('sparkle', {
      rate: 9,
      size: [18, 46],
      life: [0.8, 1.4],
      area: [560, 960, 0],
      colors: GLITTER,
    }),
  ),

  /** A ring of light that turns around a prize during the draw. */
  '142': onScreen(
    shine('ring', { size: 132, life: 0.5, colors: gold.light, grow: [0, 0.92, 0.5, 1.06, 1, 0.92] }),
    stream('sparkle', {
      rate: 26,
      size: [18, 36],
      life: [0.4, 0.7],
      radius: 60,
      edge: true,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 9,
      size: [16, 26],
      life: [0.5, 0.8],
      radius: 58,
      edge: true,
      speed: [30, 90],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
  ),

  /** The glitter on the hub's level badge (114) and on its makeup button (155). */
  '114': onScreen(
    stream('sparkle', {
      rate: 3.2,
      size: [16, 34],
      life: [0.8, 1.4],
      area: [96, 50, 0],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('star', {
      rate: 1.2,
      size: [8, 14],
      life: [1, 1.6],
      area: [90, 20, 0],
      speed: [16, 34],
      grow: TWINKLE,
      colors: [gold.main, pink.light],
    }),
  ),
  '155': onScreen(
    stream('ring', {
      rate: 0.8,
      size: 128,
      life: 1.1,
      grow: [0, 0.5, 1, 1],
      fade: [0, 0, 0.2, 0.8, 1, 0],
      colors: pink.light,
    }),
    stream('sparkle', {
      rate: 3.4,
      size: [16, 34],
      life: [0.7, 1.2],
      radius: 46,
      edge: true,
      grow: TWINKLE,
      colors: [gold.main, '#ffffff'],
    }),
    stream('hearts', {
      rate: 1,
      size: [13, 20],
      life: [1.2, 1.6],
      area: [70, 20, 0],
      at: [0, 10],
      speed: [34, 54],
      grow: [0, 0, 0.25, 1, 0.8, 1, 1, 0],
      turn: [-20, 20],
    }),
  ),
} satisfies Effects;
