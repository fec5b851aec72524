/** What the tests keep in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

/** What a paid test has given. */
export const gift = shape.nullable(shape.amount());
const questIds = shape.listOf(shape.text());

export const SAVED = saveKeys({
  /** The roles that were the result of a paid test. */
  TESTED_ROLE_DATA: shape.marks(),
  /** How many tests each character has had, which is also the number of her chips. */
  ROLE_TESTED_COUNT: shape.counts(),
  /** The prints of the dream test that are lit up. */
  DREAM_TEST_LIGHTED_PRINTING: shape.marks(),
  TEST_COUNT: shape.counts(),
  /** The roles whose answer was shown by an ad. */
  TEST_AD: shape.marks(),
  /** The result of a paid fate test that the player has not seen yet. */
  fate_result_due: shape.nullable(shape.entry({ id: shape.number(), gift })),

  /** The powers of each character. */
  KEY_ROLE_POWER: shape.mapOf(shape.marks()),
  /** The quests of the fire trial. Missing before the first start. */
  KEY_POWER_QUEST: shape.optional(questIds),
  /** The quests of the water trial, by its power. */
  KEY_POWER_QUEST_DATA: shape.mapOf(questIds),
  KEY_POWER_QUEST_COMMIT_DATA: shape.counts(),
});
