/** Texts as pictures: fat letters with a shadow, a dark and a white outline, and a light on their top half. */
import { palette, type Tone } from '../kit/theme/color';
import { type Attributes, at, blur, downFrom, group } from './svg';

const FONT = 'font-family="ZCOOL KuaiLe" text-anchor="middle" stroke-linejoin="round"';

/** Chinese punctuation fills only the left of its square, and a text that ends with it would stand too far left. */
const narrow = (words: string) => words.replaceAll('？', '?').replaceAll('！', '!');

/** Draws a text. The middle of its baseline is at x, y. */
export function letters(words: string, x: number, y: number, size: number, tone: Tone, turn = 0): string {
  const small = size < 60; // small characters need open strokes
  const write = (color: string, outline: number, dy = 0) =>
    `<text x="0" y="${dy}" ${FONT} font-size="${size}" fill="${color}" stroke="${color}" stroke-width="${size * outline}">${narrow(words)}</text>`;
  return at(
    x,
    y,
    1,
    turn,
    group({ opacity: 0.4, filter: blur(size * 0.04) }, write(palette.shadow, 0.26, size * 0.1)),
    write(tone.line, small ? 0.32 : 0.3),
    write('#fff', 0.2),
    small ? '' : write(tone.deep, 0.055),
    write(
      downFrom(-size * 0.85, size * 0.12, ...(small ? [tone.deep, tone.line] : [tone.light, tone.main, tone.deep])),
      0,
    ),
  );
}

/** Plain text in the title font. It starts at x, or has its middle there if `anchor` is "middle". */
export const words = (text: string, x: number, y: number, size: number, fill: string = palette.ink, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-family="ZCOOL KuaiLe" font-size="${size}" fill="${fill}" text-anchor="${anchor}">${text}</text>`;

/** Chubby digits or Latin letters. The middle of their baseline is at x, y. */
export const digits = (text: string | number, x: number, y: number, size: number, look: Attributes) =>
  group(
    { 'font-family': 'Baloo 2', 'font-weight': 800, 'font-size': size, 'text-anchor': 'middle', ...look },
    `<text x="${x}" y="${y}">${text}</text>`,
  );
