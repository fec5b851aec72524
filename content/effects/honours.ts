/** Praise in the fairy school: red flowers, certificates, and chips that are handed out. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, stream } from './kit';

/**
 * The three tones lend only their light shades; the petals, stars and confetti below name no
 * colours.
 */
const { rose, pink, lilac } = tones;
/**
 * Spread last, so its values would replace a `drag`, `turn` or `spin` written before it in the
 * same options. The sparkle bursts below set their own `drag` of 2 and don't follow a change made
 * here.
 */
const flight = { drag: 2, turn: ALL_ROUND, spin: [-160, 160] } as const;

/**
 * Keys that are whole numbers are listed in ascending order, whatever order they are written in:
 * 117, 185, 262. The certificate lasts longest, as its sparkles start for 4 seconds and live up to
 * 1.1 more.
 */
export default {
  /** A red flower lands in its place. */
  '185': onScreen(
    flash('ring', { size: 150, life: 0.45, colors: [rose.light, pink.light] }),
    burst('petals', { count: [12, 14], size: [16, 30], life: [0.6, 1.1], speed: [120, 260], gravity: 220, ...flight }),
    burst('sparkle', { count: [8, 10], size: [14, 34], life: [0.4, 0.8], speed: [60, 200], drag: 2 }),
  ),
  /** A certificate shines. */
  '117': onScreen(
    flash('glow', { size: 460, life: 0.7, colors: GLITTER }),
    burst('stars', { count: [16, 18], size: [20, 42], life: [0.8, 1.5], speed: [180, 420], gravity: 160, ...flight }),
    burst('confetti', { count: [22, 26], size: [12, 22], life: [1, 1.9], speed: [200, 460], gravity: 300, ...flight }),
    stream('sparkle', {
      rate: 14,
      seconds: 4,
      size: [18, 44],
      life: [0.6, 1.1],
      area: [300, 210, 0],
      speed: [4, 20],
      colors: GLITTER,
    }),
  ),
  /** A chip is offered. */
  '262': onScreen(
    flash('glow', { size: 420, life: 0.7, colors: ['#ffffff', lilac.light] }),
    flash('ring', { size: 340, life: 0.7, colors: [lilac.light, pink.light] }),
    burst('stars', { count: [12, 14], size: [18, 38], life: [0.6, 1.2], speed: [160, 380], ...flight }),
    burst('sparkle', { count: [16, 18], size: [16, 46], life: [0.5, 1.2], speed: [80, 340], drag: 2 }),
  ),
} satisfies Effects;
