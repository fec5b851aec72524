import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** A making takes this long. */
export const MAKING_SECONDS = 200;

/** A baby that is being made: its parents, and the time of the shared clock at which it is ready. */
const making = shape.entry({
  roleId1: shape.text(),
  roleId2: shape.text(),
  finishTime: shape.moment(MAKING_SECONDS),
  /** Which baby it is, once the player has seen it. */
  babyId: shape.optional(shape.text()),
});
export type MakingBaby = shape.ValueOf<typeof making>;

const baby = shape.entry({
  babyId: shape.text(),
  name: shape.text(''),
  bornTime: shape.past(0),
  /** Ornaments by type; null is none. Absent until the baby is first dressed. */
  parts: shape.optional(shape.mapOf(shape.nullable(shape.text()))),
});
export type Baby = shape.ValueOf<typeof baby>;

export const SAVED = saveKeys({
  MAKING_BABY_DATA: shape.nullable(making),
  /** Oldest first. A baby is known by its place in this list. */
  BABY_DATAS: shape.listOf(baby),
  MAKE_BABY_ADV_GET_FOOD_IDS: shape.marks(),
  MAKE_BABY_ADV_GET_PART_IDS: shape.marks(),
  KEY_MAKE_BAKY_AD_DATA: shape.marks(),
  /** The player has won the hint on who makes whom. */
  B_OWEND_MAKE_BABY_TIPS: shape.flag(false),
});
