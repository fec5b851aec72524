/** What the stories of dreams keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The stories that an ad has opened. */
  KEY_DREAM_DATA: shape.counts(),
  /** The stories that the player has watched. */
  KEY_DREAM_STORY_DATA: shape.counts(),
});
