/*
 * Shows the icon of the stage named in the panel's context and lets the player answer with one of
 * two buttons. Both go through closeWith, whose callback reports the answer to the statistics. The
 * start button's callback then opens the preview page as well.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const BANNER_SLOT = 19;
/** The statistics event of the offer, with its values. */
const OFFER = { event: 38023, shown: 0, later: 1, accepted: 2 };

const NODES = {
  cc_bg: 'Box',
  cc_spriteIcon: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonStart: 'UIButton',
} as const;

/** The player has found a hidden stage inside another one. She can play it now, or later from the list. */
export class PanelRoleHouseStageClassColorEgg extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseStageClassColorEgg']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    const stage = db.get_role_house_stage_db_map()[this.context.stageId];
    // An id without a row in the stage table loads no icon, and the offer is not counted as shown.
    if (!stage) return;
    this.spriteIcon.loadImage(stage.icon);
    GameStatistics.statisCommonEvent(OFFER.event, OFFER.shown);
  }
  on_click_buttonCancel() {
    this.closeWith(() => GameStatistics.statisCommonEvent(OFFER.event, OFFER.later));
  }
  on_click_buttonStart() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(OFFER.event, OFFER.accepted);
      // The context is passed on whole, because the preview reads more than stageId from its own
      // context.
      mgrAlert.openPanelLoading('PanelRoleHouseStageClassPreview', this.context);
    });
  }
}
