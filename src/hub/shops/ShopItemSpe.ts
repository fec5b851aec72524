import type { PayRow } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { setStars } from '../../ui/effects/stars';
import { addScrollViewClick } from '../../ui/helper/taps';

const NODES = {
  cc_bg: 'Image',
  cc_icon: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_name: 'Label',
  cc_costIcon: 'Sprite',
  cc_price: 'Label',
  cc_tipText: 'Label',
} as const;

/** A rare part in the shop. A tap asks for its purchase. */
export class ShopItemSpe extends withNodes(ViewBase<void>, NODES) {
  private payId = '';

  override onCreateComplete() {
    addScrollViewClick(this.bg, () => this.askToBuy());
  }

  setPayId(payId: PayRow['id']) {
    this.payId = payId;
    this.callIfLoaded(() => {
      const row = db.get_pay_db(payId);
      if (row) this.showPart(row);
    });
  }
  private showPart({ id, icon, getItemId = '', costItemId, costCount }: Readonly<PayRow>) {
    const part = db.get_item_db(getItemId);
    this.icon.loadImage(icon);
    setStars(this.stars, part?.quality ?? 0);
    this.name.text = part?.name ?? '';
    const isActive = models.mPay.getActive(id);
    this.price.visible = isActive;
    this.costIcon.visible = isActive;
    this.tipText.visible = !isActive;
    if (!isActive) return;
    // What the player already has costs nothing.
    const isFree = models.mItem.isSpare(getItemId);
    this.price.text = isFree ? '免费' : `*${costCount}`;
    this.costIcon.visible = !isFree;
    this.costIcon.loadImage(iconOf(costItemId));
  }

  private askToBuy() {
    if (models.mPay.getActive(this.payId)) _G.sendMsg('UI_CLICK_SHOP_ITEM', this.payId);
  }
}
