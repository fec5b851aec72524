import type { PayRow } from '../../contracts/rows';

/** Goods whose amount other features show: free diamonds for an ad, and the gift of coins. */
export const PAY_ID = { FREE_DIAMON: '101', COIN_GIFT: '102' } as const satisfies Record<string, PayRow['id']>;
