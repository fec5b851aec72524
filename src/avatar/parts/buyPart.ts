/** Parts that money buys: they cost the same wherever she finds them, and count for the same quests. */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PartId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { mgrPart } from './mgrPart';
import { priceOf } from './priceOf';

/** What a part costs today. Null when no money buys it. */
export function priceToday(partId: PartId): ItemInfo | null {
  const offer = mgrPart.speBuyPartData.find(({ itemId }) => itemId === partId);
  // What is free for an ad has its full price elsewhere.
  return priceOf(partId, offer?.sell || undefined);
}

/** Sells her a part that she lacks. False when she cannot pay. */
export function buyPart(partId: PartId): boolean {
  const price = priceToday(partId);
  if (!price || models.mItem.isOwned(partId)) return false;
  if (!registry.mgrAlert.pay(price.itemId, price.count, ITEM_REASON.partBought)) return false;
  handOverPart(partId, ITEM_REASON.partBought);
  return true;
}
/** Gives her a part from the shop, and shows it. */
export function handOverPart(partId: PartId, reason: number) {
  registry.mgrAlert.addAndAlert({ itemId: partId, count: 1 }, reason);
  models.mGoal.commit('SHOP_PART_BUY', 1);
  models.mGoal.commit('GET_FISH', 1);
}
