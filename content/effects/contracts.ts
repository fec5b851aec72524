/**
 * The light of a doll's contract, in seven colours. It rises around her, bursts when the gem enters her heart, and
 * stays.
 */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, onScreen, STEADY, stream, TWINKLE } from './kit';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;

/** Seconds until the gem has gone into her heart, and until she lands from her twirl. */
const HEART = 1.95;
const LANDS = 4.4;

function contractLight({ light, main }: Tone) {
  const rising = { life: [0.8, 1.3], area: [110, 10, 80], at: [0, 4, 0], speed: [110, 230] } as const;
  const round = { delay: HEART, life: [0.6, 1.2], area: [100, 165, 70], at: [0, 95, 0], grow: TWINKLE } as const;
  return inRoom(
    stream('glow', { ...rising, rate: 36, seconds: 4.6, size: [3, 8], stretch: 0.22, colors: ['#ffffff', light] }),
    flash('glow', { delay: HEART, size: 300, life: 0.6, at: [0, 105, 45], colors: light }),
    flash('ring', { delay: HEART, size: 260, life: 0.6, at: [0, 105, 40], colors: light }),
    burst('hearts', {
      delay: HEART,
      count: 16,
      size: [6, 11],
      life: [1.1, 1.9],
      speed: [80, 200],
      drag: 2.2,
      gravity: -10,
      turn: [-25, 25],
      at: [0, 105, 40],
    }),
    stream('sparkle', { ...round, rate: 70, seconds: 3, size: [4, 13], speed: [8, 30], colors: ['#ffffff', light] }),
    stream('star', { ...round, rate: 22, seconds: 3, size: [3, 6], turn: ALL_ROUND, colors: [main, light] }),
    burst('petals', {
      delay: LANDS,
      count: 46,
      size: [5, 10],
      life: [1.3, 2],
      speed: [60, 230],
      radius: 12,
      drag: 1.8,
      gravity: 40,
      turn: ALL_ROUND,
      spin: [-140, 140],
      at: [0, 100, 20],
    }),
  );
}

/** The magic door is 75 cm behind the place of the character who comes. */
export const DOOR = -75;

/** A magic book opens, and its signs fly out. */
export const signsOfBook = (delay: number) => [
  stream('stars', {
    delay,
    rate: 26,
    seconds: 1.4,
    size: [4, 8],
    life: [0.7, 1.2],
    radius: 12,
    speed: [40, 110],
    turn: ALL_ROUND,
  }),
  stream('sparkle', {
    rate: 38,
    seconds: delay + 1.5,
    size: [4, 11],
    radius: 20,
    grow: TWINKLE,
    colors: ['#ffffff', lilac.light],
  }),
];

export default {
  /** The seven dolls appear on their wheel. */
  '83_ui_once_bao_11': onScreen(
    flash('glow', { size: 620, life: 0.6, colors: '#fff6d8' }),
    flash('ring', { size: 640, life: 0.6 }),
    burst('stars', {
      count: 26,
      size: [26, 50],
      speed: [420, 900],
      drag: 2.4,
      gravity: 160,
      life: [1, 1.7],
      turn: ALL_ROUND,
      spin: [-240, 240],
    }),
    burst('petals', {
      count: 30,
      size: [22, 40],
      speed: [300, 820],
      drag: 2.2,
      gravity: 120,
      life: [1.2, 2],
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
  ),
  /** Stars twinkle and snow falls in front of the character who asks for her contract. */
  '83_ui_loop_star_04': onScreen(
    stream('sparkle', { rate: 9, size: [18, 44], life: [1, 2], area: [620, 900, 1], speed: [2, 8], grow: TWINKLE }),
  ),
  '116_ui_loop_snow_02': onScreen(
    stream('glow', {
      rate: 15,
      size: [7, 20],
      life: [8, 11],
      area: [760, 20, 1],
      at: [0, 660],
      speed: [-170, -110],
      grow: STEADY,
      fade: STEADY,
      opacity: 0.9,
    }),
  ),
  /** Stars rise with the door. */
  '256': inRoom(
    stream('stars', {
      rate: 16,
      size: [6, 13],
      life: [2, 3.2],
      area: [260, 30, 60],
      at: [0, 5, DOOR],
      speed: [50, 120],
      turn: ALL_ROUND,
      spin: [-90, 90],
    }),
    stream('sparkle', {
      rate: 26,
      size: [5, 14],
      life: [0.8, 1.6],
      area: [230, 240, 60],
      at: [0, 115, DOOR],
      grow: TWINKLE,
    }),
  ),
  /** Light streams out of the clouds around its foot. */
  '257': inRoom(
    stream('glow', {
      rate: 26,
      size: [5, 11],
      life: [1.2, 2],
      area: [190, 10, 40],
      at: [0, 2, DOOR],
      speed: [60, 150],
      stretch: 0.2,
      colors: GLITTER,
    }),
  ),
  /** The door flies open. */
  '261': inRoom(
    flash('glow', { delay: 0.6, size: 360, life: 0.6, at: [0, 100, DOOR + 30], colors: '#fff6d8' }),
    flash('rays', {
      delay: 0.6,
      size: 420,
      life: 1.6,
      at: [0, 100, DOOR - 4],
      colors: gold.light,
      spin: 30,
    }),
    burst('petals', {
      delay: 0.7,
      count: 60,
      size: [5, 10],
      life: [1.6, 2.6],
      speed: [80, 330],
      radius: 20,
      drag: 1.9,
      gravity: 40,
      turn: ALL_ROUND,
      spin: [-160, 160],
      at: [0, 100, DOOR + 20],
    }),
  ),
  '259': inRoom(...signsOfBook(0.5)),
  '270': contractLight(gold),
  /** The farewell of a book: it turns into light. */
  '280': inRoom(
    flash('glow', { size: 120, life: 0.8, colors: lilac.light }),
    burst('stars', {
      count: 18,
      size: [4, 9],
      life: [1, 1.7],
      speed: [40, 130],
      drag: 1.6,
      gravity: -20,
      turn: ALL_ROUND,
    }),
    burst('hearts', {
      count: 9,
      size: [5, 8],
      life: [1.2, 1.9],
      speed: [30, 80],
      drag: 1.4,
      gravity: -20,
      colors: [pink.main, pink.light],
    }),
  ),
  e_pwj_lizi_01: contractLight(pink),
  e_tgz_lizi_01: contractLight(lilac),
  e_ygz_lizi_01: contractLight(rose),
  e_rq_lizi_01: contractLight(sky),
  e_xk_lizi_01: contractLight(mint),
  e_dr_lizi_01: contractLight(gold),
  e_qx_lizi_01: contractLight(peach),
} satisfies Effects;
