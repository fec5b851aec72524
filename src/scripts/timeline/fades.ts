/** How long the player blends animations. The builder of films keeps blinks and changes of face out of these times. */

/** When a loop starts again, the blend takes this share of the clip. No blend after a jump takes more. */
export const LOOP_FADE_SHARE = 0.1;
export const JUMP_FADE_SECONDS = 0.3;
