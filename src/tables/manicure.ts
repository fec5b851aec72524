/** Manicure: nail parts and their layout on the hand, the shop's customers, steps and suits. */
import { keyed, twoLevel } from './shapes';
import type { DropId, ItemId, LinkNumber, ModelId, NpcId, Order, Picture } from './types';

export type ManicurePartId = LinkNumber<'manicure_part_db'>;
export type ManicurePartTypeId = LinkNumber<'manicure_part_type_db'>;

/** The ids of the nail part types. */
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

/** A resource of a nail part. Kind 1 is a picture. */
export type ManicureResource = readonly [kind: number, path: Picture];

/** The position of a part's picture. Anchors are fractions of a size, y points up. */
export interface ManicurePartLayout {
  x: number;
  y: number;
  /**
   * The anchors of the picture and of the place to which it is attached. If both are 0 it is in the middle of the hand.
   */
  apx: number;
  apy: number;
  parentApx: number;
  parentApy: number;
  /** The rotation in degrees. */
  rotate: number;
  scaleX: number;
  scaleY: number;
  /** Added to the drawing order of the part's type. */
  order: number;
}

/** The position of a nail. */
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

/** A layout for each slot. Slots are numbered from 1. */
export type BySlot<Layout> = Readonly<Record<string, Layout>>;

export interface ManicurePartRow {
  id: ManicurePartId;
  type: ManicurePartTypeId;
  icon: Picture;
  /** The picture of the colour on the brush. Without one the part is dragged onto the hand. */
  brushIcon?: Picture;
  /** The part's pictures, unless "part_special_resources.json" has others. */
  resources: readonly ManicureResource[];
  /** Pictures over the first one. */
  effectResources?: readonly ManicureEffect[];
  /** The currency of the price; without one the part is not for sale. */
  costItemId?: ItemId;
  costCount?: number;
  bAdGet?: boolean;
  /** Whether the player owns the part from the start. */
  bDefaultOwend?: boolean;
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
  /** The part in every slot at the start. */
  defaultId?: ManicurePartId;
  /** The slots that stay empty in the game. */
  banSlotIndexes: readonly number[];
  /** The layout of the parts that are missing in "part_layout.json". */
  defaultLayout?: Partial<ManicurePartLayout>;
  /** Drawing order of each picture of a part. */
  orders: readonly number[];
  /** How close a part must be dropped. */
  hitTestDistance: number;
  /** The slots that are filled when a part is shown as a whole. */
  shopDisplaySlotIndexes: readonly number[];
  /** With this controller, a tap in the list is enough to put a part on. */
  controllerName?: 'ManicureAvatarReplaceController';
  /** Whether empty slots show where a part can go. */
  bShowHint?: boolean;
  /** Whether parts fly in and out. */
  bMoveAction?: boolean;
  /** Whether pictures are placed on the nails, use the nail shape's pictures, and are cut to its shape. */
  bUseShapeContainer?: boolean;
  bUseShapeResources?: boolean;
  bUseClipperParent?: boolean;
  /** All slots use the layout of slot 1. */
  bUseFirstLayout?: boolean;
  /** With 1, each picture of a part uses the layout of one slot. */
  bUseResourceIndexWithLayoutIndex?: 0 | 1;
  /** Whether scales are relative to the size of the nail. */
  bUseContainerNormalizeScale?: boolean;
}

/** Nail shapes whose places are in "container_layout.json". */
export interface ManicurePartContainerRow {
  id: ManicurePartId;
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

/** Visitors. The player's character gets the look that they wanted. */
export interface ManicureStageRow {
  id: number;
  npcId: NpcId;
  /** The wanted parts, in the order of work. */
  partIds: readonly ManicurePartId[];
  /** Texture of each nail model on the 3D doll, by its model id. */
  modelMaps: Readonly<Record<string, Picture>>;
}

/** Customers of the shop. */
export interface ManicureShopStageRow {
  stageId: number;
  name: string;
  iconUrl: Picture;
  /** The picture of the whole figure. */
  textureUrl: Picture;
  /** The parts on the customer's hand when she comes. */
  defaultPartIds: readonly ManicurePartId[];
  dropId?: DropId;
  /** Coins for each part that is used for the first time. */
  newPartCoinCount: number;
}

/** Steps of work in the shop. */
export interface ManicureShopOperateRow {
  id: number;
  order: Order;
  type: ManicurePartTypeId;
  /** Types that are offered after the parts of the main one. */
  moreTypes?: readonly ManicurePartTypeId[];
  /** How many slots must be filled before the next step. */
  needOperateCount: number;
}

export interface ManicureShopSuitRow {
  /** The lottery gives suit "1009". */
  id: string;
  /** The tab with the suit. */
  gid: 1 | 2;
  name: string;
  /** The parts that are shown on the hand, unless `parts` gives their exact places. */
  partIds: readonly ManicurePartId[];
  /** The parts by part type and then by slot. */
  parts?: Readonly<Record<string, BySlot<{ readonly partId: ManicurePartId | null }>>>;
  /** The parts that the player collects. */
  lotteryPartIds: readonly ManicurePartId[];
  diamondCount: number;
}

export const manicureTables = {
  manicure_part_db: keyed<ManicurePartRow, ManicurePartId>(),
  manicure_part_type_db: keyed<ManicurePartTypeRow, ManicurePartTypeId>(),
  manicure_part_container_db: keyed<ManicurePartContainerRow, ManicurePartId>(),
  manicure_shape_db: twoLevel<ManicureShapeRow, ManicurePartId>('fid'),
  manicure_model_db: keyed<ManicureModelRow, number>(),
  manicure_stage_db: keyed<ManicureStageRow, number>(),
  manicure_shop_stage_db: keyed<ManicureShopStageRow, number>('stageId'),
  manicure_shop_operate_db: keyed<ManicureShopOperateRow, number>(),
  manicure_shop_suit_db: keyed<ManicureShopSuitRow>(),
};
