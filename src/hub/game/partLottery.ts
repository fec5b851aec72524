import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';

const LOTTERY = 'part_lottery';
/** The place of companion games in `b_show_advget_dialog_ratio`. */
const SLOT = 7;

/** Shows the suit that a few ads give, if its ad point is open and the player lacks some of its parts. */
export function offerPartLottery() {
  const { mgrPartLottery } = registry;
  if (!mgrAdv.checkActive(LOTTERY) || !mgrPartLottery.hasLotteryItem(db.game_cnf.part_lottery_drop_id)) return;
  mgrAdv.statisVideoShow(LOTTERY);
  mgrPartLottery.openPanelPartLotteryProgress();
}

/** When a companion game opens, may show that offer. */
export function tryOpenPartLottery() {
  if (!_G.isGuiding && Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT])) offerPartLottery();
}
