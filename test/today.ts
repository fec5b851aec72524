/** The number of this day. Tests that would take too long look at other things every day. */
export const TODAY = Math.floor(Date.now() / (24 * 3600 * 1000));
