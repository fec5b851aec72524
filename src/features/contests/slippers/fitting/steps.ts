import type { ValueOf } from '../../../../tables/types';

/** The steps in which a shoe is made. The first one only chooses the princess. */
export const STEP = { princess: 0, sole: 1, vamp: 2, decoration: 3 } as const;
export type Step = ValueOf<typeof STEP>;
