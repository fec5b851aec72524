/** What the pets keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { PET_STATE } from '../../../data/constants/collectIds';

/** The state of one pet beside each character. */
const states = shape.mapOf(shape.oneOf(Object.values(PET_STATE)));

export const SAVED = saveKeys({
  /** By the pets' names. Missing before the first start, and in old records. */
  pets_data_new: shape.optional(shape.mapOf(states)),
  /** The deer's states in the old format. They are only read if the new ones are missing. */
  pets_data: states,
  /** The pets that are unlocked permanently. */
  pet_ad_unlock_data: shape.marks(),
  /** Whether the player has seen how the bear was found in the ice. */
  B_PET_BEAR_LOCKED: shape.flag(false),
});
