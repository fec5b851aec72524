/** How long the player blends animations. The builder of films avoids blinks and changes of face during these times. */

/**
 * When a loop restarts, the blend takes this share of the clip. After a jump, no blend takes longer than the second
 * value.
 */
export const LOOP_FADE_SHARE = 0.1;
export const JUMP_FADE_SECONDS = 0.3;
