/** The light around the staves: a book that is mended, and a seal of three flowers. */
import type { Triple } from '../../src/tables/types';
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, inRoom, onScreen, shine, stream, TWINKLE } from './kit';

const APPEARS = [0, 0, 0.02, 1, 1, 1];
const { gold, lilac, pink, rose, sky } = tones;

/** The flowers lie around the staff, in centimetres. */
const FLOWERS: readonly (readonly [Tone, Triple])[] = [
  [pink, [-21, 59, 16]],
  [sky, [21, 45, 16]],
  [lilac, [-9, 24, 18]],
];

const flower = ({ light, main }: Tone, at: Triple) =>
  inRoom(
    shine('glow', { size: 46, life: 2.4, at, colors: light, opacity: 0.6 }),
    shine('flower', { size: 27, life: 2.4, at, colors: light, spin: 24 }),
    shine('flower', { size: 15, life: 2.4, at: [at[0], at[1], at[2] + 1], colors: main, spin: -36 }),
    stream('sparkle', { rate: 8, size: [2, 6], life: [0.7, 1.2], area: [26, 26, 4], at, grow: TWINKLE }),
  );
const opening = ({ light, main }: Tone, at: Triple) =>
  inRoom(
    flash('glow', { size: 120, life: 0.5, at, colors: light }),
    flash('ring', { size: 110, life: 0.5, at, colors: light }),
    burst('petals', {
      count: 34,
      size: [3, 7],
      life: [0.9, 1.6],
      speed: [30, 140],
      drag: 1.8,
      gravity: 46,
      turn: ALL_ROUND,
      spin: [-160, 160],
      at,
      colors: [main, light],
    }),
    burst('sparkle', { count: 24, size: [3, 9], life: [0.5, 1.1], speed: [40, 150], drag: 2.4, at }),
  );

const flowers = Object.fromEntries(
  FLOWERS.flatMap(([tone, at], index) => [
    [`83_e_loop_hua0${index + 1}`, flower(tone, at)],
    [`83_e_once_hua0${index + 1}`, opening(tone, at)],
  ]),
);

const mended = (size: number) =>
  inRoom(
    flash('glow', { size: 46 * size, life: 0.5, colors: gold.light }),
    flash('ring', { size: 50 * size, life: 0.5, colors: sky.light }),
    burst('sparkle', {
      count: 20,
      size: [2 * size, 7 * size],
      life: [0.5, 1.1],
      speed: [20 * size, 80 * size],
      drag: 2.4,
    }),
    burst('star', {
      count: 10,
      size: [2 * size, 4 * size],
      life: [0.6, 1.2],
      speed: [30 * size, 70 * size],
      drag: 2,
      turn: ALL_ROUND,
      colors: [gold.main, sky.light],
    }),
  );

export default {
  ...flowers,
  /** Stars that move slowly behind the sealed staff. */
  '83_e_loop_bg': inRoom(
    stream('star', {
      rate: 9,
      size: [2, 5],
      life: [2, 3.5],
      area: [200, 160, 30],
      at: [0, 50, -60],
      speed: [4, 14],
      turn: ALL_ROUND,
      grow: TWINKLE,
      colors: [gold.light, pink.light],
    }),
    stream('sparkle', { rate: 16, size: [3, 9], life: [1, 2], area: [200, 180, 30], at: [0, 50, -50], grow: TWINKLE }),
  ),
  '83_e_loop_floorring02': inRoom(
    stream('glow', {
      rate: 22,
      size: [2, 5],
      life: [0.9, 1.5],
      area: [70, 4, 40],
      at: [0, 4, 0],
      speed: [20, 60],
      stretch: 0.2,
      colors: ['#ffffff', lilac.light],
    }),
    stream('petals', {
      rate: 5,
      size: [2, 5],
      life: [1.2, 2],
      area: [80, 6, 40],
      at: [0, 6, 0],
      speed: [8, 22],
      turn: ALL_ROUND,
    }),
  ),
  /** The light of the staff when it is free. */
  '83_e_loop_barbg': inRoom(
    shine('glow', {
      size: 150,
      life: 30,
      at: [0, 64, -20],
      grow: APPEARS,
      colors: gold.light,
      opacity: 0.8,
    }),
    shine('rays', {
      size: 190,
      life: 30,
      at: [0, 64, -20],
      grow: APPEARS,
      spin: 14,
      colors: pink.light,
      opacity: 0.9,
    }),
    stream('sparkle', { rate: 20, size: [3, 8], life: [0.7, 1.3], area: [70, 90, 10], at: [0, 64, 10], grow: TWINKLE }),
  ),
  '83_ui_once_flowerboom01': onScreen(
    burst('petals', {
      count: 46,
      size: [22, 52],
      life: [1, 1.8],
      speed: [200, 620],
      drag: 1.8,
      gravity: 220,
      turn: ALL_ROUND,
      spin: [-160, 160],
      colors: [rose.light, pink.light],
    }),
    flash('ring', { size: 420, life: 0.5, colors: pink.light }),
  ),
  /** A piece of the book is mended, and then the whole book. */
  '83_e_once_flash_02': mended(0.5),
  '83_e_once_flash_03': mended(2.4),
} satisfies Effects;
