/**
 * What a client gives for a look that she likes. It is shown in her post, after the photos. If the player quits before
 * that, the reward comes at the next start.
 */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../contracts/shared';
import { FileRecord } from '../../core/save/FileRecord';
import { models } from '../../data/models/models';
import { mgrAlert } from '../../hub/mgrAlert';
import { CURRENCY } from '../../tables/items';
import type { LevelRow } from '../../tables/levels';
import { forgetLook } from '../keepLook';
import { SAVED } from '../saved';

export const DIAMONDS_FOR_AD = 3;

/**
 * Notes the reward when a level is over and its client is happy. Special levels have no client, and give only the
 * diamonds for an ad.
 */
export function oweReward(level: Readonly<LevelRow> | null, hasAd: boolean) {
  payOwedReward();
  forgetLook();
  const items: ItemInfo[] = [];
  if (level?.itemId) items.push({ itemId: level.itemId, count: level.itemCount ?? 1 });
  if (hasAd) items.push({ itemId: CURRENCY.diamond, count: DIAMONDS_FOR_AD });
  FileRecord.setData(SAVED.owed_level_reward, { items });
}
/** Runs when an ad ends after the player has gone on without its points. The player still gets the diamonds. */
export function payLateAd() {
  mgrAlert.addAndAlert({ itemId: CURRENCY.diamond, count: DIAMONDS_FOR_AD }, ITEM_REASON.newLevelByAd);
}
/** Runs when the client's post gives the reward itself. */
export function forgetOwedReward() {
  FileRecord.setData(SAVED.owed_level_reward, null);
}
/** Gives the reward that no post has shown. */
export function payOwedReward() {
  const owed = FileRecord.getData(SAVED.owed_level_reward);
  if (!owed) return;
  forgetOwedReward();
  models.mItem.giveAll(owed.items, ITEM_REASON.clientLevel);
  models.mGoal.commit('LEVEL_FINISH_COUNT');
}
