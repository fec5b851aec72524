/** What the seals keep in the save record: for each character, whether the player has seen how she was sealed away. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  B_JIAO_WEI_LOCKED: shape.flag(false),
  B_RUAN_XIAO_LOCKED: shape.flag(false),
  B_TAN_ZHEN_ZHEN_LOCKED: shape.flag(false),
  B_ZHUO_YUN_LOCKED: shape.flag(false),
});
