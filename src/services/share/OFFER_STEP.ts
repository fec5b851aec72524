/** The values with which the statistics follow an offer to share. */
export const OFFER_STEP = { shown: 0, pressed: 1, succeeded: 2, failed: 3 } as const;
