/** A customer in her new dress, and the present with a garment in it. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, inRoom, onScreen, shine, stream, TWINKLE } from './kit';

/**
 * `falling` and `onHand` take a whole tone and pick `light` and `main` from it, so an entry
 * changes its tone by one argument. The entries that are written out below pick their single
 * shades themselves.
 */
const { pink, rose, gold, lilac, sky, mint } = tones;
/**
 * Spread first wherever it is used, so a `turn` or `spin` written after it in the same options
 * would win. `as const` keeps `spin` a pair of two numbers; without it the type would widen to an
 * array of any length.
 */
const TUMBLING = { turn: ALL_ROUND, spin: [-140, 140] } as const;

/** What falls around her while she shows her dress. The effect is at her feet. */
const falling = (picture: 'petals' | 'hearts' | 'star' | 'bubble' | 'confetti', { light, main }: Tone) =>
  inRoom(
    stream(picture, {
      ...TUMBLING,
      rate: 16,
      seconds: 3.4,
      size: [4, 9],
      life: [1.4, 2],
      area: [120, 20, 70],
      at: [0, 180, 0],
      speed: [-70, -40],
      ...(picture === 'star' && { colors: [main, light] }),
    }),
    stream('sparkle', {
      rate: 24,
      seconds: 3.4,
      size: [4, 11],
      life: [0.7, 1.3],
      area: [100, 150, 60],
      at: [0, 90, 0],
      speed: [6, 24],
      grow: TWINKLE,
      colors: ['#ffffff', light],
    }),
  );

/** A hand that unlocks something. */
const onHand = ({ light, main }: Tone) =>
  inRoom(
    shine('glow', { size: 26, life: 0.5, colors: [main, light] }),
    stream('sparkle', {
      rate: 34,
      seconds: 3,
      size: [4, 10],
      radius: 6,
      speed: [10, 40],
      left: true,
      colors: ['#ffffff', light],
    }),
  );

/**
 * The calls of `falling` and `onHand` run once, when the module loads. In `falling` the tone
 * colours the sparkles, but the falling pictures get it only for 'star': `tailor_stars` uses
 * gold's main and light, while for the others the condition is false and its spread adds no
 * `colors`. The pictures start near 180 and sink at 40 to 70 for 1.4 to 2 seconds, which is 56 to
 * 140, so they fade out above her feet. The last of them start after 3.4 seconds and are gone by
 * about 5.4.
 */
export default {
  tailor_petals: falling('petals', pink),
  tailor_hearts: falling('hearts', rose),
  tailor_stars: falling('star', gold),
  tailor_bubbles: falling('bubble', sky),
  tailor_confetti: falling('confetti', mint),
  /** The customer is delighted. */
  tailor_joy: inRoom(
    flash('ring', { size: 150, life: 0.5, at: [0, 90, 0], colors: gold.light }),
    burst('star', {
      ...TUMBLING,
      count: 26,
      size: [4, 9],
      life: [0.9, 1.6],
      speed: [60, 200],
      drag: 2,
      gravity: 40,
      at: [0, 110, 0],
      colors: [gold.main, pink.light],
    }),
    burst('hearts', { count: 9, size: [5, 9], life: [1.2, 1.9], speed: [20, 70], at: [0, 120, 0], gravity: -14 }),
  ),

  e_jiesuo_hand_l: onHand(pink),
  e_jiesuo_hand_r: onHand(gold),
  /** A circle of light opens at her feet. */
  e_jiesuo: inRoom(
    flash('ring', { size: 190, life: 0.7, at: [0, 80, -20], colors: lilac.light }),
    stream('sparkle', {
      rate: 40,
      seconds: 3,
      size: [4, 12],
      life: [0.9, 1.4],
      area: [110, 10, 70],
      at: [0, 6, 0],
      speed: [60, 150],
      grow: TWINKLE,
      colors: ['#ffffff', lilac.light],
    }),
  ),
  /** Threads of light drift away from her. */
  e_jiesuo_xiaosan: inRoom(
    burst('glow', {
      count: 36,
      size: [3, 7],
      life: [1, 1.8],
      speed: [40, 130],
      drag: 1.6,
      at: [0, 90, 0],
      delay: 1.2,
      colors: ['#ffffff', pink.light],
    }),
  ),
  /** The garment comes out of its box. */
  eff_ui_box_flare: onScreen(
    flash('glow', { size: 620, life: 0.6, colors: [gold.light, '#ffffff'] }),
    flash('ring', { size: 420, life: 0.55 }),
    burst('sparkle', { count: 46, size: [16, 46], life: [0.7, 1.4], speed: [120, 520], drag: 2.2 }),
    burst('petals', {
      ...TUMBLING,
      count: 22,
      size: [20, 36],
      life: [1.2, 2],
      speed: [90, 340],
      drag: 1.6,
      gravity: 120,
    }),
  ),
} satisfies Effects;
