/** What the tutorial keeps in the save record. */
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';

export const SAVED = saveKeys({
  /** `steps` contains the last finished script of each event, counted from 0. Nothing reads `unlocks` yet. */
  key_guide_data: shape.fields({
    steps: shape.mapOf(shape.index()),
    unlocks: shape.fields({}),
    skipAll: shape.flag(false),
  }),
});
