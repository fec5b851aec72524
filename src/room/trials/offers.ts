/** What a tap on a locked part of the room's list offers. */
import { buyPart, priceToday } from '../../avatar/parts/buyPart';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { trialAd } from '../../avatar/parts/partAds';
import type { PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../../hub/mgrAlert';
import { mgrAdv } from '../../services/ads/mgrAdv';

/** Lets the player try a part for an ad, or for free while trials are free. */
export function startTrial(partId: PartId) {
  const isForGood = db.get_item_db(partId)?.bAdvGet;
  if (!isForGood && mgrPart.isFreeTryPart) _G.sendMsg('TRY_PART', partId);
  else if (mgrAdv.checkActive('try_part')) trialAd.play(partId);
  else mgrAlert.alertText('广告拉取中，请稍后再试~');
}

export function offerPart(partId: PartId) {
  const price = priceToday(partId);
  if (!price) return;
  if (db.cop.b_click_part_icon_gift && !models.mItem.enoughItem(price.itemId, price.count)) {
    return mgrAlert.alertNotEnough(price.itemId);
  }
  mgrAlert.openPanelLoading('PanelRoomPartBuyDialog', { partId, fOnYes: () => buyPart(partId) });
}
