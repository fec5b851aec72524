/*
 * Leads from the second anniversary to its three parts and replaces itself with the chosen panel.
 * Its look is worked out once, in `buildUi`, from the gift and the chips that `mgrTwoAnniversary`
 * reports; the handlers share `go`, which logs the choice first.
 */
import type { PanelName } from '../../../contracts/panels';
import type { StatisticsId } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrTwoAnniversary, TWO_ANNIVERSARY_CHIPS } from './mgrTwoAnniversary';

/** Statistics events: where the player goes. */
const GOES = { review: 90001, quests: 90002, cards: 90003 };

const NODES = {
  cc_spriteReward: 'Sprite',
  cc_buttonReviewGo: 'UIButton',
  cc_textReviewGo: 'Label',
  cc_buttonGitGo: 'UIButton',
  cc_spriteTip: 'Sprite',
  cc_button3: 'UIButton',
} as const;

/** The second anniversary: its review, its quests and the card game. */
export class PanelTwoYearAnniversary extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { bAnniversaryReward, rewardItemInfo } = mgrTwoAnniversary;
    const icon = iconOf(rewardItemInfo.itemId);
    // The gift's icon is loaded only after the gift was taken and if an icon is found; otherwise
    // the sprite is left as it is.
    if (bAnniversaryReward && icon) this.spriteReward.loadImage(icon);
    this.textReviewGo.text = bAnniversaryReward ? '已领取' : '前往';
    const isWon = mgrTwoAnniversary.getChipCount() >= TWO_ANNIVERSARY_CHIPS;
    // Button and tip take turns: the way to the quests is open until the chips reach
    // `TWO_ANNIVERSARY_CHIPS`.
    this.buttonGitGo.node.visible = !isWon;
    this.spriteTip.visible = isWon;
  }

  on_click_buttonReviewGo() {
    // With the gift taken, the button stays visible but a tap neither opens the review nor logs
    // anything.
    if (!mgrTwoAnniversary.bAnniversaryReward) this.go(GOES.review, 'PanelAnniversarReview1');
  }
  on_click_buttonGitGo() {
    this.go(GOES.quests, 'PanelAnniversarySign1');
  }
  on_click_button3() {
    this.go(GOES.cards, 'PanelCardMain');
  }
  /**
   * The event itself names the destination here, so its value is 1 for all three.
   */
  private go(event: StatisticsId, panel: PanelName) {
    GameStatistics.statisCommonEvent(event, 1);
    mgrAlert.openInstead(this, panel);
  }
}
