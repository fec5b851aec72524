/*
 * Gives the player some coins or one diamond when a pressed part is lucky, and shows the find.
 * Stages give nothing.
 */
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { XY } from '../../../platform';
import { CURRENCY } from '../../../tables/items';
import type { HousePartBase } from './HousePartBase';

const CAT_SLOT = 22;

/** Sometimes something falls out of a part that is pressed. Online parameters decide how often. */
export function tryLuckyDrop(part: HousePartBase, place: XY) {
  const { house } = part;
  if (house.bStage || Timer.time < house.nextCatTime) return;
  if (!Mathf.randomEnable(db.cop.role_house_trigger_cat_ratio)) return;
  // The pause begins with a find and not with a failed try. It is kept on the house, so all its
  // parts share it.
  house.nextCatTime = Timer.time + db.cop.role_house_trigger_cat_cd;
  const find = Mathf.trueOrFalse()
    ? { itemId: CURRENCY.coin, count: Mathf.random(5, 10) }
    : { itemId: CURRENCY.diamond, count: 1 };
  models.mItem.give(find);
  mgrAlert.playItemToCurrency(find.itemId, place, find.count);
  // The find already belongs to the player here; what comes later only shows it.
  Timer.callLater(1, () => {
    mgrAlert.alertSingleItem(find);
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  });
}
