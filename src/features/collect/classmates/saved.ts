import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** Whether the player has seen how 柯岑 was locked up. */
  B_KE_CEN_LOCKED: shape.flag(false),
});
