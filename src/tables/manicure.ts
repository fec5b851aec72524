/** Manicure: nail parts and how they lie on the hand, the shop's customers, steps and suits. */
import { keyed, twoLevel } from './shapes';
import type { DropId, ItemId, LinkNumber, ModelId, NpcId, Order, Picture } from './types';

export type ManicurePartId = LinkNumber<'manicure_part_db'>;
export type ManicurePartTypeId = LinkNumber<'manicure_part_type_db'>;

/** Ids of the part types. */
export const MPartType = {
  SHAPE: 10,
  VARNISH: 20,
  DECAL_BOTTOM: 30,
  DECAL_FRONT: 31,
  NAIL_DECORATION: 40,
  RING: 50,
  HAND_DECORATION: 60,
  WRIST_DECORATION: 70,
  BACKGROUND: 80,
  PET_DECORATION: 90,
  BODY: 99,
} as const;

/** Kind 1 is a picture. */
export type ManicureResource = readonly [kind: number, path: Picture];

/** Where a part's picture lies. Anchors are fractions of a size, y points up. */
export interface ManicurePartLayout {
  x: number;
  y: number;
  /** Anchor of the picture, and of the place it hangs on; both 0: the middle of the hand. */
  apx: number;
  apy: number;
  parentApx: number;
  parentApy: number;
  /** Degrees. */
  rotate: number;
  scaleX: number;
  scaleY: number;
  /** Added to the type's drawing order. */
  order: number;
}

/** Where a nail lies. */
export interface ManicureContainerLayout {
  x: number;
  y: number;
  width: number;
  height: number;
  apx: number;
  apy: number;
  rotate: number;
  normalizeScale: number;
}

/** Slots count from 1. */
export type BySlot<Layout> = Readonly<Record<string, Layout>>;

export interface ManicurePartRow {
  id: ManicurePartId;
  type: ManicurePartTypeId;
  icon: Picture;
  /** Colour on the brush. None: the part is dragged onto the hand. */
  brushIcon?: Picture;
  /** Replaced at loading where "part_special_resources.json" has an entry. */
  resources: readonly ManicureResource[];
  /** Pictures over the first one. */
  effectResources?: readonly ManicureEffect[];
  /** None: not for sale. */
  costItemId?: ItemId;
  costCount?: number;
  bAdGet?: boolean;
  /** Owned from the start. */
  bDefaultOwend?: boolean;
  /** Added at loading: the type's row, and the layouts of "part_layout.json". */
  typeData?: ManicurePartTypeRow;
  layouts?: BySlot<ManicurePartLayout>;
}

export interface ManicureEffect {
  readonly resType: number;
  readonly id: string;
  readonly order: number;
  readonly pos: { readonly x: number; readonly y: number };
  readonly scaleX: number;
  readonly scaleY: number;
  readonly rotate: number;
}

export interface ManicurePartTypeRow {
  id: ManicurePartTypeId;
  name: string;
  slotCount: number;
  /** In every slot from the start; 0 none. */
  defaultId: ManicurePartId | 0;
  /** Slots that stay empty in the game. Becomes a set at loading. */
  banSlotIndexes: readonly number[] | ReadonlySet<number>;
  /** For parts that "part_layout.json" leaves out. */
  defaultLayout?: Partial<ManicurePartLayout>;
  /** Drawing order of each picture of a part. */
  orders: readonly number[];
  /** How near a part must be dropped. */
  hitTestDistance: number;
  /** Filled when a part is shown as a whole. */
  shopDisplaySlotIndexes: readonly number[];
  /** With this a tap in the list is enough. */
  controllerName?: 'ManicureAvatarReplaceController';
  /** Empty slots show where a part can go. */
  bShowHint?: boolean;
  /** Parts fly in and out. */
  bMoveAction?: boolean;
  /** Pictures lie on the nails, take the nail shape's pictures, and are cut to it. */
  bUseShapeContainer?: boolean;
  bUseShapeResources?: boolean;
  bUseClipperParent?: boolean;
  /** All slots use the layout of slot 1. */
  bUseFirstLayout?: boolean;
  /** 1: each picture of a part has a slot's layout. */
  bUseResourceIndexWithLayoutIndex?: 0 | 1;
  /** Scales count from the size of the nail. */
  bUseContainerNormalizeScale?: boolean;
}

/** Hands, by nail shape. */
export interface ManicurePartContainerRow {
  id: ManicurePartId;
  /** Added at loading from "container_layout.json". */
  layouts?: BySlot<ManicureContainerLayout>;
}

/** A nail shape on one finger; the first picture is the mask. */
export interface ManicureShapeRow {
  resources: readonly ManicureResource[];
}

/** Nail models of the 3D doll. */
export interface ManicureModelRow {
  id: number;
  modelId: ModelId;
}

/** Visitors whose wished look the player's character wears afterwards. */
export interface ManicureStageRow {
  id: number;
  npcId: NpcId;
  /** In the order of work. */
  partIds: readonly ManicurePartId[];
  /** Texture of each nail model on the 3D doll, by its model id. */
  modelMaps: Readonly<Record<string, Picture>>;
}

/** Customers of the shop. */
export interface ManicureShopStageRow {
  stageId: number;
  name: string;
  iconUrl: Picture;
  /** The whole figure. */
  textureUrl: Picture;
  /** On her hand when she comes. */
  defaultPartIds: readonly ManicurePartId[];
  dropId?: DropId;
  /** Coins for each part used for the first time. */
  newPartCoinCount: number;
}

/** Steps of work in the shop. */
export interface ManicureShopOperateRow {
  id: number;
  order: Order;
  type: ManicurePartTypeId;
  /** Slots to fill before the next step. */
  needOperateCount: number;
}

export interface ManicureShopSuitRow {
  /** The lottery gives suit "1009". */
  id: string;
  /** Tab. */
  gid: 1 | 2;
  name: string;
  /** Shown on the hand, unless `parts` says exactly what lies where. */
  partIds: readonly ManicurePartId[];
  /** By part type, then by slot. */
  parts?: Readonly<Record<string, BySlot<{ readonly partId: ManicurePartId | null }>>>;
  /** What the player collects. */
  lotteryPartIds: readonly ManicurePartId[];
  diamondCount: number;
}

export const manicureTables = {
  manicure_part_db: keyed<ManicurePartRow, ManicurePartId>(),
  manicure_part_type_db: keyed<ManicurePartTypeRow, ManicurePartTypeId>(),
  manicure_part_container_db: keyed<ManicurePartContainerRow, ManicurePartId>(),
  manicure_nail_decoration_db: keyed(),
  manicure_shape_db: twoLevel<ManicureShapeRow, ManicurePartId>('fid'),
  manicure_model_db: keyed<ManicureModelRow, number>(),
  manicure_stage_db: keyed<ManicureStageRow, number>(),
  manicure_shop_stage_db: keyed<ManicureShopStageRow, number>('stageId'),
  manicure_shop_operate_db: keyed<ManicureShopOperateRow, number>(),
  manicure_shop_suit_db: keyed<ManicureShopSuitRow>(),
};
