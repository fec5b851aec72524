import type { ContextOf, PanelContexts, PanelName } from '../../../contracts/panels';
import type { CardId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { gridAd } from '../../../services/ads/gridAd';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry, growIn, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { playRotCycle } from '../../../ui/effects/loops';
import { UITip } from '../../../ui/widgets/UITip';
import { CARD_ITEM, CARD_MUSIC } from '../constants';
import { openResult } from '../fight/endFight';
import { mgrCard } from '../mgrCard';
import { CardMainItem } from './CardMainItem';

const GRID_AD = 'grid_ad_card_main';

/** The statistics stage that lasts while the hub is open. */
const STAGE = 29024;
/** Statistics events: the hub opens, the player leaves it, or goes on to another screen. */
const EVENT = {
  opened: 29001,
  left: 29006,
  packs: 29002,
  book: 29003,
  arena: 29004,
  paths: 29005,
  trade: 39001,
  winter: 52006,
  newYear: 59023,
};

/** The glows of evolved cards are drawn above the list, and below the buttons. */
const EFFECT_INDEX = 2;

/** The card in the middle of the list is larger than those one pitch away. */
const PITCH = 220;
const LARGEST = 1.2;
/** The entrance: how far things slide in, and with how many cards the list scrolls back to the first one. */
const SLIDE = { distance: 500, delay: 0.6, seconds: 0.3 };
const CLOSE_DELAY = 0.9;
const BOOK_DELAY = 1;
const RUN = { moreThan: 5, from: 3, seconds: 2 };
/** Seconds between two checks whether a group's reward waits. */
const GROUP_PERIOD = 60;

const NODES = {
  cc_scrollView: listOf<CardMainItem>(),
  cc_spriteTitle: 'Sprite',
  cc_buttonToHotStage: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_buttonCardBook: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_buttonCardDraw: 'UIButton',
  cc_buttonCardDeal: 'UIButton',
  cc_spriteDeal: 'Sprite',
  cc_buttonCardPvp: 'UIButton',
  cc_buttonCardStage: 'UIButton',
  cc_nodeRoleHouseHot2: 'Sprite',
} as const;

/** The hub of the card game: the player's cards, and the ways to packs, stages, book, arena and trades. */
export class PanelCardMain extends withNodes(PanelBase3D<PanelContexts['PanelCardMain'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private cardIds: CardId[] = [];

  override addPreloadRes(loader: ResLoader) {
    loader.addAnimationId(ANIMATION_DB_ID.kaceshu_open);
  }

  override buildUi() {
    this.own(gridAd(GRID_AD));
    this.createScene3DEffect(EFFECT_INDEX);
    this.createList();
    mgrSound.playMusic(CARD_MUSIC.hall);
    if (!this.guideNewcomer() && this.cardIds.length > 0) this.forward();
    this.listen();
    this.playEntrance();
    playRotCycle(this.spriteDeal);
    GameStatistics.statisCommonEvent(EVENT.opened);
    this.own(GameStatistics.stay(STAGE));
    this.nodeRoleHouseHot2.visible = mgrCard.isNewYearEdition();
    openResult();
  }

  /** Leads through the first pack to the first fight, even if the page has closed between them. */
  private guideNewcomer(): boolean {
    if (!mgrCard.isBeforeFirstWin()) return false;
    mgrGuide.registerGuideNode('PANELCARDMAIN_BUTTONCARDDRAW', this.buttonCardDraw.node);
    mgrGuide.registerGuideNode('PANELCARDMAIN_BUTTONSTAGE', this.buttonCardStage.node);
    return mgrGuide.dispatchGuide('ENTER_CARD_FIGHTING');
  }
  /** Promotions lead through the hub to one of its seasonal screens. */
  private forward() {
    const { bSeal, bWinter, bNewYear } = this.context ?? {};
    if (bSeal) mgrAlert.openPanelLoading('PanelCardStageSeal');
    else if (bWinter) mgrAlert.openPanelLoading('PanelCardStageWinter');
    else if (bNewYear) mgrAlert.openPanelLoading('PanelCardStageNewYear');
  }
  private listen() {
    const bookTip = this.own(
      new UITip(this.buttonCardBook.node, () => mgrCard.hasCardGroupRewardCanGet(), GROUP_PERIOD),
    );
    const cardTip = this.own(new UITip(this.buttonCardDraw.node, () => mgrCard.checkIfRewardSGR()));
    this.registerMsg({
      CARD_NUM_CHANGE: () => {
        this.refreshCards();
        bookTip.updateTip();
      },
      BATTLE_CARD_CHANGE: () => this.refreshCards(),
      CARD_GROUP_REWARD_GOT: () => bookTip.updateTip(),
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CARD_ITEM.festivalItem) cardTip.updateTip();
      },
    });
  }

  // The player's cards.

  private createList() {
    const { scrollView } = this;
    scrollView.onItemCreate = () => fadeInEntry(new CardMainItem());
    scrollView.onItemChange = (item, index) => item.refreshItem(this.cardIds[index]!, index, this);
    scrollView.onItemScroll = () => this.scaleCards();
    this.refreshCards();
  }
  private refreshCards() {
    this.cardIds = mgrCard.getCardIdsBySort();
    this.scrollView.updateList(this.cardIds.length);
  }
  private scaleCards() {
    const { content, width } = this.scrollView;
    const middle = width / 2 - content.x;
    this.scrollView.foreachItems((item) => {
      if (!item) return;
      const distance = Math.abs(middle - (PITCH * item.index + PITCH / 2));
      item.setIconScale(LARGEST - (LARGEST - 1) * Math.min(1, distance / PITCH));
    });
  }

  private playEntrance() {
    const { distance, delay, seconds } = SLIDE;
    playUiBackOutFrom(this.spriteTitle, 0, -distance, delay, seconds);
    playUiBackOutFrom(this.bottomNode, 0, distance, delay, seconds);
    this.scheduleOnce(delay, () => {
      if (this.cardIds.length <= RUN.moreThan) return;
      this.scrollView.centerTo(RUN.from);
      this.scrollView.centerTo(0, RUN.seconds);
    });
    growIn(this.buttonClose.node, { delay: CLOSE_DELAY });
    growIn(this.buttonCardBook.node, { delay: BOOK_DELAY });
  }

  // The buttons to other screens.

  private go<Name extends PanelName>(event: number, panel: Name, context?: ContextOf<Name>) {
    GameStatistics.statisCommonEvent(event);
    mgrAlert.openPanelLoading<PanelName>(panel, context);
  }
  on_click_buttonCardDraw() {
    this.go(EVENT.packs, 'PanelCardDraw');
  }
  on_click_buttonCardStage() {
    this.go(EVENT.paths, 'PanelCardStage');
  }
  /** The book opens with an animation of its own. */
  on_click_buttonCardBook() {
    this.go(EVENT.book, 'PanelCardGetTransition', { isCardBook: true });
  }
  on_click_buttonCardPvp() {
    this.go(EVENT.arena, 'PanelCardPvp');
  }
  on_click_buttonCardDeal() {
    this.go(EVENT.trade, 'PanelCardDealPreview');
  }
  on_click_buttonToHotStage() {
    if (mgrCard.isNewYearEdition()) this.go(EVENT.newYear, 'PanelCardStageNewYear');
    else this.go(EVENT.winter, 'PanelCardStageWinter');
  }
  override on_click_buttonClose() {
    const leave = () => {
      GameStatistics.statisCommonEvent(EVENT.left);
      mgrGame.tryEnterMain(() => this.close());
    };
    mgrAlert.askToLeave('cards', leave);
  }

  override dispose() {
    // The glows go back to their pool before their scene is destroyed.
    this.scrollView?.clearAllItems();
    super.dispose();
  }
}
