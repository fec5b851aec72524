/** Manicure: nail parts and how they lie on the hand, the shop's customers, steps and suits. */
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

/** Where a part's picture lies. Anchors are fractions of a size, y points up. */
export interface ManicurePartLayout {
  x: number;
  y: number;
  /**
   * The anchors of the picture and of the place that it hangs on. When both are 0 it lies in the middle of the hand.
   */
  apx: number;
  apy: number;
  parentApx: number;
  parentApy: number;
  /** The rotation in degrees. */
  rotate: number;
  scaleX: number;
  scaleY: number;
  /** This is added to the drawing order of the part's type. */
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

/** A layout for each slot. Slots count from 1. */
export type BySlot<Layout> = Readonly<Record<string, Layout>>;

export interface ManicurePartRow {
  id: ManicurePartId;
  type: ManicurePartTypeId;
  icon: Picture;
  /** The picture of the colour on the brush. Without one the part is dragged onto the hand. */
  brushIcon?: Picture;
  /** The part's pictures, unless "part_special_resources.json" has others. */
  resources: readonly ManicureResource[];
  /** Pictures that lie over the first one. */
  effectResources?: readonly ManicureEffect[];
  /** The currency of the price; without one the part is not for sale. */
  costItemId?: ItemId;
  costCount?: number;
  bAdGet?: boolean;
  /** The player owns the part from the start. */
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
  /** The part that lies in every slot from the start. */
  defaultId?: ManicurePartId;
  /** The slots that stay empty in the game. */
  banSlotIndexes: readonly number[];
  /** The layout of the parts that "part_layout.json" leaves out. */
  defaultLayout?: Partial<ManicurePartLayout>;
  /** Drawing order of each picture of a part. */
  orders: readonly number[];
  /** How near a part must be dropped. */
  hitTestDistance: number;
  /** The slots that are filled when a part is shown as a whole. */
  shopDisplaySlotIndexes: readonly number[];
  /** With this controller, a tap in the list is enough to put a part on. */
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
  /** With 1, each picture of a part takes the layout of a slot. */
  bUseResourceIndexWithLayoutIndex?: 0 | 1;
  /** Scales count from the size of the nail. */
  bUseContainerNormalizeScale?: boolean;
}

/** Nail shapes whose places stand in "container_layout.json". */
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

/** Visitors whose wished look the player's character wears afterwards. */
export interface ManicureStageRow {
  id: number;
  npcId: NpcId;
  /** The wished parts, in the order of work. */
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
  /** The parts on her hand when she comes. */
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
  /** How many slots must be filled before the next step. */
  needOperateCount: number;
}

export interface ManicureShopSuitRow {
  /** The lottery gives suit "1009". */
  id: string;
  /** The tab on which the suit stands. */
  gid: 1 | 2;
  name: string;
  /** The parts that are shown on the hand, unless `parts` says exactly what lies where. */
  partIds: readonly ManicurePartId[];
  /** What lies where, by part type and then by slot. */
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
