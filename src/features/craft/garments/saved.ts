/** What the tailor's workshop keeps in the save record. */
import type { HangingId, PartId } from '../../../contracts/rows';
import { saveKeys, sideItem, type TextForm } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { compressToBase64, decompressFromBase64 } from '../../../core/tools/packing';
import type { PaintCommand } from '../../../render/paint/PaintRecorder';
import { PART_DATA_PREFIX, PART_DATA_PREFIX_NEW } from '../constants';

export const SAVED = saveKeys({
  /** The names of the side items that hold designs, by part. */
  mgrDIY: shape.fields({ savedKeys: shape.mapOf(shape.text()) }),
  /** Garments, colours, prints and ornaments. It is absent before the first start. */
  DIY_UNLOCKED_ITEM_IDS: shape.optional(shape.marks()),
  /** The ads that were watched for each garment. */
  DIY_MODEL_ADV_COUNT: shape.counts(),
  /** The garments that can still be made today. It is absent before the first start. */
  DIY_DAILY_COUNT: shape.optional(shape.index()),
  DIY_CINEMA_FINISHED: shape.flag(false),
});

/** A painting has thousands of steps, so they are not checked further; the replay leaves out what it cannot read. */
const isPainting = (value: unknown) =>
  Array.isArray(value) && value.every((step) => Array.isArray(step) && typeof step[0] === 'string');
const design = shape.entry({
  paintCommands: shape.checked<PaintCommand[]>(isPainting),
  /** The ornament. */
  decId: shape.optional(shape.number() as shape.Shape<HangingId>),
  /** The garment's row. */
  modelId: shape.number(),
});
/** How the player has made a garment. */
export type Design = shape.ValueOf<typeof design>;

/** A busy design has thousands of steps. As plain text, a few of them would fill the device's storage. */
const PACKED: TextForm<Design | null> = {
  toText: (value) => compressToBase64(JSON.stringify(value)),
  fromText: (text) => JSON.parse(text.startsWith('{') ? text : decompressFromBase64(text)),
};
export const designFile = (partId: PartId) =>
  sideItem(`${PART_DATA_PREFIX_NEW}${partId}`, shape.nullable(design), PACKED);

const olderDesign = shape.entry({
  /** The colours as a packed picture. */
  layer1: shape.optional(shape.text()),
  layer2: shape.optional(shape.text()),
  decId: shape.optional(shape.number() as shape.Shape<HangingId>),
  modelId: shape.number(),
});
/** A design of the older form, which is only read. */
export type OlderDesign = shape.ValueOf<typeof olderDesign>;
export const olderDesignFile = (partId: PartId) =>
  sideItem(`${PART_DATA_PREFIX}${partId}`, shape.nullable(olderDesign));
