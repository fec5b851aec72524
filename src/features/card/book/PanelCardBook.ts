/*
 * Switches between two views that share the panel: the player's cards of one rarity, and the group
 * pictures. Choosing a rarity rebuilds the list of card ids, from which the list's callbacks then
 * fill the rows by index. Messages about cards and rewards keep both the rows and the tip on the
 * group button up to date while the panel is open. The guardian panel, opened from a row, gets a
 * callback that redraws the visible cards.
 */
import type { CardId } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { sort_db_by_order } from '../../../core/tools/lists';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { isInEdition } from '../../../data/tables/editions';
import { mgrAlert } from '../../../hub/mgrAlert';
import { CardType } from '../../../tables/cards';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { UITip } from '../../../ui/widgets/UITip';
import { type CardFilter, filterButton, highlightFilter } from '../filters';
import { mgrCard } from '../mgrCard';
import { AD_DRAW_PLACE } from '../rules/packs';
import { CardBookItem, GET_MORE } from './CardBookItem';
import { CardGroupItem } from './CardGroupItem';

const STAGE = 45003;
/** Seconds between two checks of the groups. */
const TIP_SECONDS = 60;

/**
 * Each name here must have a button node and a key in `CardType`, since both are looked up by it.
 */
const FILTERS = ['ALL', 'TGR', 'SGR', 'TR', 'UR', 'SSR', 'SR', 'R', 'N'] as const satisfies CardFilter[];

const NODES = {
  cc_buttonTypeCardGroup: 'UIButton',
  cc_buttonTypeAll: 'UIButton',
  cc_buttonTypeTGR: 'UIButton',
  cc_buttonTypeSGR: 'UIButton',
  cc_buttonTypeTR: 'UIButton',
  cc_buttonTypeUR: 'UIButton',
  cc_buttonTypeSSR: 'UIButton',
  cc_buttonTypeSR: 'UIButton',
  cc_buttonTypeR: 'UIButton',
  cc_buttonTypeN: 'UIButton',
  cc_boxCardTypes: 'Sprite',
  cc_scrollView: listOf<CardBookItem>(),
  cc_spriteNoCard: 'Sprite',
  cc_buttonToDrawCard: 'UIButton',
  cc_boxCardGroup: 'Sprite',
  cc_scrollViewCardGroup: listOf<CardGroupItem>(),
  cc_buttonDebug: 'UIButton',
} as const;

/** The book of the player's cards, by rarity, and of the pictures on which cards meet. */
export class PanelCardBook extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = false;

  private filter: CardFilter = 'ALL';
  private cardIds: CardId[] = [];
  /**
   * Sorted once, so an index found in this array is also the group's index in the scrolling list.
   */
  private readonly groups = Object.values(db.get_card_group_db_map()).filter(isInEdition).sort(sort_db_by_order);

  override buildUi() {
    this.own(GameStatistics.stay(STAGE));
    for (const filter of FILTERS) addUIButtonClick(this[filterButton(filter)].node, () => this.choose(filter));
    // The callback travels through the row into the guardian panel, which calls it when it closes.
    this.scrollView.onItemCreate = () => fadeInEntry(new CardBookItem({ fOnRefreshList: () => this.refreshList() }));
    this.scrollView.onItemChange = (item, index) => item.refreshItem(this.cardIds[index]!);
    this.scrollViewCardGroup.onItemCreate = () => fadeInEntry(new CardGroupItem());
    this.scrollViewCardGroup.onItemChange = (item, index) => item.refreshItem(this.groups[index]!);

    // Comes after the list callbacks are set, because it already fills the list.
    this.choose('ALL');
    this.buttonDebug.node.visible = mgrCard.bCardDev;

    const groupTip = this.own(
      new UITip(this.buttonTypeCardGroup.node, () => mgrCard.hasCardGroupRewardCanGet(), TIP_SECONDS),
    );
    this.registerMsg({
      CARD_NUM_CHANGE: () => {
        groupTip.updateTip();
        this.showNewCards();
      },
      CARD_GROUP_REWARD_GOT: () => groupTip.updateTip(),
    });
    mgrCard.alertCardAdDraw(AD_DRAW_PLACE.book);
  }

  override onOpenComplete() {
    super.onOpenComplete();
    // The magic book has just opened, so only the closing is animated.
    this.openAndCloseAnimEnabled = true;
  }

  private choose(filter: CardFilter) {
    // Also leads back from the groups, whose button hides this box.
    this.boxCardTypes.visible = true;
    this.boxCardGroup.visible = false;
    highlightFilter(this, FILTERS, filter);
    this.filter = filter;
    // A new rarity starts at the top, whatever the former scroll position was.
    this.listCards(0);
  }
  private listCards(first?: number) {
    const type = CardType[this.filter];
    this.cardIds = mgrCard.strongestFirst(mgrCard.getCardIdsByType(type));
    // The extra tile takes index 0 and moves the cards back by one: [7, 3] becomes [0, 7, 3]. The
    // full list never gets it.
    if (type !== CardType.ALL && !mgrCard.checkIfGetAllCardsByType(type)) this.cardIds.unshift(GET_MORE);
    // Counts the extra tile as well. An incomplete rarity without a single owned card has length
    // 1, so this notice stays hidden and the tile leads to more cards instead.
    this.spriteNoCard.visible = this.cardIds.length === 0;
    this.scrollView.updateList(this.cardIds.length, first);
  }
  /** The book may lie below the shop. Cards that only get stronger keep their places. */
  private showNewCards() {
    const owned = mgrCard.getCardIdsByType(CardType[this.filter]);
    // Only a card that is not listed yet forces a new sort. With [7, 3] listed, a stronger 3 is
    // redrawn in second place, while a new 5 rebuilds the list.
    if (owned.some((cardId) => !this.cardIds.includes(cardId))) this.listCards();
    else this.refreshList();
    // Groups gain colour with new cards, so their rows are filled again too.
    this.scrollViewCardGroup.updateItems();
  }
  /** Fills the visible cards again, without scrolling. */
  refreshList() {
    // The guardian panel holds this callback and may call it after the book is gone.
    if (!this.isDisposed) this.scrollView.updateItems();
  }

  on_click_buttonTypeCardGroup() {
    this.boxCardTypes.visible = false;
    this.boxCardGroup.visible = true;
    // Without a filter to highlight, since no rarity is chosen in this view.
    highlightFilter(this, FILTERS);
    const waiting = this.groups.findIndex(({ id }) => mgrCard.isCardGroupRewardWaiting(id));
    // The first group whose reward waits is passed as the start; `findIndex` gives -1 when there
    // is none, which must not reach the list as an index.
    this.scrollViewCardGroup.updateList(this.groups.length, waiting < 0 ? null : waiting);
  }
  on_click_buttonToDrawCard() {
    mgrAlert.openPanelLoading('PanelCardDraw', undefined, () => this.close());
  }
  on_click_buttonDebug() {
    this.scrollViewCardGroup.vertical = !this.scrollViewCardGroup.vertical;
  }
}
