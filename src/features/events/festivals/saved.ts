/** What the greeting cards keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The poses and the frames that an ad has unlocked, by their ids. */
  make_greeting_card_unlocked_anim: shape.marks(),
  make_greeting_card_unlocked_frame: shape.marks(),
});
