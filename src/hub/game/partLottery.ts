import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';

const LOTTERY = 'part_lottery';
/** The place of companion games in `b_show_advget_dialog_ratio`. */
const SLOT = 7;

/** When a companion game opens, may show the suit that a few ads give. */
export function tryOpenPartLottery() {
  const { mgrPartLottery } = registry;
  const isOffered =
    !_G.isGuiding &&
    Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT]) &&
    mgrAdv.checkActive(LOTTERY) &&
    mgrPartLottery.hasLotteryItem(db.game_cnf.part_lottery_drop_id);
  if (!isOffered) return;
  mgrAdv.statisVideoShow(LOTTERY);
  mgrPartLottery.openPanelPartLotteryProgress();
}
