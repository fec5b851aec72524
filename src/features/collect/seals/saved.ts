/** What the seals keep in the save record: for each character, whether the player has seen how she was sealed. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { SAVED as HUB } from '../../../hub/saved';

export const SAVED = {
  ...saveKeys({
    B_JIAO_WEI_LOCKED: shape.flag(false),
    B_TAN_ZHEN_ZHEN_LOCKED: shape.flag(false),
    B_ZHUO_YUN_LOCKED: shape.flag(false),
  }),
  /** The games that give the keys for this character also read this flag. */
  B_RUAN_XIAO_LOCKED: HUB.B_RUAN_XIAO_LOCKED,
};
