/**
 * The round mirror that five coloured locks keep closed: the seal over its glass, and for each lock its key and its
 * end.
 */
import type { ModelFile } from '../../src/platform/files3d/write';
import { type ToneName, tones } from '../kit/theme/color';
import { namesOf } from '../pipeline/namesOf';
import { ALL_ROUND, burst, type Effects, enlargedBy, flash, GLITTER, STEADY, shine, stream } from './kit';

/** The words for the colours in the effects' names. */
const LOCKS = { green: 'mint', blue: 'sky', yellow: 'gold', purple: 'lilac', red: 'rose' } satisfies Record<
  string,
  ToneName
>;
type Color = keyof typeof LOCKS;
const colors = namesOf(LOCKS);

/** The panel enlarges the seal and the locks by these factors. */
const onSeal = enlargedBy(2.5);
const onLock = enlargedBy(3.3);

const lock = (color: Color) => {
  const { light, main } = tones[LOCKS[color]];
  return onLock(
    shine('glow', { size: 170, life: 1.7, colors: main, opacity: 0.75 }),
    shine(`lock_${color}`, { size: 106, life: 1.7, grow: [0, 0.97, 0.5, 1.04, 1, 0.97] }),
    stream('sparkle', { rate: 5, size: [14, 34], radius: 50, colors: ['#ffffff', light] }),
  );
};
/** A key of light comes to the lock, and turns in it. */
const unlocking = (color: Color) => {
  const { light, main } = tones[LOCKS[color]];
  return onLock(
    stream('sparkle', {
      rate: 60,
      seconds: 0.7,
      size: [16, 40],
      life: [0.3, 0.4],
      radius: 150,
      edge: true,
      speed: [-430, -330],
      colors: ['#ffffff', light],
    }),
    flash('glow', { size: 230, life: 1.1, colors: main, fade: [0, 0, 0.5, 0.9, 1, 1] }),
    flash('key', {
      size: 132,
      life: 1.1,
      grow: [0, 2.2, 0.25, 1, 1, 0.92],
      spin: 150,
      fade: [0, 0, 0.2, 1, 1, 1],
    }),
  );
};
const boom = (color: Color) => {
  const { light, main } = tones[LOCKS[color]];
  const flight = { drag: 2.4, turn: ALL_ROUND, spin: [-180, 180] } as const;
  return onLock(
    flash('glow', { size: 420, life: 0.5, colors: light }),
    flash('ring', { size: 380, life: 0.6, colors: light }),
    burst('sparkle', {
      count: 40,
      size: [18, 52],
      life: [0.6, 1.2],
      speed: [120, 620],
      drag: 2.4,
      colors: GLITTER,
    }),
    burst('star', {
      ...flight,
      count: 16,
      size: [20, 38],
      life: [0.8, 1.3],
      speed: [200, 520],
      colors: [main, tones.gold.light],
    }),
    burst('petals', {
      ...flight,
      count: 18,
      size: [22, 40],
      life: [1, 1.7],
      speed: [120, 420],
      gravity: 190,
    }),
  );
};

const named = (make: (color: Color) => ModelFile, name: (color: Color) => string): Effects =>
  Object.fromEntries(colors.map((color) => [name(color), make(color)]));

export default {
  e_jingzi_fz: onSeal(
    shine('seal', {
      size: 430,
      at: [0, -17],
      life: 26,
      spin: -14,
      opacity: 0.9,
      grow: STEADY,
    }),
    stream('sparkle', {
      rate: 12,
      size: [14, 40],
      radius: 190,
      at: [0, -17],
      colors: GLITTER,
    }),
  ),
  ...named(lock, (color) => `e_jingzi_suo_${color}`),
  ...named(unlocking, (color) => `e_jingzi_trail_${color}`),
  // The purple one has no colour in its name.
  ...named(boom, (color) => (color === 'purple' ? 'e_jingzi_once_boom' : `e_jingzi_once_boom_${color}`)),
} satisfies Effects;
