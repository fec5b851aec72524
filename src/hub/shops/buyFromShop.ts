import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PayRow } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { stage } from '../../platform';
import { mgrAlert } from '../mgrAlert';

/**
 * Buys what a shop offers, if it is still on offer. `bought` receives the goods. A player who cannot pay is told what
 * is missing.
 */
export function buyFromShop(payId: PayRow['id'], bought: (items?: ItemInfo[]) => void, isFree = false) {
  if (!models.mPay.getActive(payId) || (stage.isTapRepeated && !isFree)) return;
  const done = (success: boolean, items?: ItemInfo[]) => {
    if (success) bought(items);
    else mgrAlert.alertNotEnough(db.get_pay_db(payId)!.costItemId);
  };
  models.mPay.buyGoods(payId, done, ITEM_REASON.shop, isFree);
  if (!isFree) stage.payTap();
}
