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
 * Whether the ad point of the lottery is open, and a suit is left for the player. In the plain makeup game she could
 * not wear it.
 */
export const hasPartLottery = () =>
  !isMakeupOnly() && mgrAdv.checkActive(LOTTERY) && mgrPartLottery.chooseSuit() !== null;

/** Makes the offer if it is possible. Returns whether it did. */
export function offerPartLottery(): boolean {
  const isOffered = hasPartLottery();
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
