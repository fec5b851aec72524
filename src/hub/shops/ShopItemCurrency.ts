import type { PayRow } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { AskedAd } from '../../services/ads/AskedAd';
import type { PACK_AD } from '../../services/pay/packs';
import { CURRENCY, PAY_GROUP } from '../../tables/items';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';

const NODES = {
  cc_icon: 'Sprite',
  cc_count: 'Label',
  cc_buttonAdv: 'UIButton',
  cc_buttonBuy: 'UIButton',
  cc_price: 'Label',
  cc_spriteCost: 'Sprite',
  cc_activeTip: 'Label',
} as const;

/** A pack of the shop, or one of the cat's goods. It asks for the purchase; the open shop makes it. */
export class ShopItemCurrency extends withNodes(ViewBase<void>, NODES) {
  private payId = '';

  /** `ad` plays the ads that pay for packs. */
  constructor(private readonly ad?: AskedAd<typeof PACK_AD>) {
    super();
  }

  setPayId(payId: PayRow['id']) {
    this.payId = payId;
    this.callIfLoaded(() => {
      const row = db.get_pay_db(payId);
      if (row) this.showGoods(row);
    });
  }
  private showGoods(row: PayRow) {
    const isActive = models.mPay.getActive(row.id);
    const isPack = row.gid === PAY_GROUP.currencyPacks;
    const isForAd = isPack && row.costItemId === CURRENCY.ad;
    this.icon.loadImage(row.icon);
    this.count.text = `*${row.getCount}`;
    this.activeTip.visible = !isActive;
    this.buttonAdv.node.visible = isActive && isForAd;
    this.buttonBuy.node.visible = isActive && !isForAd;
    if (!isActive) return;

    const holdsCoins = isPack && row.getItemId === CURRENCY.coin;
    const isForMoney = isPack && !isForAd && row.getItemId === CURRENCY.diamond;
    if (holdsCoins || isForMoney) this.count.text = `${models.mPay.countIn(row)}`;
    this.spriteCost.visible = !isForMoney;
    this.price.text = isForMoney ? `${row.costCount}元购买` : `${row.costCount}购买`;
  }

  on_click_buttonAdv() {
    this.ad?.play(this.payId);
  }
  on_click_buttonBuy() {
    _G.sendMsg('UI_CLICK_SHOP_ITEM', this.payId);
  }
}
