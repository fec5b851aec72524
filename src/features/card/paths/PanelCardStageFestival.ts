/*
 * Builds the festival's path on `TicketPath` and adds the progress towards the next festival card.
 * Taps on rows are handled by the ticket code there, while ITEM_CHANGE keeps both counters up to
 * date, each for its own item. As `events` is not set, challenges on this path are not counted in
 * the statistics.
 */
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { withNodes } from '../../../ui/base/withNodes';
import { playFadein } from '../../../ui/effects/entrances';
import { CARD_ITEM } from '../constants';
import { showLanterns, showWayToCards } from '../festival/lanterns';
import { mgrCard } from '../mgrCard';
import { CardStageItem } from './CardStageItem';
import { TicketPath } from './TicketPath';

/** Statistics event: the season is explained. */
const EXPLAINED = 39016;
const ENTRANCE = 0.6;

const NODES = {
  cc_barMaskItemCount: 'UIBarMask',
  cc_labelItemCountProgress: 'Label',
  cc_buttonReceiveFestivalReward: 'UIButton',
  cc_buttonFestivalRewardDetail: 'UIButton',
  cc_buttonStage: 'UIButton',
  cc_buttonFestivalStage: 'UIButton',
} as const;

/** The festival's path, where the player gathers sky lanterns for a festival card. */
export class PanelCardStageFestival extends withNodes(TicketPath, NODES) {
  override buildUi() {
    this.initList();
    this.showStages(mgrCard.getCardFestivalStageIds(), 'lanterns');
    this.registerMsg({
      // The ids on this path stay the same while it is open, so updating the rows in place is
      // enough.
      REFRESH_CARD_STAGE: () => this.refreshRows(),
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CARD_ITEM.ticket) this.refreshTickets();
        if (itemId === CARD_ITEM.festivalItem) this.refreshProgress();
      },
    });
    this.initTickets();
    playFadein(this.buttonAddCard.node, ENTRANCE);
    this.playEntrance();
    // ITEM_CHANGE only reports later changes, so the first count is drawn here.
    this.refreshProgress();
  }

  protected currentStage() {
    return mgrCard.getCurFestivalStageId();
  }
  /**
   * Needs no ad callback: `hasCardWaiting` only accepts anniversary stages, so a stage of the
   * festival type shows no ad button.
   */
  protected makeRow() {
    return new CardStageItem();
  }
  /**
   * Leaves out the list, so the row reads the same table as the long journey and finds the current
   * stage by the stage's `type`.
   */
  protected fillRow(row: CardStageItem, stageId: number) {
    row.refreshItem(stageId);
  }
  protected previewOf(stageId: number) {
    return { stageId };
  }

  /** Shows how many lanterns the player has for the next festival card. */
  private refreshProgress() {
    showLanterns(this.barMaskItemCount, this.labelItemCountProgress);
    // The explanation is offered only while `showWayToCards` returns false.
    this.buttonFestivalRewardDetail.node.visible = !showWayToCards(this.buttonReceiveFestivalReward);
  }

  on_click_buttonReceiveFestivalReward() {
    mgrAlert.openPanelLoading('PanelCardFestivalReward');
  }
  on_click_buttonFestivalRewardDetail() {
    GameStatistics.statisCommonEvent(EXPLAINED, 1);
    mgrAlert.openPanelLoading('PanelCardFestivalDetail', { bCardStageFestival: true });
  }
  on_click_buttonStage() {
    mgrAlert.openPanelLoading('PanelCardStage', undefined, () => this.close());
  }
}
