import { mgrAlert } from '../../../../hub/mgrAlert';
import type { ManicureShopSuitRow } from '../../../../tables/manicure';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { cutToFrame } from '../hand/cutToFrame';
import { SuitHand } from './SuitHand';
import { showProgress } from './showProgress';

const HAND_SCALE = 0.22;
const MARGIN = 8;

const NODES = {
  cc_nodeBox: 'Sprite',
  cc_stillHand: 'Sprite',
  cc_nodeAvatar: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_barValue: 'Label',
  cc_suitName: 'Label',
} as const;

/** A suit in the list: its hand, and how many of its parts the player has. */
export class ManicureShopSuitItem extends withNodes(ViewBase, NODES) {
  private hand!: SuitHand;
  private suitId = '';

  override onCreateComplete() {
    this.hand = this.own(new SuitHand(this.nodeAvatar, HAND_SCALE));
    // The frame is also part of the finished picture.
    cutToFrame(this.nodeAvatar, this.stillHand, MARGIN);
    const open = () => mgrAlert.openPanelLoading('PanelManicureShopSuitDetail', { suitId: this.suitId });
    addScrollViewClick(this.nodeBox, open, null, true);
  }

  refreshItem(suit: Readonly<ManicureShopSuitRow>) {
    this.callIfLoaded(() => {
      if (suit.id !== this.suitId) this.hand.show(suit, () => this.keepPicture());
      this.suitId = suit.id;
      this.suitName.text = suit.name;
      showProgress(suit.id, this.barMask, this.barValue);
    });
  }

  /** Each nail has a mask, so this many hands are only fast as finished pictures. */
  private keepPicture() {
    this.stillHand.isStill = true;
  }
}
