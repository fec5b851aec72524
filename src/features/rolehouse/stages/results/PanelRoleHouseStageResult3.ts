import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { iconOf } from '../../../../data/tables/items';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { playTurning } from '../../../../ui/effects/loops';
import { TITLE_EVENT, TITLE_EVENTS } from '../titleEvents';
import { offerFilm } from './offerShare';

const BANNER_SLOT = 20;

const NODES = {
  cc_bg: 'Box',
  cc_spriteLight: 'Sprite',
  cc_imageReward: 'Sprite',
  cc_labelCount: 'Label',
  cc_buttonOk: 'UIButton',
} as const;

/** A class stage is solved. Shows what `finishStage` has given for it; for a hidden stage, this is a title. */
export class PanelRoleHouseStageResult3 extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseStageResult3']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private readonly stageData = db.get_role_house_stage_db_map()[this.context.stageId];

  override buildUi() {
    if (!this.stageData) return this.close(true);
    const { rewardId, rewardCount, bAdv } = this.stageData;
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    playTurning(this.spriteLight);
    this.imageReward.loadImage(iconOf(rewardId));
    this.labelCount.text = `*${rewardCount ?? 0}`;
    this.labelCount.visible = !bAdv;
    offerFilm(this);
  }

  on_click_buttonOk() {
    this.closeWith(() => this.showReward());
  }
  private showReward() {
    const { rewardId, rewardCount, bAdv } = this.stageData!;
    const event = TITLE_EVENTS[rewardId ?? ''];
    if (event) GameStatistics.statisCommonEvent(event, TITLE_EVENT.won);
    if (!bAdv) {
      if (rewardId && rewardCount) mgrAlert.alertItems({ itemId: rewardId, count: rewardCount });
    } else if (!this.context.bInStage) mgrAlert.openPanelLoading('PanelRoleHouseStageClassTitle');
  }
}
