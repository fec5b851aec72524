/** What the part shop's shelves hold, and how a part is shown on the doll. */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { byType, typeOf } from '../../../avatar/parts/outfits';
import { priceOf } from '../../../avatar/parts/priceOf';
import type { PartId, PartType } from '../../../contracts/rows';
import type { PartMap } from '../../../contracts/shared';
import { db } from '../../../data/tables/db';

/** The tab of today's offers. It comes before those of the part types. */
export const SALE = -1;
export type ShelfId = PartType | typeof SALE;

/** All parts for sale by their type, the cheapest first. Today's offers have a shelf of their own. */
export function stockShelves(): Map<PartType, PartId[]> {
  const offers = new Set(mgrPart.speBuyPartData.map(({ itemId }) => itemId));
  const goods = mgrPart.getBuyParts().filter((partId) => !offers.has(partId));
  const shelves = new Map<PartType, PartId[]>();
  for (const partId of goods.sort((one, other) => costOf(one) - costOf(other))) {
    const type = typeOf(partId) ?? SALE;
    const shelf = shelves.get(type);
    if (shelf) shelf.push(partId);
    else shelves.set(type, [partId]);
  }
  return shelves;
}
const costOf = (partId: PartId) => priceOf(partId)?.count ?? 0;

/** The doll tries on the part over what she wears. Plain parts replace what would hide it. */
export function lookWith(partId: PartId): PartMap {
  const plain = db.get_part_type_db(typeOf(partId))?.shopWearParts ?? [];
  return { ...mgrPart.partsWear, ...byType([...plain, partId]) };
}
