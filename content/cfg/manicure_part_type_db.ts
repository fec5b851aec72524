import { type ManicurePartTypeRow, MPartType } from '../../src/tables/manicure';
import type { TableContent } from '../../src/tables/registry';
import { handMiddle, ROUND, wristRise } from '../manicure/parts';
import { byId } from '../pipeline/byId';

const NAILS = [1, 2, 3, 4, 5];
const THUMB = 1;
const RING_FINGER = 4;

const centred = { apx: 0.5, apy: 0.5 };
/** The cloth covers the widest screen, even under a hand that is shown slightly smaller. */
const wide = { ...centred, scaleX: 1.12, scaleY: 1.12 };
/** On a nail: in its middle, turned with its finger, and as large as the nail. */
const onNails = {
  slotCount: NAILS.length,
  shopDisplaySlotIndexes: NAILS,
  hitTestDistance: 46,
  banSlotIndexes: [],
  defaultLayout: { ...centred, parentApx: 0.5, parentApy: 0.5 },
  bUseShapeContainer: true,
  bUseContainerNormalizeScale: true,
  bShowHint: true,
};
const single = {
  slotCount: 1,
  shopDisplaySlotIndexes: [1],
  hitTestDistance: 0,
  banSlotIndexes: [],
};
/** One tap in the list puts it on. */
const byTap = { controllerName: 'ManicureAvatarReplaceController' } as const;

// Lower orders are further down. The shine covers varnish and stickers, and jewels cover the shine.
const rows: readonly ManicurePartTypeRow[] = [
  {
    ...onNails,
    ...byTap,
    id: MPartType.SHAPE,
    name: '甲型',
    defaultId: ROUND,
    orders: [10, 30],
    bUseShapeResources: true,
    bUseContainerNormalizeScale: false,
    bShowHint: false,
  },
  { ...onNails, id: MPartType.VARNISH, name: '指甲油', orders: [1, 20], bUseClipperParent: true },
  { ...onNails, id: MPartType.DECAL_BOTTOM, name: '花纹', orders: [2], bUseClipperParent: true },
  { ...onNails, id: MPartType.DECAL_FRONT, name: '贴纸', orders: [3], bUseClipperParent: true },
  {
    ...onNails,
    id: MPartType.NAIL_DECORATION,
    name: '指甲饰品',
    orders: [40],
    bMoveAction: true,
    // Near the root, so that a sticker below it stays visible.
    defaultLayout: { ...centred, parentApx: 0.5, parentApy: 0.72 },
  },
  {
    ...single,
    id: MPartType.RING,
    name: '戒指',
    slotCount: NAILS.length,
    shopDisplaySlotIndexes: [RING_FINGER],
    banSlotIndexes: [THUMB],
    hitTestDistance: 70,
    defaultLayout: centred,
    orders: [8],
    bShowHint: true,
    bMoveAction: true,
  },
  {
    ...single,
    id: MPartType.HAND_DECORATION,
    name: '手背装饰',
    defaultLayout: { ...centred, x: 8, y: 150 },
    orders: [4],
    bShowHint: true,
    bMoveAction: true,
  },
  {
    ...single,
    id: MPartType.WRIST_DECORATION,
    name: '手腕装饰',
    defaultLayout: { ...centred, x: 3, y: 350 + wristRise },
    orders: [6],
    bShowHint: true,
    bMoveAction: true,
  },
  { ...single, ...byTap, id: MPartType.BACKGROUND, name: '桌布', defaultLayout: wide, orders: [-10] },
  {
    ...single,
    id: MPartType.PET_DECORATION,
    name: '萌宠',
    defaultLayout: { ...centred, x: 204, y: 300 },
    orders: [50],
    bShowHint: true,
    bMoveAction: true,
  },
  {
    ...single,
    id: MPartType.BODY,
    name: '手',
    defaultId: 9901,
    defaultLayout: { ...centred, ...handMiddle },
    orders: [0],
  },
];

export default byId(rows) satisfies TableContent<'manicure_part_type_db'>;
