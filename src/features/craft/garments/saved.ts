/** What the tailor's workshop keeps in the save record. */
import type { HangingId, PartId } from '../../../contracts/rows';
import { saveKeys, sideItem, type TextForm } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { compressToBase64, decompressFromBase64 } from '../../../core/tools/packing';
import type { PaintCommand } from '../../../render/paint/PaintRecorder';
import { drawExtraReward, EXTRA_REWARDS } from '../tailor/extraReward';
import { PAINTED_STEPS } from './workbench/wishes';

/**
 * Prefixes of the side items that hold the player's garments, one for the old format and one for the new. The part's id
 * follows.
 */
export const PART_DATA_PREFIX = '__PART_DATA_PREFIX__';
const PART_DATA_PREFIX_NEW = '__PART_DATA_PREFIX_NEW__';

export const SAVED = saveKeys({
  /** The names of the side items that hold designs, by part. */
  mgrDIY: shape.fields({ savedKeys: shape.mapOf(shape.text()) }),
  /** Garments, colours, prints and ornaments. They share one list, because no two of them have the same id. */
  DIY_UNLOCKED_ITEM_IDS: shape.marks(),
  /** How many ads were watched for each garment. */
  DIY_MODEL_ADV_COUNT: shape.counts(),
  /** How many garments can still be made today. Missing before the first start. */
  DIY_DAILY_COUNT: shape.optional(shape.index()),
  DIY_CINEMA_FINISHED: shape.flag(false),
});

/** A painting has thousands of steps, so they are not checked in detail. The replay leaves out what it cannot read. */
const isPainting = (value: unknown) =>
  Array.isArray(value) && value.every((step) => Array.isArray(step) && typeof step[0] === 'string');
const painting = shape.checked<PaintCommand[]>(isPainting);
const design = shape.entry({
  paintCommands: painting,
  /** The ornament. */
  decId: shape.optional(shape.number() as shape.Shape<HangingId>),
  /** The garment's row. */
  modelId: shape.number(),
});
/** The player's design of a garment. */
export type Design = shape.ValueOf<typeof design>;

/** A busy design has thousands of steps. As plain text, a few of them would fill the device's storage. */
const packed = <Value>(): TextForm<Value> => ({
  toText: (value) => compressToBase64(JSON.stringify(value)),
  fromText: (text) => JSON.parse(text.startsWith('{') ? text : decompressFromBase64(text)),
});
export const designFile = (partId: PartId) =>
  sideItem(`${PART_DATA_PREFIX_NEW}${partId}`, shape.nullable(design), packed());

/** The photo of a finished garment: its packed pixels, or '' until it is taken. */
export const photoFile = (partId: PartId) => sideItem(`picture_garment_${partId}`, shape.text(''));
/** An older photo, on which cut cloth has specks. It is taken again. */
export const speckledPhotoFile = (partId: PartId) => sideItem(`photo_garment_${partId}`, shape.text(''));

const olderDesign = shape.entry({
  /** The colours, as a packed picture. */
  layer1: shape.optional(shape.text()),
  layer2: shape.optional(shape.text()),
  decId: shape.optional(shape.number() as shape.Shape<HangingId>),
  modelId: shape.number(),
});
/** A design in the old format, which is only read, never written. */
export type OlderDesign = shape.ValueOf<typeof olderDesign>;
export const olderDesignFile = (partId: PartId) =>
  sideItem(`${PART_DATA_PREFIX}${partId}`, shape.nullable(olderDesign));

const pay = shape.entry({
  minReward: shape.number(),
  items: shape.listOf(shape.text()),
  amounts: shape.listOf(shape.number()),
});
const used = shape.listOf(shape.number());
const begunGarment = shape.entry({
  /**
   * The order: the customer, her wish, what she pays, and what she has promised in addition, which may be a part of a
   * suit. The player's own garments are free.
   */
  roleId: shape.number(),
  styleId: shape.number(),
  rewardsData: shape.nullable(pay),
  extraReward: shape.startingAs(shape.oneOf(EXTRA_REWARDS), drawExtraReward),
  rewardPartId: shape.nullable(shape.text()),
  bFree: shape.flag(),
  /** Whether the player has finished the garment before, and so it already counts among today's designs. */
  isCounted: shape.flag(false),

  /** The current step, the garment's row, and everything that was used so far. */
  step: shape.oneOf(PAINTED_STEPS),
  modelId: shape.number(),
  paintCommands: painting,
  colors: used,
  prints: used,
  hangings: used,
});
/** An unfinished garment on the workbench. It is saved as soon as there is something on it. */
export type BegunGarment = shape.ValueOf<typeof begunGarment>;
/** For whom a garment is made, and what for. It stays the same until the garment is finished. */
export type Order = Pick<
  BegunGarment,
  'roleId' | 'styleId' | 'rewardsData' | 'extraReward' | 'rewardPartId' | 'bFree' | 'isCounted'
>;
export const GARMENT_DRAFT = sideItem('draft_garment', shape.nullable(begunGarment), packed());
