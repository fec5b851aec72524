/** What stands on the part shop's shelves, and how a part is shown on the doll. */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { typeOf } from '../../../avatar/parts/outfits';
import { priceOf } from '../../../avatar/parts/priceOf';
import type { PartId, PartType } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';

/** The tab of today's offers stands before those of the part types. */
export const SALE = -1;
export type ShelfId = PartType | typeof SALE;

/** All parts for sale by their type, the cheapest first. Today's offers stand on a shelf of their own. */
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

/** The plain look in which the shop shows parts of this type, with the part in its place. */
export function lookWith(partId: PartId): PartId[] {
  const type = typeOf(partId);
  const look = [...(db.get_part_type_db(type ?? -1)?.shopWearParts ?? [])];
  const place = look.findIndex((other) => typeOf(other) === type);
  if (place < 0) look.push(partId);
  else look[place] = partId;
  return look;
}
