/** The shapes of screen on which the game must look right: the smallest, the tallest and the widest one. */
export const SCREENS = [
  [576, 1024],
  [576, 1252],
  [768, 1024],
] as const;
