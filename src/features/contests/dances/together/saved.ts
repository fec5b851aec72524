/** What dance-with-me keeps in the save record. */
import { saveKeys } from '../../../../core/save/keys';
import * as shape from '../../../../core/save/shape';

const isCount = (value: unknown) => typeof value === 'boolean' || (Number.isInteger(value) && Number(value) >= 0);

export const SAVED = saveKeys({
  /** The dances that the player has danced. */
  DANCE_WITH_ME_TESTED_DATA: shape.marks(),
  /** The dances whose circle an ad has shown. */
  AD_DANCE_WITH_ME_ANSWER_DATA: shape.marks(),
  /** How many paid dances have a prize that was not offered yet. In older records, true stands for one. */
  dance_with_me_prize_due: shape.startingAs(shape.checked<number | boolean>(isCount), () => 0),
});
