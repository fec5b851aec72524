/** The colours of the doll's eyes, from the top lid down. */
import type { EyeColors } from '../face/eyes';

const colors = (top: string, middle: string, low: string, glow: string, ring: string, pupil: string): EyeColors => ({
  top,
  middle,
  low,
  glow,
  ring,
  pupil,
});

export const eyeColors = {
  violet: colors('#3b2a8c', '#7a6be8', '#a8e4ff', '#bdf3ff', '#2c1f66', '#21144d'),
  aqua: colors('#0d5a8c', '#25b6d2', '#b6ffe6', '#d8fff0', '#0b3f66', '#072c4d'),
  green: colors('#1f6a3c', '#58b84e', '#eaf78a', '#f7ffc0', '#184a2c', '#0e331e'),
  rose: colors('#8c1f5c', '#e85a9a', '#ffd0c0', '#ffe8d8', '#66143f', '#4a0c2c'),
  honey: colors('#8c4a1c', '#e09a3c', '#fff0a0', '#fff8d0', '#5c2c10', '#3c1c0c'),
  cocoa: colors('#4a2820', '#945c40', '#f0bc8c', '#ffe0c0', '#341a14', '#24100c'),
  ice: colors('#4c74b8', '#94c4f0', '#f0fcff', '#ffffff', '#34548c', '#243c6c'),
  ruby: colors('#8a3040', '#dc6468', '#ffc89c', '#ffe6c8', '#5c1c28', '#401018'),
  night: colors('#1c2060', '#4450c0', '#d0a0ff', '#f0d8ff', '#141848', '#0c1030'),
} satisfies Record<string, EyeColors>;
