/** The magic door behind which a character is locked away. */
export const DOOR_VIEW = 80;
/** The node that shines in the door. */
export const DOOR_LIGHT = 'an';
/** The sky of the door, and the stars and light that rise around it. */
export const DOOR_AIR = ['256', '257', '258'];
