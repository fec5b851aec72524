/** What the doll wears, and the rows that the tables hold for it. This folder only lists: nothing is built from here. */

import type { MaterialInfo } from '../../../src/render/materials/MaterialInfo';
import { ITEM_TYPE, type ItemRow, WEAR_KIND } from '../../../src/tables/items';
import type { ModelRow } from '../../../src/tables/looks';
import { type FaceLayerName, slotOf } from '../face/layers';

/** A 3D model. Several may share a file and differ in how it is drawn. */
export interface ModelView {
  readonly id: string;
  readonly file: string;
  /** Of each slot of its mesh. */
  readonly surfaces: readonly MaterialInfo[];
  readonly attachNode?: string;
  readonly swing?: Swing;
}
/** A picture on a slot of the face or of another model. */
export interface PictureView {
  readonly id: string;
  readonly picture: string;
  readonly on: string;
  readonly slot: number;
}
export type View = ModelView | PictureView;

/** Bones that swing below a node. */
export interface Swing {
  readonly route: string;
  /** Share of the way that a bone catches up in each frame. */
  readonly follow?: number;
  /** Metres that it may stay behind. */
  readonly reach?: number;
  readonly weight?: number;
  /** Spheres that it keeps away from: at the thighs' upper, middle and lower part. */
  readonly spheres?: readonly [number, number, number];
}

export interface Wear {
  readonly id: string;
  readonly name: string;
  readonly type: number;
  readonly views: readonly View[];
  readonly more: Partial<ItemRow>;
  /** Of a piece that may come in many colours. */
  readonly look?: { readonly piece: string; readonly colour: string };
}

/** First digits of the ids, by part type. */
const ID_STARTS = [18, 20, 19, 21, 22, 23, 24, 14, 11, 25, 15, 17, 12, 10, 13, 16];
export const idOf = (type: number, number: number) => `${ID_STARTS[type]}${String(number).padStart(3, '0')}`;

export const onFace = (layer: FaceLayerName, id: string, picture = `res/texture/face/${id}.webp`): PictureView => ({
  id,
  picture,
  on: 'face',
  slot: slotOf(layer),
});

/** Styles, in the order of the tags: 1 cute to 8 classical. */
export const styles = ['cute', 'elegant', 'fresh', 'cool', 'dreamy', 'lively', 'sweet', 'classical'] as const;
export type Style = (typeof styles)[number];

/** How well a part does for a style: with its first style, its second, and for all others. */
const weights = (stars: number, first: Style, second: Style) =>
  styles.map((style) => (style === first ? 4 + stars * 2 : style === second ? 2 + stars : 1 + Math.floor(stars / 2)));

const [COINS, DIAMONDS] = ['1001', '1000'];
/** Hair and dresses cost most, makeup least; what has many stars is paid for in diamonds. */
export function price(type: number, stars: number): readonly [item: string, count: number] {
  const share = type === 12 ? 1 : type === 8 || type === 13 || type === 15 ? 0.8 : type < 7 ? 0.4 : 0.6;
  const [item, full] = stars > 3 ? [DIAMONDS, stars > 4 ? 80 : 40] : [COINS, [0, 500, 1200, 2500][stars]!];
  const step = item === COINS ? 50 : 5;
  return [item!, Math.round((full * share) / step) * step];
}

/** The usual columns of a part: how it scores and what it costs; nothing for what is never sold. */
export function worth(
  stars: number,
  first: Style,
  second: Style,
  price?: readonly [item: string, count: number],
): Partial<ItemRow> {
  return {
    quality: stars,
    num0: styles.indexOf(first) + 1,
    num1: styles.indexOf(second) + 1,
    it: weights(stars, first, second),
    ...(price && { costItem: price[0], costCount: price[1] }),
  };
}

export const itemRow = ({ id, name, type, views, more }: Wear): ItemRow => ({
  id,
  name,
  icon: `res/icon/part/${id}.png`,
  type: ITEM_TYPE.wear,
  subType: WEAR_KIND.part,
  gid: type,
  viewList: views.map((view) => view.id),
  ...more,
});

export const modelRow = (view: View): ModelRow =>
  'file' in view
    ? { id: view.id, type: 0, resPath: view.file, attachNode: view.attachNode }
    : { id: view.id, type: 1, resPath: view.picture, modelId: view.on, matIndex: view.slot };
