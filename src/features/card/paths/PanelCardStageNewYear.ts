/*
 * Shows the new year's stages on a plain `StagePath`, so no ticket is held or spent. A challenged
 * row sends BEGIN_NEW_YEAR_CARD_STAGE, and the handler here opens the preview with that id.
 * REFRESH_CARD_STAGE updates the rows in place and scrolls back to the player's stage.
 */
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrCard } from '../mgrCard';
import { CardStageNewYearItem } from './CardStageNewYearItem';
import { StagePath } from './StagePath';

/** Statistics stage: this screen. */
const STAGE = 63001;
/** Statistics event: the player goes to the sealed cards. */
const TO_SEALS = 50007;

const NODES = {
  cc_buttonStage: 'UIButton',
  cc_buttonNewYear: 'UIButton',
  cc_buttonSeal: 'UIButton',
} as const;

/** The path through the town at new year. Its stages are free. */
export class PanelCardStageNewYear extends withNodes(StagePath<CardStageNewYearItem>, NODES) {
  override buildUi() {
    GameStatistics.statisOnStageStart(STAGE);
    this.initList();
    this.showStages(mgrCard.getCardNewYearStageIds(), 'newYear');
    this.registerMsg({
      // A row also sends this message just before it reopens the result of a won fight to claim
      // its card.
      REFRESH_CARD_STAGE: () => this.refreshRows(),
      BEGIN_NEW_YEAR_CARD_STAGE: (newYearStageId) => {
        mgrAlert.openPanelLoading('PanelCardStagePreview', { newYearStageId });
      },
    });
    this.playEntrance();
  }

  protected currentStage() {
    return mgrCard.getCurNewYearStageId();
  }
  protected makeRow() {
    return new CardStageNewYearItem();
  }
  protected fillRow(row: CardStageNewYearItem, stageId: number) {
    row.refreshItem(stageId);
  }

  on_click_buttonStage() {
    mgrAlert.openPanelLoading('PanelCardStage', undefined, () => this.close());
  }
  on_click_buttonSeal() {
    GameStatistics.statisCommonEvent(TO_SEALS);
    mgrAlert.openPanelLoading('PanelCardStageSeal');
  }

  override dispose() {
    // Ends what `buildUi` started, so both calls must use the same `STAGE`.
    GameStatistics.statisOnStageEnd(STAGE, 1);
    super.dispose();
  }
}
