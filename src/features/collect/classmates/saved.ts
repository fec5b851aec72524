import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The player has seen how 柯岑 was locked away. */
  B_KE_CEN_LOCKED: shape.flag(false),
});
