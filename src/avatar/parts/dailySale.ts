/** The part shop's offers of the day. */
import type { PartId } from '../../contracts/rows';
import { randomGotArrayDatas } from '../../core/tools/picks';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';

/** A part on sale. `sell` is in tenths of the price: 0 is free for an ad, and without it the full price holds. */
export interface Offer {
  itemId: PartId;
  sell?: number;
}

const FULL_PRICE = 10;
const OFFERS = 8;
const DISCOUNTS = [5, 5, 6, 6, 7, 7];
const FREE = [0, 0];

export function drawOffers(parts: readonly PartId[]): Offer[] {
  const discounts = mgrAdv.checkActive('shop_part_get') ? [...FREE, ...DISCOUNTS] : DISCOUNTS;
  return randomGotArrayDatas(parts, OFFERS).map((itemId, index) => ({ itemId, sell: discounts[index] }));
}

/** Other parts at the discounts of the offers that have gone. */
export function replaceOffers(gone: readonly Offer[], parts: readonly PartId[]): Offer[] {
  return randomGotArrayDatas(parts, gone.length).map((itemId, index) => ({ ...gone[index], itemId }));
}

/** Sorts the cheapest offers first, and those at the full price last. */
export function byPrice(one: Offer, other: Offer): number {
  const first = priceOf(one);
  const second = priceOf(other);
  return first === second ? 0 : first - second;
}
function priceOf({ itemId, sell }: Offer) {
  return sell === undefined ? Infinity : priceAt(itemId, sell);
}

/** What a part costs at so many tenths of its price. */
export function priceAt(partId: PartId, sell = FULL_PRICE) {
  return Math.ceil(((db.get_item_db(partId)?.costCount ?? 0) * sell) / FULL_PRICE);
}
