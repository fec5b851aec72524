/** The number of this day. Tests that would take too long look at other things every day. */
export const TODAY = Math.floor(Date.now() / (24 * 3600 * 1000));

/** Many like things take turns, and each has its own once in this many days. `SHARE=all` gives all of them theirs. */
export const hasTurn = (index: number, days: number) => process.env.SHARE === 'all' || index % days === TODAY % days;
