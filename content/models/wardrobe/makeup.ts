/** Makeup: pictures on the layers of her face. */
import { blush, type BlushStyle, type LipStyle, lips, type Pattern, pattern } from '../face/cheeksAndLips';
import {
  type BrowForm,
  brow,
  type EyeColours,
  type EyeShadowStyle,
  eyeShadow,
  iris,
  type LashStyle,
  lashes,
  type Pupil,
} from '../face/eyes';
import type { Drawing } from '../file/pictures';
import { NO_PICTURE } from './nothing';
import { onFace, type Style, type Wear, worth } from './wear';

export interface Makeup extends Wear {
  readonly drawing: Drawing;
}

type Price = readonly [item: string, count: number];
const coins = (count: number): Price => ['1001', count];
const diamonds = (count: number): Price => ['1000', count];

/** Type, layer and the first digits of the ids. */
const kinds = {
  brows: [0, 'brows'],
  lashes: [1, 'lashes'],
  eyeShadow: [2, 'eyeShadow'],
  eyes: [3, 'iris'],
  blush: [4, 'blush'],
  lips: [5, 'lips'],
  pattern: [6, 'pattern'],
} as const;

const makeup = (
  kind: keyof typeof kinds,
  id: string,
  name: string,
  drawing: Drawing,
  [stars, first, second]: readonly [number, Style, Style],
  price?: Price,
): Makeup => {
  const [type, layer] = kinds[kind];
  const views = [onFace(layer, `makeup_${id}`)];
  // Whoever wore more there leaves it behind unless the next one brings its own.
  if (kind === 'eyes') views.push(onFace('sparkles', 'no_sparkles', NO_PICTURE));
  return { id, name, type, views, drawing, more: worth(stars, first, second, price) };
};

const eyeColours = {
  violet: { top: '#3b2a8c', middle: '#7a6be8', low: '#a8e4ff', glow: '#bdf3ff', ring: '#2c1f66', pupil: '#21144d' },
  aqua: { top: '#0d5a8c', middle: '#25b6d2', low: '#b6ffe6', glow: '#d8fff0', ring: '#0b3f66', pupil: '#072c4d' },
  green: { top: '#1f6a3c', middle: '#58b84e', low: '#eaf78a', glow: '#f7ffc0', ring: '#184a2c', pupil: '#0e331e' },
  rose: { top: '#8c1f5c', middle: '#e85a9a', low: '#ffd0c0', glow: '#ffe8d8', ring: '#66143f', pupil: '#4a0c2c' },
} satisfies Record<string, EyeColours>;

const brows = (id: string, name: string, form: BrowForm, colour: string, look: readonly [number, Style, Style], price?: Price) =>
  makeup('brows', id, name, brow(form, colour), look, price);
const lash = (id: string, name: string, style: LashStyle, look: readonly [number, Style, Style], price?: Price) =>
  makeup('lashes', id, name, lashes(style), look, price);
const shadow = (id: string, name: string, style: EyeShadowStyle, look: readonly [number, Style, Style], price?: Price) =>
  makeup('eyeShadow', id, name, eyeShadow(style), look, price);
const eyes = (id: string, name: string, colours: EyeColours, pupil: Pupil, look: readonly [number, Style, Style], price?: Price) =>
  makeup('eyes', id, name, iris(colours, pupil), look, price);
const cheeks = (id: string, name: string, style: BlushStyle, look: readonly [number, Style, Style], price?: Price) =>
  makeup('blush', id, name, blush(style), look, price);
const mouth = (id: string, name: string, style: LipStyle, look: readonly [number, Style, Style], price?: Price) =>
  makeup('lips', id, name, lips(style), look, price);
const paint = (id: string, name: string, form: Pattern, a: string, b: string, look: readonly [number, Style, Style], price?: Price) =>
  makeup('pattern', id, name, pattern(form, a, b), look, price);

export const makeupParts: readonly Makeup[] = [
  brows('18001', '柔雾眉', 'soft', '#b06a72', [1, 'fresh', 'elegant']),
  lash('20001', '自然睫毛', {}, [1, 'fresh', 'cute']),
  shadow('19001', '樱粉眼影', { colours: ['#f7a3c2', '#c58be8'] }, [1, 'sweet', 'dreamy']),
  eyes('21001', '紫罗兰之瞳', eyeColours.violet, 'round', [1, 'dreamy', 'elegant']),
  cheeks('22001', '蜜桃腮红', { colour: '#ff8f9c' }, [1, 'cute', 'sweet']),
  mouth('23001', '蔷薇唇色', { colour: '#f27f93', deep: '#d4566f' }, [1, 'sweet', 'elegant']),
  paint('24001', '爱心贴', 'hearts', '#ff5f95', '#ffa3c4', [2, 'sweet', 'cute'], coins(300)),
];
void diamonds;
