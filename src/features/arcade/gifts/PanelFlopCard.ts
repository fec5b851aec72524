/*
 * Lays out the lottery items as face-down cards and opens those that are tapped, free, for
 * diamonds or after an ad. A tap travels from the card to tryOpen, which settles how it is paid
 * for, and then to openCard, which gives the item and lets showCard lay a larger view over the
 * list. The set of opened places decides the price, the need for an ad and the look of the cards,
 * so the list is refreshed once that view closes.
 */
import { mgrPartLottery } from '../../../avatar/lottery/mgrPartLottery';
import type { ItemInfo } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { middleOf } from '../../../ui/helper/places';
import { FlopOpenCardItem } from './FlopOpenCardItem';
import { flopCardItem } from './flopCardItem';

const AD = 'video_open_flop_card';
/** Each card costs this many diamonds more than the one before. */
const PRICE_STEP = 10;

const NODES = { cc_labelDesc: 'Label', cc_scrollView: listOf<flopCardItem>(), cc_btnClose: 'UIButton' } as const;

/** Cards with gifts lie face down. The first is free, and later ones open by an ad. */
export class PanelFlopCard extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  private readonly itemIds: readonly ItemInfo[] = mgrPartLottery.getAllLotteryItems();
  /** The places of the cards that are open. */
  private readonly opened = new Set<number>();
  private openCardItem: FlopOpenCardItem | null = null;
  /**
   * The place travels with the card through the ad. If that card is open by the time the ad ends,
   * nothing is given and the callback returns false.
   */
  private readonly ad = this.own(new AskedAd(AD, (card) => !this.opened.has(card.idx) && this.openCard(card.idx)));

  private get isForAd() {
    // With flop_open_card_adv at 3, the ad is due from the third card on, as 2 open cards reach 3
    // - 1. While the ad is not active, diamonds are asked for instead.
    return this.opened.size >= db.cop.flop_open_card_adv - 1 && mgrAdv.getActive(AD);
  }
  private get price() {
    // Cards opened by an ad count too: with 0, 1 and 2 cards open the next one costs 0, 10 and 20.
    return PRICE_STEP * this.opened.size;
  }

  override buildUi() {
    this.scrollView.onItemCreate = () => fadeInEntry(new flopCardItem({ fOnClickItem: (idx) => this.tryOpen(idx) }));
    this.scrollView.onItemChange = (item, idx) =>
      item.setData({ ...this.itemIds[idx]!, idx, isOpen: this.opened.has(idx), isForAd: this.isForAd });
    this.refresh();
  }
  private refresh() {
    this.scrollView.updateList(this.itemIds.length);
    if (this.isForAd) this.labelDesc.text = '看视频免费';
    else this.labelDesc.text = this.price > 0 ? `本次消耗${this.price}钻石` : '本次免费';
  }

  private tryOpen(idx: number) {
    // Only one opened card is held at a time, so taps wait until it is closed.
    if (this.openCardItem) return;
    if (this.isForAd) this.ad.play({ ...this.itemIds[idx]!, idx });
    else if (mgrAlert.pay(CURRENCY.diamond, this.price)) this.openCard(idx);
  }
  /** Opens a card. What it holds belongs to the player at once. */
  private openCard(idx: number) {
    const item = this.itemIds[idx]!;
    models.mItem.give(item);
    this.opened.add(idx);
    // An ad can end after the panel is gone. The item is given and the place marked by then, and
    // only the display is skipped.
    if (this.isDisposed) return;
    // Showing a second card would overwrite openCardItem and lose the first, so here only the list
    // is redrawn.
    if (this.openCardItem) this.refresh();
    else this.showCard(idx, item);
  }
  private showCard(idx: number, item: ItemInfo) {
    const entry = this.scrollView.getItem(idx);
    if (!entry) return this.refresh();
    entry.resNode.visible = false;
    const onFclose = () => {
      entry.resNode.visible = true;
      this.openCardItem?.dispose();
      this.openCardItem = null;
      this.refresh();
    };
    // Measured within the list's parent, because the opened card is added to that node.
    const from = middleOf(entry.resNode, this.cards);
    this.openCardItem = this.own(new FlopOpenCardItem({ item, from, onFclose })).addTo(this.cards);
  }
  /** The node in which the list stands. */
  private get cards() {
    return this.scrollView.node.parent!;
  }

  on_click_btnClose() {
    this.close();
  }
}
