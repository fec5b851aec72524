import type { PanelContexts } from '../../../../contracts/panels';
import type { ItemInfo } from '../../../../contracts/shared';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { playTurning } from '../../../../ui/effects/loops';
import { showItem } from '../../../../ui/helper/icons';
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

  override buildUi() {
    const { won } = this.context;
    if (!won) return this.close(true);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    playTurning(this.spriteLight);
    showItem(won, this.labelCount, this.imageReward);
    this.labelCount.visible = !isTitle(won);
    offerFilm(this);
  }

  on_click_buttonOk() {
    this.closeWith(() => this.showReward(this.context.won!));
  }
  private showReward(won: ItemInfo) {
    const event = TITLE_EVENTS[won.itemId];
    if (event) GameStatistics.statisCommonEvent(event, TITLE_EVENT.won);
    if (!isTitle(won)) mgrAlert.alertItems(won);
    else if (!this.context.bInStage) mgrAlert.openPanelLoading('PanelRoleHouseStageClassTitle');
  }
}

const isTitle = ({ itemId }: ItemInfo) => !!db.get_role_house_stage_title_db_map()[itemId];
