import type { OrderOffer } from '../../../avatar/parts/HuDongPartItem';
import { allParts } from '../../../avatar/parts/outfits';
import type { PartId, PartType } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { registry } from '../../../core/registry';
import { Mathf } from '../../../core/tools/Mathf';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { DbExt } from '../../../data/tables/DbExt';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';

/** The ad point that lends a part for one order. */
export const LENT = 'order_try';

/** How many of the offered parts are only lent. */
const MOST_LENT = 8;
/** The fifth column of the list has two of the lent parts. They make room for two that need no ad. */
const FIFTH_COLUMN = [8, 9];

/** The parts that the player can choose from, for each of these types. */
export function offersFor(types: readonly PartType[]): OrderOffer[][] {
  const canLend = !_G.isGuiding && mgrAdv.getActive(LENT);
  const offers = types.map((type) => offersOf(type, canLend));
  if (offers.flat().some(({ bAdv }) => bAdv)) mgrAdv.statisVideoShow(LENT);
  return offers;
}
function offersOf(type: PartType, canLend: boolean): OrderOffer[] {
  // Neither the player's own designs nor "no gloves" are for sale.
  const isForSale = (partId: PartId) => priceInOrder(partId) > 0 && !(partId in registry.mgrDIY.diyPartMap);
  const partIds = allParts(type)
    .filter(isForSale)
    .sort((one, other) => Number(one) - Number(other));
  const offers = partIds.map((partId): OrderOffer => ({ partId, bAdv: !models.mItem.isOwned(partId) }));
  const lacking = offers.filter(({ bAdv }) => bAdv);
  const lent = canLend ? randomGotArrayDatas(lacking, MOST_LENT) : [];
  return [...lent, ...offers.filter(({ bAdv }) => !bAdv)];
}

/** The offers in the order of the list. The lent ones are at different places each time. */
export function arranged(offers: readonly OrderOffer[]): OrderOffer[] {
  const list = [...offers];
  const lent = list.flatMap(({ bAdv }, index) => (bAdv ? index : []));
  Mathf.shuffle(lent);
  for (const place of FIFTH_COLUMN) {
    const from = list.length > place ? lent.pop() : undefined;
    if (from !== undefined) Mathf.swap(list, from, place);
  }
  return list;
}

const priceInOrder = (partId: PartId) => DbExt.getTgPrice(db.get_item_db(partId)!);
/** The total price of the chosen parts. */
export const costOf = (partIds: readonly (PartId | undefined)[]) =>
  partIds.reduce((sum, partId) => sum + (partId ? priceInOrder(partId) : 0), 0);
