/** The measures of the prize wheel. Its fields lie between two distances from the middle. */
export const WHEEL = { radius: 276 } as const;
export const FIELD = { inner: 92, outer: 246, width: 132 } as const;
