/**
 * The size for which the game is designed. Every screen shows all of it, and some show more above and below, or on the
 * sides.
 */
export const DESIGN = { width: 576, height: 1024 };
