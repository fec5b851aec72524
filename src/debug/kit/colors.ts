/** The colours that the colour selector offers. */
import { Mathf } from '../../core/tools/Mathf';
import { toLayaColor } from '../../core/tools/texts';

/** Channels range from 0 to 255. Only a typed colour has an alpha. */
export interface PickedColor {
  readonly r: number;
  readonly g: number;
  readonly b: number;
  readonly a?: number;
}

/** The width and height of the square, and the height of the strip. */
export const SIDE = 200;

/** The hues of the strip from top to bottom: red, yellow, green, cyan, blue, magenta and red again. */
const STOPS = [
  { r: 255, g: 0, b: 0 },
  { r: 255, g: 255, b: 0 },
  { r: 0, g: 255, b: 0 },
  { r: 0, g: 255, b: 255 },
  { r: 0, g: 0, b: 255 },
  { r: 255, g: 0, b: 255 },
  { r: 255, g: 0, b: 0 },
];

const NOTHING: PickedColor = { r: 0, g: 0, b: 0, a: 0 };

function mix(from: PickedColor, to: PickedColor, share: number, light = 1): PickedColor {
  const channel = (name: 'r' | 'g' | 'b') => Math.floor(Mathf.lerp(from[name], to[name], share) * light);
  return { r: channel('r'), g: channel('g'), b: channel('b') };
}

/** The hue at a height of the strip. There is none outside the strip. */
export function hueAt(y: number): PickedColor {
  if (y < 0 || y > SIDE) return NOTHING;
  const place = (y / SIDE) * (STOPS.length - 1);
  const next = Math.max(1, Math.ceil(place));
  return mix(STOPS[next - 1]!, STOPS[next]!, place - (next - 1));
}

/** The colour at a point of the square: white at the top left, the hue at the top right, black along the bottom. */
export function shadeAt(x: number, y: number, hue: PickedColor): PickedColor {
  return mix({ r: 255, g: 255, b: 255 }, hue, x / SIDE, 1 - y / SIDE);
}

/** Reads "ff8000", "#ff8000" or the same with an alpha. Returns null for anything else. */
export function parseColor(text: string): PickedColor | null {
  const color = /^#?[\da-f]+$/i.test(text) ? toLayaColor(text) : null;
  if (!color) return null;
  const channel = (share: number) => Math.round(share * 255);
  return { r: channel(color.x), g: channel(color.y), b: channel(color.z), a: channel(color.w) };
}
