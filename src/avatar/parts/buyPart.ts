/** Parts that can be bought: they cost the same everywhere, and count for the same quests. */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PartId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { mgrPart } from './mgrPart';
import { priceOf } from './priceOf';

/** What a part costs today. Null if it cannot be bought. */
export function priceToday(partId: PartId): ItemInfo | null {
  const offer = mgrPart.speBuyPartData.find(({ itemId }) => itemId === partId);
  // What an ad gives for free in the shop has its full price elsewhere.
  return priceOf(partId, offer?.sell || undefined);
}

/** Sells the player a part, unless she already has it or cannot pay. */
export function buyPart(partId: PartId) {
  const price = priceToday(partId);
  if (!price || models.mItem.isOwned(partId)) return;
  const isPaid = registry.mgrAlert.pay(price.itemId, price.count, ITEM_REASON.partBought);
  if (isPaid) handOverPart(partId, ITEM_REASON.partBought);
}
/** Gives the player a part from the shop, and shows it. */
export function handOverPart(partId: PartId, reason: number) {
  registry.mgrAlert.addAndAlert({ itemId: partId, count: 1 }, reason);
  models.mGoal.commit('SHOP_PART_BUY');
  models.mGoal.commit('GET_FISH');
}
