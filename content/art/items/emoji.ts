/** Pictures of the icon set "Fluent Emoji Flat" (MIT), repainted in our palette. */
import { readFileSync } from 'node:fs';
import { channelsOf, hexOf } from '../../kit/theme/color';
import { lazily } from '../../pipeline/lazily';
import { at } from '../svg';
import type { Drawing } from './sticker';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
}
const iconSet = lazily(
  () => JSON.parse(readFileSync('node_modules/@iconify-json/fluent-emoji-flat/icons.json', 'utf8')) as IconSet,
);

/**
 * A drawing from the icon set. `grey` is the hue that replaces its grey, violet by default; `turn` changes all other
 * hues.
 */
export const emoji =
  (name: string, { grey, turn = 0 }: { grey?: number; turn?: number } = {}): Drawing =>
  () => {
    const icon = iconSet().icons[name];
    if (!icon) throw new Error(`The icon set has no "${name}"`);
    const body = icon.body
      .replace(/fill="white"/g, 'fill="#ffffff"')
      .replace(/#[0-9a-fA-F]{6}\b|#[0-9a-fA-F]{3}\b/g, (hex) => repaint(hex, turn, grey));
    return at(-50, -50, 100 / 32, 0, body);
  };

type HSL = [hue: number, saturation: number, lightness: number];

/** What each hue of the set becomes: reds turn to rose, oranges to gold, greens to mint, blues to periwinkle. */
const HUES: readonly (readonly [from: number, to: number])[] = [
  [0, -12],
  [20, 14],
  [36, 42],
  [50, 46],
  [75, 110],
  [120, 155],
  [165, 170],
  [200, 208],
  [225, 230],
  [260, 260],
  [290, 290],
  [320, 328],
  [345, 338],
  [360, 348],
];

function moveHue(hue: number): number {
  const next = HUES.findIndex(([from]) => hue < from);
  const [from, a] = HUES[next - 1]!;
  const [to, b] = HUES[next]!;
  return (a + ((b - a) * (hue - from)) / (to - from) + 360) % 360;
}

function repaint(hex: string, turn: number, grey?: number): string {
  const [h, s, l] = toHsl(hex);
  if (s < 0.15) {
    if (l > 0.93) return '#ffffff';
    return toHex(grey === undefined ? [268, 0.2 + 0.3 * (1 - l), 0.38 + 0.57 * l] : [grey, 0.85, 0.52 + 0.42 * l]);
  }
  const hue = (moveHue(h) + turn) % 360;
  const isDark = l < 0.3;
  const isGolden = hue > 28 && hue < 60 && !isDark;
  if (isGolden) return toHex([hue, 1, 0.36 + 0.56 * l]);
  // Greens and turquoises would be too bright for the palette.
  const isGreen = hue > 90 && hue < 200;
  return toHex([hue, s * (isDark || isGreen ? 0.6 : 0.95), Math.min(0.95, 0.38 + 0.59 * l)]);
}

function toHsl(hex: string): HSL {
  const long = hex.length === 4 ? hex.replace(/\w/g, '$&$&') : hex;
  const [r, g, b] = channelsOf(long).map((channel) => channel / 255) as [number, number, number];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const delta = max - min;
  const l = (max + min) / 2;
  if (delta === 0) return [0, 0, l];
  const hue = max === r ? ((g - b) / delta + 6) % 6 : max === g ? (b - r) / delta + 2 : (r - g) / delta + 4;
  return [hue * 60, delta / (1 - Math.abs(2 * l - 1)), l];
}

function toHex([h, s, l]: HSL): string {
  const channel = (n: number) => {
    const k = (n + h / 30) % 12;
    return 255 * (l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return hexOf([channel(0), channel(8), channel(4)]);
}
