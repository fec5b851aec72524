/** The making of a magic doll: two powers merge into a gift. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, shine, stream, TWINKLE } from './kit';

/**
 * Builds the layers of light for two powers, one gold and one sky, and for the moments when they
 * meet, whirl together and become a gift. `power` and `release` are recipes that take a tone, so
 * both powers get the same layers in different light. The tone reaches just the larger glow of
 * `power`, and the glow and ring of `release`. The exported map calls each recipe once per tone
 * when the module loads, and writes the shared moments out in full.
 */
const { gold, pink, sky } = tones;

/** The power that rises from a parent. */
const power = ({ light, main }: Tone) =>
  onScreen(
    shine('glow', { size: 150, life: 1.4, colors: [light, main], opacity: 0.75 }),
    shine('glow', { size: 62, life: 0.9 }),
    stream('sparkle', { rate: 16, size: [12, 32], life: [0.5, 1], radius: 52, speed: [20, 70], grow: TWINKLE }),
    stream('stars', {
      rate: 4,
      size: [14, 24],
      life: [0.7, 1.2],
      radius: 40,
      speed: [30, 80],
      turn: ALL_ROUND,
      spin: [-90, 90],
    }),
  );
/** The power leaves her in one burst. */
const release = ({ light, main }: Tone) =>
  onScreen(
    flash('glow', { size: 230, life: 0.6, colors: [light, main] }),
    flash('ring', { size: 190, life: 0.6, colors: [light, main] }),
    burst('stars', { count: [9, 12], size: [18, 34], speed: [120, 300], drag: 2.5, life: [0.7, 1.2], turn: ALL_ROUND }),
    stream('sparkle', {
      rate: 26,
      seconds: 1.6,
      size: [12, 34],
      radius: 60,
      speed: [20, 90],
      grow: TWINKLE,
    }),
  );

/**
 * In the whirl, the negative speed draws the balls inwards from the edge, 150 away from the
 * middle. They cover between 170 × 0.6 = 102 and 230 × 0.8 = 184 before they fade, so they end
 * near the centre; change radius, speed and life together. The ring waits 1.3 seconds, when the
 * 1.6 seconds of balls are nearly over.
 */
export default {
  '83_ui_loop_yellowball_01': power(gold),
  '83_ui_loop_blueball_01': power(sky),
  '83_ui_once_flash_05': release(gold),
  '83_ui_once_flash_04': release(sky),
  /** Hearts and light where the two powers meet. */
  '83_ui_once_finish_01': onScreen(
    flash('glow', { size: 420, life: 1.9, colors: ['#ffffff', pink.light], grow: [0, 0.1, 0.6, 0.9, 1, 1.1] }),
    burst('hearts', {
      count: [8, 11],
      size: [24, 46],
      speed: [90, 260],
      drag: 2,
      life: [1.1, 1.7],
      turn: [-30, 30],
      delay: 0.7,
    }),
    stream('hearts', {
      rate: 7,
      seconds: 1.7,
      size: [18, 34],
      life: [0.7, 1.1],
      radius: 70,
      speed: [30, 90],
      turn: [-25, 25],
    }),
  ),
  /** Balls of light whirl together. */
  '83_ui_once_aniball_01': onScreen(
    stream('glow', {
      rate: 18,
      seconds: 1.6,
      size: [26, 48],
      life: [0.6, 0.8],
      radius: 150,
      edge: true,
      speed: [-230, -170],
      colors: [gold.main, sky.main],
      grow: [0, 0.4, 0.5, 1, 1, 0.3],
    }),
    flash('ring', { size: 260, life: 0.7, delay: 1.3, colors: [pink.light, '#ffffff'] }),
  ),
  /** The gift appears. */
  '83_ui_once_flash_03': onScreen(
    flash('glow', { size: 360, life: 0.7, colors: GLITTER }),
    burst('confetti', {
      count: [18, 24],
      size: [16, 30],
      speed: [180, 420],
      drag: 2,
      gravity: 300,
      life: [1, 1.6],
      turn: ALL_ROUND,
      spin: [-220, 220],
    }),
    burst('stars', { count: [8, 11], size: [20, 38], speed: [160, 360], drag: 2.5, life: [0.7, 1.2], turn: ALL_ROUND }),
  ),
} satisfies Effects;
