/*
 * Shows two ticket paths in one list and lets two tabs switch between them. `curStageType` is the
 * state they share: the rows, the current stage and the key for the preview all read it, so
 * `refreshListType` sets it before it fills the list. A tap on a row's challenge button sends
 * COST_CARD_TICKET, which `TicketPath` answers by spending a ticket and leading to the fight with
 * the key from `previewOf`.
 */
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { withNodes } from '../../../ui/base/withNodes';
import { playUiBackOutFrom } from '../../../ui/effects/entrances';
import { CARD_ITEM } from '../constants';
import { CARD_AD, giveCardForAd } from '../fight/endFight';
import { mgrCard } from '../mgrCard';
import { CardStageItem, STAGE_LIST, type StageList } from './CardStageItem';
import { TicketPath } from './TicketPath';

/** Statistics stage: this screen. */
const STAGE = 45002;
/** Statistics events of the ways to other stages. */
const EVENTS = { seal: 50007, special: 35002, winter: 52007, newYear: 59024 };
const ENTRANCE = 0.6;

const NODES = {
  cc_buttonStage: 'UIButton',
  cc_buttonFestivalStage: 'UIButton',
  cc_buttonTwoYearsStage: 'UIButton',
  cc_buttonSpecialStage: 'UIButton',
  cc_buttonNewYear: 'UIButton',
  cc_buttonSeal: 'UIButton',
  cc_buttonIceLotus: 'UIButton',
} as const;

/** The two paths that are always open: the long journey, and the anniversary's. */
export class PanelCardStage extends withNodes(TicketPath, NODES) {
  /**
   * Setting these turns on the counting in `TicketPath`, which skips it while `events` is null.
   */
  protected override readonly events = { challenged: 29020, usedUp: 29023 };
  private curStageType: StageList = STAGE_LIST.stages;
  /**
   * The stage travels with the ad: `makeRow` gives `{ stageId }` to `play`, and the callback reads
   * it from `paid`. Without `paid`, no card is given.
   */
  private readonly cardAd = this.own(new AskedAd(CARD_AD, (paid) => paid && giveCardForAd(paid.stageId)));

  override buildUi() {
    this.own(GameStatistics.stay(STAGE));
    // Must come before the first `refreshListType`, because it creates the painted way that
    // `showStages` draws on.
    this.initList();
    this.refreshListType(STAGE_LIST.stages);
    this.registerMsg({
      REFRESH_CARD_STAGE: () => this.refreshListType(this.curStageType),
      ITEM_CHANGE: ({ itemId }) => itemId === CARD_ITEM.ticket && this.refreshTickets(),
    });
    this.initTickets();
    playUiBackOutFrom(this.buttonAddCard.node, 300, 0, ENTRANCE);
    this.playEntrance();
    // Hides four of the seven buttons in `NODES`; the two tabs and the way to the seals are left
    // as they are.
    const hidden = [this.buttonSpecialStage, this.buttonIceLotus, this.buttonFestivalStage, this.buttonNewYear];
    for (const { node } of hidden) node.visible = false;
  }

  /**
   * Undefined after the last stage. With stages 1 to 3 the list runs 3, 2, 1, and `StagePath` then
   * falls back to index 0, the top row.
   */
  protected currentStage() {
    return this.isTwoYears ? mgrCard.getCurTwoYearsStageId() : mgrCard.getCurNormalStageId();
  }
  private get isTwoYears() {
    return this.curStageType === STAGE_LIST.twoYears;
  }
  protected makeRow() {
    return new CardStageItem((stageId) => this.cardAd.play({ stageId }));
  }
  protected fillRow(row: CardStageItem, stageId: number) {
    row.refreshItem(stageId, this.curStageType);
  }
  private refreshListType(type: StageList) {
    this.curStageType = type;
    // The first child of each tab marks it as the open one. It is found by its position, so it
    // must stay first in the node tree.
    this.buttonStage.node.children[0]!.visible = !this.isTwoYears;
    this.buttonTwoYearsStage.node.children[0]!.visible = this.isTwoYears;
    if (this.isTwoYears) this.showStages(mgrCard.getCardTwoYearsStageIds(), 'party');
    else this.showStages(mgrCard.getCardNormalStageIds(), 'journey');
  }
  /**
   * The name of the field tells which table the id belongs to; the number alone does not.
   */
  protected previewOf(stageId: number) {
    return this.isTwoYears ? { twoYearsStageId: stageId } : { stageId };
  }

  on_click_buttonStage() {
    this.refreshListType(STAGE_LIST.stages);
  }
  on_click_buttonTwoYearsStage() {
    this.refreshListType(STAGE_LIST.twoYears);
  }
  on_click_buttonSeal() {
    GameStatistics.statisCommonEvent(EVENTS.seal);
    mgrAlert.openPanelLoading('PanelCardStageSeal');
  }
  on_click_buttonSpecialStage() {
    GameStatistics.statisCommonEvent(EVENTS.special, 1);
    mgrAlert.openPanelLoading('PanelCardStageSpecial');
  }
  on_click_buttonIceLotus() {
    mgrAlert.openPanelLoading('PanelCardStageIceLotus');
  }
  on_click_buttonFestivalStage() {
    GameStatistics.statisCommonEvent(EVENTS.winter);
    mgrAlert.openPanelLoading('PanelCardStageWinter', undefined, () => this.close());
  }
  on_click_buttonNewYear() {
    GameStatistics.statisCommonEvent(EVENTS.newYear);
    mgrAlert.openPanelLoading('PanelCardStageNewYear', undefined, () => this.close());
  }
}
