/** The colours of each house. Every plaything can be drawn in all of them. */
import { type Tone, tones } from '../kit/theme/color';

export interface Theme {
  /** Cushions, curtains and lacquer. */
  readonly cloth: Tone;
  /** For what should stand out from it: buttons, ribbons, the second stripe. */
  readonly trim: Tone;
  /** Legs, frames and boards. */
  readonly wood: Tone;
  /** The wall behind everything; paler than the things in front of it. */
  readonly wall: Tone;
}

const { pink, lilac, gold, mint, sky, rose, peach } = tones;
const honey: Tone = { light: '#ffeacb', main: '#f7cc9b', deep: '#e2a673', line: '#a5653f' };
const birch: Tone = { light: '#fffaf0', main: '#fbe9d0', deep: '#eac9a4', line: '#a9784e' };
export const walnut: Tone = { light: '#f6cda8', main: '#dca27a', deep: '#bd7d5a', line: '#85492f' };
const white: Tone = { light: '#ffffff', main: '#fbf3ff', deep: '#e3d3f3', line: '#8f75b0' };

/** Plants have their own colours in every house. */
export const leafGreen: Tone = { light: '#d2f5c9', main: '#8fdca4', deep: '#58bd8b', line: '#2f8067' };
export const cream: Tone = { light: '#fffdf5', main: '#fff1d4', deep: '#f8d9a8', line: '#b57c4a' };
export const strawYellow: Tone = { light: '#ffeac0', main: '#f5c987', deep: '#dba062', line: '#97603a' };

const pale = (light: string, main: string, deep: string, line: string): Tone => ({ light, main, deep, line });

export const themes = {
  candy: { cloth: pink, trim: mint, wood: white, wall: pale('#fff4fa', '#ffe3f0', '#ffc9e1', '#d6779f') },
  sea: { cloth: sky, trim: peach, wood: birch, wall: pale('#f0faff', '#d8effc', '#b5dcf5', '#6b9cc4') },
  meadow: { cloth: mint, trim: gold, wood: honey, wall: pale('#fbfff2', '#e9f8dc', '#cdebbd', '#83ab78') },
  moon: { cloth: lilac, trim: gold, wood: white, wall: pale('#f6f1ff', '#e5dbfb', '#cdbdf3', '#8a74bd') },
  berry: { cloth: rose, trim: lilac, wood: honey, wall: pale('#fff5f2', '#ffe2de', '#fcc6c6', '#c97a86') },
  sun: { cloth: gold, trim: sky, wood: walnut, wall: pale('#fffdf0', '#fff3cf', '#fde3a2', '#c59a56') },
  peach: { cloth: peach, trim: rose, wood: birch, wall: pale('#fff8f0', '#ffebd8', '#ffd6b5', '#c98d62') },
} as const satisfies Record<string, Theme>;
export type ThemeName = keyof typeof themes;
