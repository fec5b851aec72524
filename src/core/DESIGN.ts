/** The size in which the game is designed. Every screen shows it whole, and some show more above and below, or beside it. */
export const DESIGN = { width: 576, height: 1024 } as const;
