/** The colours of each house. Every plaything can be drawn in all of them. */
import { type Tone, tones } from '../kit/theme/color';
import { toneOf } from '../kit/theme/toneOf';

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
const honey = toneOf('#ffeacb', '#f7cc9b', '#e2a673', '#a5653f');
const birch = toneOf('#fffaf0', '#fbe9d0', '#eac9a4', '#a9784e');
export const walnut = toneOf('#f6cda8', '#dca27a', '#bd7d5a', '#85492f');
const white = toneOf('#ffffff', '#fbf3ff', '#e3d3f3', '#8f75b0');

/** Plants have their own colours in every house. */
export const leafGreen = toneOf('#d2f5c9', '#8fdca4', '#58bd8b', '#2f8067');
export const cream = toneOf('#fffdf5', '#fff1d4', '#f8d9a8', '#b57c4a');
export const strawYellow = toneOf('#ffeac0', '#f5c987', '#dba062', '#97603a');

const all = {
  candy: { cloth: pink, trim: mint, wood: white, wall: toneOf('#fff4fa', '#ffe3f0', '#ffc9e1', '#d6779f') },
  sea: { cloth: sky, trim: peach, wood: birch, wall: toneOf('#f0faff', '#d8effc', '#b5dcf5', '#6b9cc4') },
  meadow: { cloth: mint, trim: gold, wood: honey, wall: toneOf('#fbfff2', '#e9f8dc', '#cdebbd', '#83ab78') },
  moon: { cloth: lilac, trim: gold, wood: white, wall: toneOf('#f6f1ff', '#e5dbfb', '#cdbdf3', '#8a74bd') },
  berry: { cloth: rose, trim: lilac, wood: honey, wall: toneOf('#fff5f2', '#ffe2de', '#fcc6c6', '#c97a86') },
  sun: { cloth: gold, trim: sky, wood: walnut, wall: toneOf('#fffdf0', '#fff3cf', '#fde3a2', '#c59a56') },
  peach: { cloth: peach, trim: rose, wood: birch, wall: toneOf('#fff8f0', '#ffebd8', '#ffd6b5', '#c98d62') },
} satisfies Record<string, Theme>;
export type ThemeName = keyof typeof all;
export const themes: Readonly<Record<ThemeName, Theme>> = all;
