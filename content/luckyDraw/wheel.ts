/** The measures of the prize wheel. Its fields lie between two distances from the middle. */
export const WHEEL = { radius: 276 };
export const FIELD = { inner: 92, outer: 246, width: 132 } as const;
/** What the wheel stands on; its base is the bottom part. */
export const FOOT = { width: 560, height: 240, base: 108 };
