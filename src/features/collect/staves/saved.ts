/** What the staves keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** Whether the player has seen how the book of staff 26005 was blown apart. */
  B_ALZS_LOCKED: shape.flag(false),
  /** The films of staves that an ad has opened in the theatre: "kc" and "pz". */
  unlock_staves_anim_data: shape.marks(),
});
