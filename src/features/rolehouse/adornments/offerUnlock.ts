/*
 * With the confirm switch off, the ad starts at once; with it on, a dialog offers the ad or 100
 * diamonds. Paying unlocks the part here and then calls `paid`, while the ad branch just hands the
 * part name to the ad and does not call `paid`.
 */
import type { Done } from '../../../contracts/shared';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { tellNoAd } from '../../../ui/helper/tellNoAd';
import { mgrRoleHouse } from '../mgrRoleHouse';

const PRICE = 100;

/** Offers to unlock a part for an ad, or also for diamonds if online parameters want that. */
export function offerUnlock(ad: AskedAd<'house_part_unlock'>, partName: string, paid: Done) {
  const playAd = () => {
    if (mgrAdv.getActive('house_part_unlock')) ad.play(partName);
    else tellNoAd();
  };
  if (!db.cop.b_house_part_confirm) return playAd();
  mgrAlert.openPanelLoading('PanelAdvCostDialog', {
    ad,
    desc: `是否解锁${db.get_house_part_adv_db_map()[partName]?.name}？`,
    costText: '解锁部件',
    advText: '免费解锁',
    cost: PRICE,
    fOnClickAdv: playAd,
    fOnClickCost: () => {
      // A failed payment ends here, so nothing is unlocked and `paid` is not called.
      if (!mgrAlert.pay(CURRENCY.diamond, PRICE)) return;
      mgrRoleHouse.unlockPartInRoom(partName);
      paid();
    },
  });
}
