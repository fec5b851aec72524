/** The cake tower in pixels. It stands on y 0 and grows towards negative y. */
export const CAKE = { width: 260, height: 110 } as const;
export const DANCER = { width: 36, height: 300 } as const;
/** How far from the middle a cake starts. */
export const offsetX = 500;
/** The scale at which the tower is shown. */
export const rootScale = 0.7;

/** 1: from the right, -1: from the left. */
export type Side = 1 | -1;
