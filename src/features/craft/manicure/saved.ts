/** What the nail shop keeps in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const customer = () => shape.nullable(shape.number());

export const SAVED = saveKeys({
  /** The customers in the three places. It is absent before the first start. */
  KEY_MANICURE_SHOP_STAGE_IDS: shape.optional(shape.fields({ 0: customer(), 1: customer(), 2: customer() })),
  /** The parts that the player owns. */
  KEY_MANICURE_PARTS: shape.marks(),
  /** The suits whose reward was given. */
  KEY_MANICURE_SUIT_DATA: shape.marks(),
  /** The parts that a customer has worn home. */
  KEY_MANICURE_USED_PARTS: shape.marks(),
});
