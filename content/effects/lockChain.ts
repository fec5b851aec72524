/** The light while a character is locked behind the magic door. The chain appears after three seconds. */
import { tones } from '../kit/theme/color';
import { DOOR } from './contracts';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, inRoom, stream, TWINKLE } from './kit';

const { gold, lilac } = tones;
/** The place of the chain in front of the door, in centimetres, and those of its locks. */
const CHAIN = -46;
const LOCKS = [
  [-36, 114],
  [36, 114],
  [-36, 54],
  [36, 54],
] as const;

export default {
  /** The open door calls her home: light and stars stream out of it. */
  '255': inRoom(
    flash('rays', {
      delay: 0.5,
      size: 300,
      life: 2.2,
      at: [0, 100, DOOR - 1],
      colors: gold.light,
      spin: 40,
    }),
    stream('sparkle', {
      delay: 0.5,
      rate: 60,
      seconds: 1.9,
      size: [4, 12],
      life: [0.6, 1.1],
      area: [100, 170, 60],
      at: [0, 90, DOOR + 30],
      speed: [10, 40],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  /** Each lock clicks shut with a flash, and then the whole chain shines. */
  '260': inRoom(
    ...LOCKS.map(([x, y], index) =>
      flash('ring', {
        delay: 3.9 + 0.24 * index,
        size: 54,
        life: 0.45,
        at: [x, y, CHAIN + 14],
        colors: gold.light,
      }),
    ),
    flash('glow', { delay: 4.95, size: 330, life: 0.7, at: [0, 98, CHAIN], colors: lilac.light }),
    burst('stars', {
      delay: 4.95,
      count: 26,
      size: [5, 10],
      life: [1, 1.7],
      speed: [70, 210],
      radius: 20,
      drag: 2,
      gravity: 40,
      turn: ALL_ROUND,
      spin: [-160, 160],
      at: [0, 98, CHAIN + 10],
    }),
  ),
} satisfies Effects;
