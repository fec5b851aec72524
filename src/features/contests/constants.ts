/** Numbers of the like contest and the dances. */
/** How often each part type is drawn for a made-up outfit, type 0 first. */
export const part_load_weight: readonly number[] = [1, 1, 1, 1, 1, 2, 3, 3, 5, 2, 1, 1, 20, 0, 0];
/** Prizes on the contest's wheel. */
export const lottery_each_count = 8;

/** Seconds until an opponent can be changed again. */
export const CHANGE_OPPONENT_CD = 60;

/** Width of the line that the player draws for a dance. */
export const DANCE_LINE_WIDTH = 20;
