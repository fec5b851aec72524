/** What dance-with-me keeps in the save record. */
import { saveKeys } from '../../../../core/save/keys';
import * as shape from '../../../../core/save/shape';

export const SAVED = saveKeys({
  /** The dances that were danced. */
  DANCE_WITH_ME_TESTED_DATA: shape.marks(),
  /** The dances whose circle an ad has shown. */
  AD_DANCE_WITH_ME_ANSWER_DATA: shape.marks(),
  /** A dance is paid, and the player has not been offered its prize yet. */
  dance_with_me_prize_due: shape.flag(false),
});
