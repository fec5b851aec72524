import { _G } from '../../../core/_G';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrCard } from '../mgrCard';
import { StageRow } from './StageRow';

const NODES = { cc_buttonRewardLeft: 'UIButton', cc_buttonRewardRight: 'UIButton' } as const;

/** A stage on the new year's path. If its card was not taken, it still offers it. */
export class CardStageNewYearItem extends withNodes(StageRow, NODES) {
  refreshItem(stageId: number) {
    const stage = db.get_card_new_year_stage_db(stageId);
    if (!stage) return;
    this.callIfLoaded(() => {
      this.showStage(stage, mgrCard.getCurNewYearStageId(), db.get_card_draw_new_year_db);
      const isCardWaiting = !!stage.collectReward2 && mgrCard.checkNewYearStageRewardCouldReceive(stageId);
      this.buttonRewardLeft.node.visible = isCardWaiting;
      this.buttonRewardRight.node.visible = isCardWaiting;
    });
  }
  protected challenge(stageId: number) {
    _G.sendMsg('BEGIN_NEW_YEAR_CARD_STAGE', stageId);
  }
  on_click_buttonRewardLeft() {
    this.claimCard();
  }
  on_click_buttonRewardRight() {
    this.claimCard();
  }
  /** Opens the result of the won fight again, where the player can take the card. */
  private claimCard() {
    _G.sendMsg('REFRESH_CARD_STAGE');
    const wonFight = { bWantReward: true, winRoundCount: 3, loseRoundCount: 0, newYearStageId: this.stageId };
    mgrAlert.openPanelLoading('PanelCardFightingResultNewYear', wonFight);
  }
}
