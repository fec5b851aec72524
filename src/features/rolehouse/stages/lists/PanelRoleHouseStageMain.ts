/*
 * Works as a hub: four buttons each open another panel, and the close button leads back to the
 * main screen. The energy display and its button come from EnergyPanel. While the screen is built,
 * it may also offer a second ad for energy, if a random draw succeeds and that ad is available.
 */
import { Mathf } from '../../../../core/tools/Mathf';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { MoreGameBanner } from '../../../../services/otherGames/MoreGameBanner';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { EnergyPanel } from './EnergyPanel';

/** Statistics event: the hub of the stages opens. */
const OPENED = 20550;
const STRIP = { slot: 6, lift: -200 };
/** The offer in which the princess sends some energy. */
const GIFT = { ad: 'add_three_strength_role_house', slot: 6 } as const;

const NODES = {
  cc_btnIcon1: 'UIButton',
  cc_btnReward1: 'UIButton',
  cc_btnIcon2: 'UIButton',
  cc_btnReward2: 'UIButton',
} as const;

/** The screen that leads to the plain stages and to the cases of the detectives, and shows their rewards. */
export class PanelRoleHouseStageMain extends withNodes(EnergyPanel, NODES) {
  override buildUi() {
    MoreGameBanner.setBannerVisible(this, true, STRIP.slot, STRIP.lift);
    // With false, the button still appears if its ad is active, but the offer is not counted.
    this.initEnergy(false);
    const isLucky = Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[GIFT.slot]);
    // The ad is only asked for after the draw is won.
    if (isLucky && mgrAdv.getActive(GIFT.ad)) this.offerGift();
    mgrGame.shwoJumpOtherGame(0);
    GameStatistics.statisCommonEvent(OPENED);
  }
  private offerGift() {
    const ad = mgrRoleHouseStage.energyAds[GIFT.ad];
    const accept = () => ad.play();
    // The 3 points in this text are fixed, while the stage manager adds the energy, so the two
    // must be changed together.
    mgrAlert.alertAdvDialog(ad, '棠公主给你送来了3点体力，是否立即获取？', '恭喜', accept, '免费获取');
  }

  on_click_btnIcon1() {
    mgrAlert.openPanelLoading('PanelRoleHouseStageSelect');
  }
  on_click_btnReward1() {
    mgrAlert.openPanelLoading('PanelRoleHouseStageTitle');
  }
  on_click_btnIcon2() {
    mgrAlert.openPanelLoading('PanelRoleHouseStageSelect2');
  }
  on_click_btnReward2() {
    mgrAlert.openPanelLoading('PanelSuitDetailRoleHouseStage');
  }
  on_click_btnClose() {
    // The screen closes in the callback of tryEnterMain, so it stays open until that is called.
    mgrGame.tryEnterMain(() => this.close());
  }
}
