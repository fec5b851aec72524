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
  /** How many metres it may stay behind. */
  readonly reach: number;
  /** Spheres that it does not touch: at the top, middle and bottom part of the thighs. */
  readonly spheres?: readonly [number, number, number];
}

export interface Wear {
  readonly id: string;
  readonly name: string;
  readonly type: number;
  readonly views: readonly View[];
  readonly more: Partial<ItemRow>;
  /** How good it is, if it belongs to no set. Those of a set are rated in `cfg/item_db/worth.ts`. */
  readonly rating?: readonly [stars: number, first: Style, second: Style];
  /** The piece and its colour, for a part that can have many colours. */
  readonly look?: { readonly piece: string; readonly color: string };
}

/** The first digits of the ids: 12004 is the dress of set 4. */
const ID_STARTS: Readonly<Record<number, number>> = {
  [PART_TYPE.wings]: 10,
  [PART_TYPE.hair]: 11,
  [PART_TYPE.dress]: 12,
  [PART_TYPE.shoes]: 13,
  [PART_TYPE.headdress]: 14,
  [PART_TYPE.necklace]: 15,
  [PART_TYPE.heldInHand]: 16,
  [PART_TYPE.gloves]: 17,
  [PART_TYPE.eyebrows]: 18,
  [PART_TYPE.eyeShadow]: 19,
  [PART_TYPE.lashes]: 20,
  [PART_TYPE.lenses]: 21,
  [PART_TYPE.blush]: 22,
  [PART_TYPE.lips]: 23,
  [PART_TYPE.sticker]: 24,
  [PART_TYPE.earrings]: 25,
};
export const idOf = (type: number, number: number) => `${ID_STARTS[type]}${String(number).padStart(3, '0')}`;
export const isOfType = (id: string, type: number) => id.startsWith(`${ID_STARTS[type]}`);

export const onFace = (layer: FaceLayerName, id: string, picture = `res/texture/face/${id}.webp`): PictureView => ({
  id,
  picture,
  on: 'face',
  slot: slotOf(layer),
});

/** The ids of its models. */
export const modelsOf = ({ views }: Wear) => views.flatMap((view) => ('file' in view ? view.id : []));

/** Styles, in the order of the tags: from 1, cute, to 8, classical. */
export const styles = ['cute', 'elegant', 'fresh', 'cool', 'dreamy', 'lively', 'sweet', 'classical'] as const;
export type Style = (typeof styles)[number];
export const tagOf = (style: Style) => styles.indexOf(style) + 1;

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
