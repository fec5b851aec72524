/** The values of the statistics events about an offer to share. */
export const OFFER_STEP = { shown: 0, pressed: 1, succeeded: 2, failed: 3 };
