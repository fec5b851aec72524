/*
 * Offers the festival cards in a list, next to the progress towards the price of one. The set of
 * cards is read once, when the panel is built. The entries do the buying, and the panel redraws
 * them and the bar when messages report a change.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { CARD_ITEM } from '../constants';
import { CardFestivalItem } from './CardFestivalItem';
import { festivalCards, showLanterns } from './lanterns';

const NODES = {
  cc_barMaskProgress: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_listCard: listOf<CardFestivalItem>(),
} as const;

/** The choice of a festival card. */
export class PanelCardFestivalReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    const cards = festivalCards();
    this.listCard.onItemCreate = () => fadeInEntry(new CardFestivalItem());
    // The list gets `cards.length` as its size below, which keeps `index` inside the array.
    this.listCard.onItemChange = (item, index) => item.refreshItem(cards[index]!);
    this.listCard.updateList(cards.length);
    this.refreshProgress();
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        // Other items affect neither the bar nor whether a card can be paid for.
        if (itemId !== CARD_ITEM.festivalItem) return;
        this.listCard.updateItems();
        this.refreshProgress();
      },
      CARD_NUM_CHANGE: () => this.listCard.updateItems(),
    });
  }
  private refreshProgress() {
    showLanterns(this.barMaskProgress, this.labelProgress);
  }
}
