/** What the doll wears, and its rows in the tables. This folder only lists: it builds nothing. */

import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import type { MaterialInfo } from '../../../src/render/materials/MaterialInfo';
import { ITEM_TYPE, type ItemRow, WEAR_KIND } from '../../../src/tables/items';
import type { ModelRow } from '../../../src/tables/looks';
import { type FaceLayerName, slotOf } from '../face/layers';

/** A 3D model. Several may share a file and differ in how it is drawn. */
export interface ModelView {
  readonly id: string;
  readonly file: string;
  /** The surface of each slot of the model's mesh. */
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
  /** The fraction of the way that a bone catches up in each frame. */
  readonly follow?: number;
  /** How many metres it may stay behind. */
  readonly reach?: number;
  readonly weight?: number;
  /** Spheres that it does not touch: at the top, middle and bottom part of the thighs. */
  readonly spheres?: readonly [number, number, number];
}

export interface Wear {
  readonly id: string;
  readonly name: string;
  readonly type: number;
  readonly views: readonly View[];
  readonly more: Partial<ItemRow>;
  /** The piece and its colour, for a part that can have many colours. */
  readonly look?: { readonly piece: string; readonly colour: string };
}

/** The first digits of the ids, by part type. */
const ID_STARTS = [18, 20, 19, 21, 22, 23, 24, 14, 11, 25, 15, 17, 12, 10, 13, 16];
export const idOf = (type: number, number: number) => `${ID_STARTS[type]}${String(number).padStart(3, '0')}`;

export const onFace = (layer: FaceLayerName, id: string, picture = `res/texture/face/${id}.webp`): PictureView => ({
  id,
  picture,
  on: 'face',
  slot: slotOf(layer),
});

/** Styles, in the order of the tags: from 1, cute, to 8, classical. */
export const styles = ['cute', 'elegant', 'fresh', 'cool', 'dreamy', 'lively', 'sweet', 'classical'] as const;
export type Style = (typeof styles)[number];

/** How good a part is for a style: for its first style, its second, and all others. */
const weights = (stars: number, first: Style, second: Style) =>
  styles.map((style) => (style === first ? 4 + stars * 2 : style === second ? 2 + stars : 1 + Math.floor(stars / 2)));

// These are the ids of `CURRENCY`. Importing them would rebuild the models after every change to the item tables' code.
const COINS = '1001';
const DIAMONDS = '1000';
/** The price in coins of a dress, by its stars. */
const COIN_PRICES = [0, 800, 2000, 4000];
const COSTLY_TYPES: readonly number[] = [PART_TYPE.hair, PART_TYPE.wings, PART_TYPE.heldInHand];

/** What a part costs, as a fraction of the price of a dress with as many stars. */
function priceShare(type: number): number {
  if (type === PART_TYPE.dress) return 1;
  if (COSTLY_TYPES.includes(type)) return 0.8;
  const isMakeup = type <= PART_TYPE.sticker;
  return isMakeup ? 0.4 : 0.6;
}

/** Hair and dresses cost most, makeup least; parts with many stars cost diamonds. */
export function price(type: number, stars: number): readonly [item: string, count: number] {
  const share = priceShare(type);
  const [item, full] = stars > 3 ? [DIAMONDS, stars > 4 ? 80 : 40] : [COINS, COIN_PRICES[stars]!];
  const step = item === COINS ? 50 : 5;
  return [item!, Math.round((full * share) / step) * step];
}

/** The usual columns of a part: its scores and its price; a part that is never sold has none. */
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
