/** The fate test: the ball with the falling colours, the drops on their way, and the light around the result. */
import { toneOf } from '../fate/qualities';
import { type Tone, tones } from '../kit/theme/color';
import {
  ALL_ROUND,
  burst,
  type Effects,
  flash,
  GLITTER,
  inRoom,
  onScreen,
  SOFTLY,
  shine,
  stream,
  TWINKLE,
  trail,
} from './kit';

const { pink, rose, gold, lilac, sky } = tones;

/** A drop of a colour, with its ribbon and its sparks. */
const drop = ({ light, main, deep }: Tone) =>
  onScreen(
    trail({ width: 40, seconds: 0.36, colors: [main, main, deep] }),
    trail({ width: 14, seconds: 0.28, colors: ['#ffffff', '#ffffff', light] }),
    stream('sparkle', { rate: 46, size: [12, 30], speed: [20, 90], radius: 10, left: true, colors: ['#ffffff', main] }),
    shine('glow', { size: 92, life: 0.5, colors: [main, light] }),
    shine('sparkle', { size: 62, life: 0.4 }),
  );

/** The light of one of the three balls in the hall. */
const ballLight = ({ light, main }: Tone) =>
  onScreen(
    stream('sparkle', { rate: 7, size: [12, 30], life: [0.8, 1.4], radius: 92, speed: [4, 20], grow: TWINKLE }),
    stream('glow', {
      rate: 4,
      size: [10, 24],
      life: [1.6, 2.4],
      radius: 100,
      edge: true,
      speed: [8, 26],
      colors: [light, main],
      fade: SOFTLY,
    }),
  );

