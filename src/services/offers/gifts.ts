/** What the player gets for following, rating or subscribing in the channel. */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';

export const FEED_GIFT: ItemInfo = { itemId: CURRENCY.diamond, count: 10 };
export const SUBSCRIBE_GIFTS = [
  { itemId: CURRENCY.diamond, count: 10 },
  { itemId: CURRENCY.coin, count: 2000 },
] as const satisfies ItemInfo[];
export const DOWNLOAD_GIFTS = [
  { itemId: CURRENCY.diamond, count: 88 },
  { itemId: CURRENCY.coin, count: 88888 },
] as const satisfies ItemInfo[];

/** Following and rating give the same gifts. A medal in the bag records that they were given. */
interface Thanks {
  readonly medal: ItemId;
  /** The reason for which the items are added to the bag. */
  readonly reason: number;
}
export const THANKS = {
  following: { medal: '1026', reason: ITEM_REASON.following },
  rating: { medal: '1040', reason: ITEM_REASON.invitingOrReviewing },
} as const satisfies Record<string, Thanks>;

export function getThanksGifts(): ItemInfo[] {
  const rows = Object.values(db.get_follow_rewards_db_map());
  return rows.filter(({ id, count }) => id && count).map(({ id, count }) => ({ itemId: id, count }));
}
export const wasThanked = ({ medal }: Thanks) => models.mItem.isOwned(medal);

export function giveThanks({ medal, reason }: Thanks) {
  models.mItem.addItem(medal, 1);
  registry.mgrAlert.addAndAlertItems(getThanksGifts(), reason);
}
