/** The steps in which a shoe is made. The first one only chooses the princess. */
export const STEP = { princess: 0, sole: 1, vamp: 2, decoration: 3 } as const;
export type Step = (typeof STEP)[keyof typeof STEP];
