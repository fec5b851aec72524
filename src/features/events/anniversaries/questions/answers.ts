/** What the statistics events of the review's panels say: the panel opens, the player confirms, or she goes back. */
export const ANSWER = { asked: 0, given: 1, refused: 2 } as const;
