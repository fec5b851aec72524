/** What is known about a prize without asking the server. */
import type { PrizeItems } from '../../../contracts/messages';
import type { ItemInfo } from '../../../contracts/shared';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';

interface Prize {
  readonly virtualItem?: PrizeItems;
}

/** A prize without items is a real thing, and is sent by post. */
export const isSentByPost = ({ virtualItem }: Prize) => !virtualItem?.length;

/** The items of a prize, without those that this edition of the game does not have. */
export function itemsOf({ virtualItem = [] }: Prize): ItemInfo[] {
  const items = virtualItem.map(([itemId, count]) => ({ itemId: `${itemId}`, count }));
  return items.filter(({ itemId }) => db.get_item_db(itemId));
}

/** Spreads the prizes that are sent by post between the others, starting with the last. */
export function spreadPrizes<Each extends Prize>(prizes: readonly Each[]): Each[] {
  const spread = prizes.filter((prize) => !isSentByPost(prize));
  for (const [place, prize] of prizes.filter(isSentByPost).reverse().entries()) {
    spread.splice(Mathf.clamp(2 * place + 1, 0, spread.length - 1), 0, prize);
  }
  return spread;
}

/** Offers that the player can take come first. Each group is sorted by name. */
export function sortOffers<Offer extends { status: number; itemName: string }>(offers: readonly Offer[]): Offer[] {
  const group = ({ status }: Offer) => (status === OFFER_OPEN ? 0 : 1);
  const byName = (one: Offer, other: Offer) =>
    Number(one.itemName > other.itemName) - Number(one.itemName < other.itemName);
  return offers.toSorted((one, other) => group(one) - group(other) || byName(one, other));
}
/** The `status` of an offer that the player can still take. */
export const OFFER_OPEN = 1;
