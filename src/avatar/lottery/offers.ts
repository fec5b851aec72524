/** Many places offer the part lottery: a suit for a few ads. */
import { _G } from '../../core/_G';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { isMakeupOnly } from '../../data/tables/editions';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrPartLottery } from './mgrPartLottery';

const LOTTERY = 'part_lottery';
/** The place of companion games in `b_show_advget_dialog_ratio`. */
const SLOT = 7;

/** Shows the offer because the player asked for it. */
export function openPartLottery() {
  mgrAdv.statisVideoShow(LOTTERY);
  mgrPartLottery.openPanelPartLotteryProgress();
}

/**
 * Makes the offer if its ad point is open and the player lacks some of the parts. Returns whether it did. In the plain
 * makeup game she could not wear them.
 */
export function offerPartLottery(): boolean {
  const hasSuits = !isMakeupOnly() && mgrPartLottery.hasLotteryItem(db.game_cnf.part_lottery_drop_id);
  const isOffered = hasSuits && mgrAdv.checkActive(LOTTERY);
  if (isOffered) {
    mgrAdv.statisVideoShow(LOTTERY);
    mgrPartLottery.offerSuit();
  }
  return isOffered;
}

/** Sometimes shows the offer when a companion game opens. */
export function tryOpenPartLottery() {
  if (!_G.isGuiding && Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT])) offerPartLottery();
}
