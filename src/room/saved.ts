/** What the makeup room keeps in the save record. */
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';

export const NO_LEVEL = -1;

export const SAVED = saveKeys({
  /** What a happy client still has to give. */
  owed_level_reward: shape.nullable(
    shape.entry({ items: shape.listOf(shape.entry({ itemId: shape.text(), count: shape.index() })) }),
  ),

  /** Old records note here that a seal may be broken. Now this is one of the offers of chips. */
  may_break_seal: shape.flag(false),

  // The level that was drawn for each kind of special room.

  special_level_idx: shape.number(NO_LEVEL),
  pet_twd_level_idx: shape.number(NO_LEVEL),
  candy_box_level_idx: shape.number(NO_LEVEL),
});
