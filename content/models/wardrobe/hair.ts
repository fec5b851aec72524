/** Hairstyles, each in some colours. */
import type { HairColours } from '../hair/colour';
import { hairRoute, tailRoute } from './swing';
import { hair as hairSurface, line } from '../file/surfaces';
import { type ModelView, onFace, type PictureView, type Style, type Swing, type Wear, worth } from './wear';

interface Dye extends HairColours {
  /** Tints the picture where no light falls, and round the edges. */
  readonly shadow: string;
  readonly edge: string;
}
export const dyes = {
  blonde: { root: '#f3b85c', middle: '#ffd27a', tip: '#ffe7ac', line: '#e6a154', light: '#fff0c8', ring: '#fff8d8', shadow: '#f2bc9a', edge: '#c07c56' },
  pink: { root: '#ef7fae', middle: '#ffa6c9', tip: '#d9b4ff', line: '#d85f97', light: '#ffd6e8', ring: '#fff0f8', shadow: '#e2a0c0', edge: '#a8507c' },
  lilac: { root: '#9a7be0', middle: '#bda2f5', tip: '#8fd8f5', line: '#7a5cc8', light: '#e2d4ff', ring: '#f6f0ff', shadow: '#b79be0', edge: '#6a56a8' },
  brown: { root: '#8a4b3a', middle: '#b5694c', tip: '#e09a6a', line: '#6e372c', light: '#d99a74', ring: '#f2c49c', shadow: '#c8949c', edge: '#7a4a44' },
} satisfies Record<string, Dye>;
export type DyeName = keyof typeof dyes;

const hanging: Swing = { route: hairRoute, reach: 0.03 };
const tied: Swing = { route: tailRoute, reach: 0.035 };
/** How they swing, if they do. */
export const hairstyles = {
  long: hanging,
  straight: hanging,
  curls: hanging,
  tails: tied,
  braids: tied,
  buns: tied,
  ponytail: tied,
  bob: undefined,
  short: undefined,
} satisfies Record<string, Swing | undefined>;
export type Hairstyle = keyof typeof hairstyles;

export const hairFile = (style: Hairstyle) => `res/model/hair/${style}.lh`;
export const dyePicture = (dye: DyeName) => `res/texture/hair/${dye}.webp`;
export const hairShadow = (style: Hairstyle) => `res/texture/hair/${style}_shadow.webp`;
/** The files themselves are blonde. */
export const FILE_DYE: DyeName = 'blonde';

function hairstyle(id: string, name: string, style: Hairstyle, dye: DyeName, stars: number, first: Style, second: Style, price?: readonly [string, number]): Wear {
  const model: ModelView = {
    id: `hair_${style}_${dye}`,
    file: hairFile(style),
    surfaces: [hairSurface(dyes[dye].shadow), line(dyes[dye].edge)],
    swing: hairstyles[style],
  };
  const pictures = [0, 1].map((slot): PictureView => ({ id: `${model.id}_${slot}`, picture: dyePicture(dye), on: model.id, slot }));
  return {
    id,
    name,
    type: 8,
    views: [model, ...(dye === FILE_DYE ? [] : pictures), onFace('hairShadow', `hair_${style}_shadow`, hairShadow(style))],
    more: worth(stars, first, second, price),
  };
}

export const hairParts: readonly Wear[] = [
  hairstyle('11001', '蜜糖长发', 'long', 'blonde', 1, 'elegant', 'sweet'),
  hairstyle('11002', '樱雾长发', 'long', 'pink', 2, 'dreamy', 'sweet', ['1001', 1200]),
  hairstyle('11003', 'x', 'straight', 'brown', 1, 'elegant', 'sweet'),
  hairstyle('11004', 'x', 'curls', 'blonde', 1, 'elegant', 'sweet'),
  hairstyle('11005', 'x', 'tails', 'pink', 1, 'elegant', 'sweet'),
  hairstyle('11006', 'x', 'braids', 'lilac', 1, 'elegant', 'sweet'),
  hairstyle('11007', 'x', 'buns', 'brown', 1, 'elegant', 'sweet'),
  hairstyle('11008', 'x', 'ponytail', 'blonde', 1, 'elegant', 'sweet'),
  hairstyle('11009', 'x', 'bob', 'pink', 1, 'elegant', 'sweet'),
  hairstyle('11010', 'x', 'short', 'lilac', 1, 'elegant', 'sweet'),
];
