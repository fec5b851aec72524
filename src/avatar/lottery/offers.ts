/** The part lottery offers itself in many places: the suit that a few ads give. */
import { _G } from '../../core/_G';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrPartLottery } from './mgrPartLottery';

const LOTTERY = 'part_lottery';
/** The place of companion games in `b_show_advget_dialog_ratio`. */
const SLOT = 7;

/** Shows the offer at the player's own wish. */
export function openPartLottery() {
  mgrAdv.statisVideoShow(LOTTERY);
  mgrPartLottery.openPanelPartLotteryProgress();
}

/** Makes the offer if its ad point is open and the player lacks some of the parts. True when it does. */
export function offerPartLottery(): boolean {
  const isOffered = mgrAdv.checkActive(LOTTERY) && mgrPartLottery.hasLotteryItem(db.game_cnf.part_lottery_drop_id);
  if (isOffered) {
    mgrAdv.statisVideoShow(LOTTERY);
    mgrPartLottery.offerSuit();
  }
  return isOffered;
}

/** When a companion game opens, may show the offer. */
export function tryOpenPartLottery() {
  if (!_G.isGuiding && Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT])) offerPartLottery();
}
