/**
 * What parts cost in the customers' orders. Budgets are multiples of ten: 10 for one part, 20 for two, 30 for three.
 * Every player has a part for 10 of each type, so every order can be served perfectly.
 */
import { characters } from '../../models/wardrobe/characters';
import type { Wear } from '../../models/wardrobe/wear';

export const USUAL_PRICE = 10;
/** The prices of all other parts, in turn. */
const OTHERS = [8, 12, 9, 11, 7, 13, 10, 6, 14, 9, 11, 15, 10, 5];

/** A new player chooses one of these dolls, and owns the clothes in which she comes. */
export const FIRST_DOLLS = [0, 1, 2, 3, 4, 5, 6];
export const firstOutfits: ReadonlySet<string> = new Set(FIRST_DOLLS.flatMap((index) => characters[index]!.parts));

/** The prices of all parts. `gifts` are what the player owns from the start, the plainest of each type first. */
export function promotionPrices(
  wardrobe: readonly Wear[],
  gifts: readonly Wear[],
): ReadonlyMap<Wear, number | undefined> {
  const isFirstGift = (wear: Wear) => gifts.find(({ type }) => type === wear.type) === wear;
  const givenOut: Record<number, number> = {};
  const priceOf = (wear: Wear) => {
    // "No gloves" are not for sale.
    if (!wear.more.quality) return undefined;
    if (isFirstGift(wear) || firstOutfits.has(wear.id)) return USUAL_PRICE;
    const place = givenOut[wear.type] ?? 0;
    givenOut[wear.type] = place + 1;
    return OTHERS[place % OTHERS.length];
  };
  return new Map(wardrobe.map((wear) => [wear, priceOf(wear)]));
}
