/** What the sign-in keeps in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { db } from '../../../data/tables/db';

export const SAVED = saveKeys({
  /**
   * The day of the sign-in, the number of presents taken on it, what the player got for them, and when the next one is
   * ripe.
   */
  KEY_SIGN_DATA: shape.fields({
    day: shape.index(0),
    index: shape.index(0),
    gains: shape.listOf(shape.amount()),
    nextTime: shape.moment(() => Math.max(...db.game_cnf.sign_award_delta_time), 0),
  }),
});
