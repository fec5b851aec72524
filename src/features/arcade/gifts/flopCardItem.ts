/*
 * Draws one gift card of a list and reports taps on it while it is face down. The list hands over
 * the data through setData, which keeps it for later taps and sets icon, count, mask and ad mark
 * from it. A tap never turns the card by itself: that takes another setData with isOpen set.
 */
import type { ItemInfo } from '../../../contracts/shared';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showItem } from '../../../ui/helper/icons';
import { addScrollViewClick } from '../../../ui/helper/taps';

const NODES = {
  cc_spriteitemIcon: 'Sprite',
  cc_labelCount: 'Label',
  cc_spriteCardMask: 'Sprite',
  cc_spriteAdv: 'Sprite',
  cc_btn: 'Sprite',
} as const;

interface FlopCard extends ItemInfo {
  readonly idx: number;
  readonly isOpen: boolean;
  /** The next card opens by an ad. */
  readonly isForAd: boolean;
}

/** A card that lies face down until it is opened. */
export class flopCardItem extends withNodes(ViewBase<{ fOnClickItem: (idx: number) => void }>, NODES) {
  private card!: FlopCard;

  override onCreateComplete() {
    addScrollViewClick(this.btn, () => this.tap(), null, true);
  }
  private tap() {
    if (!this.card.isOpen) this.context.fOnClickItem(this.card.idx);
  }
  setData(card: FlopCard) {
    this.card = card;
    // Data may arrive before the nodes have loaded, so the drawing waits for them.
    this.callIfLoaded(() => {
      showItem(card, this.labelCount, this.spriteitemIcon);
      this.spriteCardMask.visible = !card.isOpen;
      this.spriteAdv.visible = card.isForAd && !card.isOpen;
    });
  }
}
