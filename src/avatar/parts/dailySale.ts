/** The part shop's daily offers. */
import type { PartId } from '../../contracts/rows';
import { randomGotArrayDatas } from '../../core/tools/picks';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { priceOf } from './priceOf';

/** A part on sale. `sell` is in tenths of the price: 0 is free for an ad, and undefined means the full price. */
export interface Offer {
  itemId: PartId;
  sell?: number;
}

const OFFERS = 8;
const DISCOUNTS = [5, 5, 6, 6, 7, 7];
const FREE = [0, 0];

export function drawOffers(parts: readonly PartId[]): Offer[] {
  const discounts = mgrAdv.checkActive('shop_part_get') ? [...FREE, ...DISCOUNTS] : DISCOUNTS;
  return randomGotArrayDatas(parts, OFFERS).map((itemId, index) => ({ itemId, sell: discounts[index] }));
}

/** Returns other parts at the discounts of the offers that are gone. */
export function replaceOffers(gone: readonly Offer[], parts: readonly PartId[]): Offer[] {
  return randomGotArrayDatas(parts, gone.length).map((itemId, index) => ({ ...gone[index], itemId }));
}

/** Sorts the cheapest offers first, and those at the full price last. */
export const byPrice = (one: Offer, other: Offer): number => saleOf(one) - saleOf(other);
function saleOf({ itemId, sell }: Offer) {
  return sell === undefined ? Number.MAX_SAFE_INTEGER : (priceOf(itemId, sell)?.count ?? 0);
}
