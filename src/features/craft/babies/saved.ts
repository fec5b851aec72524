import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** How many seconds it takes to make a baby. */
export const MAKING_SECONDS = 200;

/** A baby that is being made: its parents, and the time at which it is ready, on the shared clock. */
const making = shape.entry({
  roleId1: shape.text(),
  roleId2: shape.text(),
  finishTime: shape.moment(MAKING_SECONDS),
  /** Which baby it is. Set when the player has first seen it. */
  babyId: shape.optional(shape.text()),
});
export type MakingBaby = shape.ValueOf<typeof making>;

const baby = shape.entry({
  babyId: shape.text(),
  name: shape.text(''),
  bornTime: shape.past(0),
  /** Ornaments by type; null is none. Missing until the baby is first dressed. */
  parts: shape.optional(shape.mapOf(shape.nullable(shape.text()))),
});
export type Baby = shape.ValueOf<typeof baby>;

export const SAVED = saveKeys({
  MAKING_BABY_DATA: shape.nullable(making),
  /** The babies, oldest first. A baby's index in this list is its identity. */
  BABY_DATAS: shape.listOf(baby),
  MAKE_BABY_ADV_GET_FOOD_IDS: shape.marks(),
  MAKE_BABY_ADV_GET_PART_IDS: shape.marks(),
  KEY_MAKE_BAKY_AD_DATA: shape.marks(),
  /** Whether the player has unlocked the hint about parents and babies. */
  B_OWEND_MAKE_BABY_TIPS: shape.flag(false),
});
