/** Numbers of the like contest, the dances and the glass slipper. */
import { SHOE_TYPE } from '../../data/constants/features';

/** How often a part type is drawn for an invented outfit, type 0 first. */
export const part_load_weight: readonly number[] = [1, 1, 1, 1, 1, 2, 3, 3, 5, 2, 1, 1, 20, 0, 0];
/** Prizes on the contest's wheel. */
export const lottery_each_count = 8;

/** Seconds until an opponent can be changed again. */
export const CHANGE_OPPONENT_CD = 60;

/** Width of the line that the player draws for a dance. */
export const DANCE_LINE_WIDTH = 20;

/** Pieces of each glass slipper. */
export const SHOE_PIECES = {
  [SHOE_TYPE.WAN_JUN]: 4,
  [SHOE_TYPE.RUI_QIAO]: 6,
  [SHOE_TYPE.SHAO_NV_QIONG_QU]: 6,
} as const;
