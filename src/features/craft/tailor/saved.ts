import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The row of `make_clothes_level_db` that pays the next customer. */
  mgrMakeClothMain: shape.optional(shape.entry({ curLevelId: shape.number() })),
  /** How many of today's first customers are still to come; -1 once they have been here. */
  make_cloth_new_daily_count: shape.optional(shape.number()),
  inMakeClothCount: shape.index(0),
  /** How many of the bird pet's free first chips were given. */
  open_pet_get_chip_count: shape.index(0),
});
