/**
 * Comets: a bright head with a ribbon of light and sparks behind it, for anything that code moves across the screen.
 */
import { type Tone, tones } from '../kit/theme/color';
import { type Effects, onScreen, shine, stream, trail } from './kit';

export const comet = ({ light, main, deep }: Tone) => [
  trail({ width: 46, seconds: 0.5, colors: [main, main, deep, deep] }),
  trail({ width: 16, seconds: 0.36, colors: ['#ffffff', '#ffffff', light] }),
  stream('sparkle', { rate: 30, size: [14, 32], speed: [10, 60], radius: 16, left: true, colors: ['#ffffff', main] }),
  shine('glow', { size: 76, life: 0.6, colors: main }),
  shine('sparkle', { size: 58, life: 0.6 }),
];

export default {
  '83_e_trail_green_01': onScreen(...comet(tones.mint)),
} satisfies Effects;
