import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The row of `make_clothes_level_db` for the next customer's pay. */
  mgrMakeClothMain: shape.optional(shape.entry({ curLevelId: shape.number() })),
  /** How many of today's first customers have not come yet; -1 once all have been here. */
  make_cloth_new_daily_count: shape.optional(shape.number()),
  inMakeClothCount: shape.index(0),
  /** How many of the bird's free first chips were given. */
  open_pet_get_chip_count: shape.index(0),
});
