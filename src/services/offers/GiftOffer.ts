import type { ItemInfo } from '../../contracts/shared';
import { db } from '../../data/tables/db';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { showItem } from '../../ui/helper/icons';
import { pointAt } from '../pointAt';
import { showAfter } from './showAfter';

const NODES = {
  cc_buttonClose: 'UIButton',
  cc_item1: 'Sprite',
  cc_itemAmount1: 'Label',
  cc_item2: 'Sprite',
  cc_itemAmount2: 'Label',
  cc_buttonSub: 'UIButton',
  cc_buttonThank: 'UIButton',
  cc_labelRewarded: 'Sprite',
} as const;

/**
 * The base of the offers that promise two gifts for something that the channel must confirm. The hub gives them after
 * the confirmation.
 */
export abstract class GiftOffer extends withNodes(PanelBase3D, NODES) {
  protected abstract readonly gifts: readonly [ItemInfo, ItemInfo];
  /** The panel closes when this message arrives. */
  protected abstract readonly successMessage: 'MSG_ON_ADD_SUBSCRIBE_RESULT' | 'OPEN_URL_ARK_REWARD_SUCCEND';

  protected abstract wasRewarded(): boolean;
  /** Sends the request to the channel for which the gifts are promised. */
  abstract on_click_buttonSub(): void;

  override buildUi() {
    this.registerMsg({ [this.successMessage]: () => this.close() });
    showItem(this.gifts[0], this.itemAmount1, this.item1);
    showItem(this.gifts[1], this.itemAmount2, this.item2);

    const wasRewarded = this.wasRewarded();
    this.labelRewarded.visible = wasRewarded;
    this.buttonClose.node.visible = wasRewarded;
    this.buttonSub.node.visible = !wasRewarded;
    this.buttonThank.node.visible = !wasRewarded;
    if (wasRewarded) return;
    showAfter(db.cop.subscribe_close_delay_time, this.buttonThank.node);
    if (db.cop.b_subscribe_finger) pointAt(this, this.buttonSub.node);
  }

  on_click_buttonThank() {
    this.close();
  }
}
