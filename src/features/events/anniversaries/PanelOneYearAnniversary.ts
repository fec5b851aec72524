import type { PanelName } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { ANNIVERSARY_CHIPS, mgrAnniversary } from './mgrAnniversary';

/** Statistics event: the player goes on. The value says where. */
const GOES = 42009;
/** The values of that event. */
const PLACE = { review: 1, presents: 2, skating: 3 };

const NODES = {
  cc_spriteReward: 'Sprite',
  cc_buttonReviewGo: 'UIButton',
  cc_buttonGitGo: 'UIButton',
  cc_spriteTip: 'Sprite',
  cc_button3: 'UIButton',
} as const;

/**
 * The first anniversary: its review, its presents for time spent in the game, and the skating game. No way leads here
 * yet.
 */
export class PanelOneYearAnniversary extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const gift = db.get_anniversary_reward_db(1);
    this.spriteReward.loadImage(iconOf(gift?.itemId));
    const isWon = mgrAnniversary.getChipCount() >= ANNIVERSARY_CHIPS;
    this.buttonGitGo.node.visible = !isWon;
    this.spriteTip.visible = isWon;
  }

  on_click_buttonReviewGo() {
    this.go(PLACE.review, 'PanelAnniversarReview');
  }
  on_click_buttonGitGo() {
    this.go(PLACE.presents, 'PanelAnniversarySign');
  }
  private go(place: number, panel: PanelName) {
    GameStatistics.statisCommonEvent(GOES, place);
    mgrAlert.openInstead(this, panel);
  }
  on_click_button3() {
    GameStatistics.statisCommonEvent(GOES, PLACE.skating);
    mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SKATING);
  }
}
