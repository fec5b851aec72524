import { _G } from '../../../core/_G';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { UITip } from '../../../ui/widgets/UITip';
import { mgrPvp } from '../ladder/mgrPvp';
import { mgrSzz } from './mgrSzz';

/** Statistics event: the player is asked to sign up for the duels. */
const SIGNS_UP = 6001;

const NODES = {
  cc_buttonSzz: 'UIButton',
  cc_buttonPvp: 'UIButton',
} as const;

/** Leads to the like contest and to the duels, and shows where something waits. No way leads here yet. */
export class PanelChallengePreview extends withNodes(PanelBase, NODES) {
  override openAndCloseAnimEnabled = false;
  override buildUi() {
    const contest = this.own(new UITip(this.buttonSzz.node, () => hasVotes() || mgrSzz.canLottery()));
    this.own(new UITip(this.buttonPvp.node, isDuelReady));
    this.registerMsg({ LOTTERY_SUC: () => contest.updateTip() });
  }

  on_click_buttonSzz() {
    mgrAlert.openGameLoading('PanelSzz', undefined, () => {
      this.close();
      _G.sendMsg('JOIN_SZZ');
    });
  }
  on_click_buttonPvp() {
    if (mgrPvp.isJoin) return mgrAlert.openGameLoading('PanelPvp', undefined, () => this.close());
    GameStatistics.statisCommonEvent(SIGNS_UP);
    mgrAlert.openPanelLoading('PanelPvpCard', undefined, () => this.close());
  }
}

const hasVotes = () => models.mItem.isOwned(CURRENCY.likeTicket) || mgrAdv.getActive('free_like');

/** Not by `curTicket`, which would draw the ad's chance and start its pause. */
function isDuelReady() {
  return mgrPvp.curFreeTicket > 0 || mgrAdv.getActive('pvp_count') || mgrPvp.isPvpAwardCanReceive();
}
