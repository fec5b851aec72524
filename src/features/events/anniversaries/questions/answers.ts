/**
 * The values of the statistics events for the review's questions: the panel opens, the player confirms, or she goes
 * back.
 */
export const ANSWER = { asked: 0, given: 1, refused: 2 };