export default {
  '83_ui_loop_ball_01': ballLight(pink),
  '83_ui_loop_ball_02': ballLight(sky),
  '83_ui_loop_ball_03': ballLight(lilac),

  /** Light behind the tree and its ball. */
  '83_ui_loop_middleball_01': onScreen(
    shine('glow', { size: 900, life: 4, colors: [pink.light, '#ffffff'], opacity: 0.7 }),
    stream('rays', {
      rate: 0.35,
      size: 820,
      life: 6,
      spin: 12,
      turn: ALL_ROUND,
      colors: [gold.light, '#ffffff'],
      grow: [0, 0.92, 1, 1.08],
      fade: [0, 0, 0.3, 0.5, 0.7, 0.5, 1, 0],
    }),
  ),
  /** Dust in the light of the ball. */
  '83_ui_loop_middleball_02': onScreen(
    stream('sparkle', { rate: 8, size: [10, 28], life: [0.9, 1.6], radius: 120, speed: [4, 16], grow: TWINKLE }),
    stream('bubble', {
      rate: 2,
      size: [10, 22],
      life: [2, 3],
      area: [150, 30, 0],
      at: [0, -80],
      speed: [36, 62],
      fade: SOFTLY,
    }),
  ),
  /** A bottle glitters. */
  '83_ui_loop_particle_01': onScreen(
    stream('sparkle', {
      rate: 2.6,
      size: [12, 28],
      life: [0.7, 1.2],
      area: [70, 90, 0],
      speed: [4, 18],
      grow: TWINKLE,
    }),
  ),

  '83_ui_loop_trailparticle_04': drop(toneOf(0)),
  '83_ui_loop_trailparticle_03': drop(toneOf(1)),
  '83_ui_loop_trailparticle_02': drop(toneOf(2)),
  '83_ui_loop_trailparticle_05': drop(toneOf(3)),
  '83_ui_loop_trailparticle_01': drop(toneOf(4)),
  /** The ball reacts to a drop. It is shown at less than a third of this size. */
  '177': onScreen(
    flash('glow', { size: 1500, life: 0.6, colors: GLITTER, fade: [0, 0.9, 1, 0] }),
    flash('ring', { size: 1250, life: 0.6 }),
    flash('ring', { size: 900, life: 0.7, delay: 0.12, colors: pink.light }),
    burst('stars', {
      count: [12, 14],
      size: [70, 130],
      speed: [700, 1700],
      drag: 2.6,
      gravity: 500,
      life: [0.7, 1.2],
      turn: ALL_ROUND,
      spin: [-160, 160],
    }),
    burst('sparkle', { count: [16, 18], size: [60, 170], speed: [500, 1600], drag: 2.6, life: [0.6, 1.2] }),
  ),

  /** The character appears: light rises once, and then continuously. */
  '83_ui_once_upparticle_01': onScreen(
    flash('glow', { size: 900, life: 0.8, colors: ['#ffffff', pink.light], fade: [0, 0.9, 1, 0] }),
    burst('hearts', {
      count: [14, 16],
      size: [24, 50],
      speed: [240, 620],
      drag: 1.8,
      gravity: 160,
      life: [0.9, 1.6],
      turn: [-30, 30],
    }),
    burst('sparkle', { count: [18, 20], size: [24, 64], speed: [200, 720], drag: 2, life: [0.7, 1.4] }),
  ),
  '83_ui_loop_upparticle_01': onScreen(
    stream('sparkle', {
      rate: 10,
      size: [12, 32],
      life: [1.2, 2],
      area: [420, 60, 0],
      at: [0, -230],
      speed: [90, 240],
      grow: TWINKLE,
    }),
    stream('hearts', {
      rate: 2,
      size: [14, 26],
      life: [2.2, 3.2],
      area: [440, 40, 0],
      at: [0, -240],
      speed: [70, 150],
      turn: [-20, 20],
      fade: SOFTLY,
    }),
  ),

  // The dressing show.
  /** Petals fall behind her. */
  eff_ui_bg_hua: onScreen(
    stream('petals', {
      rate: 9,
      size: [18, 40],
      life: [4.5, 6],
      area: [620, 20, 0],
      at: [0, 600],
      speed: [-260, -170],
      turn: ALL_ROUND,
      spin: [-70, 70],
      fade: SOFTLY,
    }),
  ),
  /** A flash of crystals hides her for the moment in which she changes. */
  e_bingzhui: onScreen(
    flash('glow', { size: 1100, life: 0.7, colors: ['#ffffff', lilac.light], fade: [0, 0.4, 0.3, 1, 1, 0] }),
    flash('rays', { size: 900, life: 0.8, spin: 80, colors: [pink.light, '#ffffff'] }),
    burst('sparkle', { count: [24, 28], size: [30, 90], speed: [300, 980], drag: 2.2, life: [0.7, 1.3] }),
    burst('stars', {
      count: [10, 12],
      size: [26, 50],
      speed: [300, 820],
      drag: 2.2,
      gravity: 260,
      life: [0.8, 1.4],
      turn: ALL_ROUND,
    }),
  ),
  /** Magic rises around her in a spiral. */
  e_hhkq_lizi_01: inRoom(
    stream('sparkle', {
      rate: 34,
      seconds: 3.4,
      size: [3, 9],
      life: [0.9, 1.5],
      area: [80, 6, 60],
      speed: [60, 130],
      grow: TWINKLE,
      colors: ['#ffffff', pink.light],
    }),
    stream('hearts', {
      rate: 5,
      seconds: 3.4,
      size: [4, 8],
      life: [1.2, 1.8],
      area: [90, 6, 60],
      speed: [50, 90],
      turn: [-20, 20],
    }),
  ),
  /** The new dress shines. */
  e_tgz_lizi_02: inRoom(
    burst('stars', {
      count: [12, 14],
      size: [4, 9],
      speed: [60, 190],
      drag: 2,
      gravity: 60,
      life: [0.9, 1.6],
      at: [0, 90, 10],
      turn: ALL_ROUND,
    }),
    stream('sparkle', {
      rate: 20,
      seconds: 3,
      size: [4, 11],
      life: [0.7, 1.2],
      area: [90, 130, 50],
      at: [0, 75, 0],
      speed: [2, 14],
      grow: TWINKLE,
      colors: ['#ffffff', rose.light],
    }),
  ),
} satisfies Effects;
