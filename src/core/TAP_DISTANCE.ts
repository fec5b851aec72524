/** Every finger slips a little while it taps. If it moves farther than this, it is scrolling or dragging. */
export const TAP_DISTANCE = 20;
