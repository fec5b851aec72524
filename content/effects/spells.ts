/** The fight in the queen's class: a spell is cast, flies as a comet, and hits. Magic flies straight to its target. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, onScreen, shine, stream, TWINKLE } from './kit';
import { comet } from './trails';

const { sky, gold, lilac, pink } = tones;

const cast = ({ light, main }: Tone, picture: 'snowflake' | 'petals') =>
  onScreen(
    flash('ring', { size: 230, life: 0.5, colors: [light, main] }),
    flash('glow', { size: 220, life: 0.5, colors: ['#ffffff', light] }),
    burst(picture, { count: [10, 12], size: [18, 34], speed: [80, 240], drag: 2, turn: ALL_ROUND }),
  );
const strike = ({ light, main, deep }: Tone) =>
  onScreen(
    flash('glow', { size: 360, colors: ['#ffffff', light] }),
    flash('ring', { size: 320, life: 0.5, colors: [main, deep] }),
    burst('stars', { count: [12, 14], size: [20, 42], life: [0.5, 1], speed: [180, 420], drag: 2.4, turn: ALL_ROUND }),
    burst('sparkle', {
      count: [16, 18],
      size: [16, 44],
      life: [0.4, 0.9],
      speed: [100, 380],
      drag: 2,
      colors: [light, main],
    }),
  );

export default {
  '263': cast(sky, 'snowflake'),
  '264': onScreen(...comet(sky)),
  '265': strike(sky),
  '266': cast(gold, 'petals'),
  '267': onScreen(...comet(gold)),
  '268': strike(gold),
  /** The queen's magic lies around the student who serves her. */
  '269': onScreen(
    stream('sparkle', {
      rate: 16,
      size: [18, 44],
      life: [0.9, 1.6],
      radius: 125,
      edge: true,
      speed: [-40, 20],
      colors: [lilac.main, pink.main],
    }),
    stream('stars', {
      rate: 4,
      size: [16, 30],
      life: [1, 1.7],
      radius: 120,
      edge: true,
      speed: [10, 40],
      turn: ALL_ROUND,
      spin: [-90, 90],
      grow: TWINKLE,
    }),
    shine('ring', { size: 300, life: 1.8, colors: lilac.main, opacity: 0.7 }),
  ),
} satisfies Effects;
