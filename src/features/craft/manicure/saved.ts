/** What the nail shop keeps in the save record. */
import { saveKeys, sideItem } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const customer = () => shape.nullable(shape.number());

export const SAVED = saveKeys({
  /** The customers at the three places. Missing before the first start. */
  KEY_MANICURE_SHOP_STAGE_IDS: shape.optional(shape.fields({ 0: customer(), 1: customer(), 2: customer() })),
  /** The parts that the player owns. */
  KEY_MANICURE_PARTS: shape.marks(),
  /** The suits whose reward was given. */
  KEY_MANICURE_SUIT_DATA: shape.marks(),
  /** The parts that customers have worn home. */
  KEY_MANICURE_USED_PARTS: shape.marks(),
});

const begunHand = shape.entry({
  /** The index of the current step, and how much was done in it. */
  step: shape.index(),
  operateCount: shape.index(),
  /** By part type, then by slot. */
  parts: shape.mapOf(shape.mapOf(shape.entry({ partId: shape.nullable(shape.number()) }))),
});
/** The unfinished nails of a customer. */
export const nailDraft = (stageId: number) => sideItem(`draft_nails_${stageId}`, shape.nullable(begunHand));
export type BegunHand = shape.ValueOf<typeof begunHand>;
