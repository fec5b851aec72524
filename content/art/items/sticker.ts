/**
 * The style of all item pictures: flat colours, a sharp light on the top left edge, a sharp lilac shade on the bottom
 * right, a plum outline, a white border and a soft shadow.
 */
import type { Picture } from '../picture';
import { at, each, effect, group } from '../svg';

/** Something drawn around 0, 0 in a box of 100. */
export type Drawing = () => string;

const MARGIN = 14;

/** Makes a sticker from a drawing. A badge is a smaller sticker on its bottom right corner. */
export const sticker = (path: string, drawing: Drawing, size = 96, badge?: Drawing): Picture => ({
  path,
  width: size,
  height: size,
  draw: () =>
    at(
      size / 2,
      size / 2,
      size / (100 + 2 * MARGIN),
      0,
      group({ filter: stickerFilter() }, drawing()),
      badge ? stuck(badge, 32, 30, 44) : '',
    ),
});

/** A drawing in the style of a sticker, around x, y. */
export const stuck = (drawing: Drawing, x: number, y: number, size: number, turn = 0) =>
  at(x, y, size / 100, turn, group({ filter: stickerFilter() }, drawing()));

/** A shape made thicker: its alpha, blurred and then steep again. */
const thicker = (deviation: number, slope: number, result: string) =>
  `<feGaussianBlur in="SourceAlpha" stdDeviation="${deviation}"/><feComponentTransfer result="${result}">` +
  `<feFuncA type="linear" slope="${slope}" intercept="-0.55"/></feComponentTransfer>`;

const fill = (color: string, opacity: number, shape: string, result: string) =>
  `<feFlood flood-color="${color}" flood-opacity="${opacity}"/>` +
  `<feComposite in2="${shape}" operator="in" result="${result}"/>`;

/** The edge that stays free if the shape covers itself, moved by dx, dy. */
const crescent = (dx: number, dy: number, result: string) =>
  `<feOffset in="SourceAlpha" dx="${dx}" dy="${dy}" result="moved-${result}"/>` +
  `<feComposite in="SourceAlpha" in2="moved-${result}" operator="out" result="${result}"/>`;

const layers = ['shadow', 'paper', 'line', 'SourceGraphic', 'shade', 'light'];

export const stickerFilter = () =>
  effect('sticker', (id) =>
    [
      `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB">`,
      crescent(-3.4, -4.7, 'low'),
      fill('#7a4bb0', 0.26, 'low', 'shade'),
      crescent(2.3, 3, 'high'),
      fill('#ffffff', 0.6, 'high', 'light'),
      thicker(1.56, 9, 'line-shape'),
      fill('#8e3f78', 1, 'line-shape', 'line'),
      thicker(3.9, 16, 'paper-shape'),
      fill('#ffffff', 1, 'paper-shape', 'paper'),
      '<feGaussianBlur in="paper-shape" stdDeviation="2.2"/><feOffset dy="4" result="drop"/>',
      fill('#6a4ab0', 0.42, 'drop', 'shadow'),
      `<feMerge>${each(layers, (name) => `<feMergeNode in="${name}"/>`)}</feMerge></filter>`,
    ].join(''),
  );
