import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import { GameUtility } from '../../core/tools/GameUtility';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { freeCoins, PACK_AD, paidCoins } from '../../services/pay/packs';
import { CURRENCY } from '../../tables/items';
import { mgrAlert } from '../mgrAlert';
import { PanelGiftBase } from './PanelGiftBase';

/** Offers coins to a player who is short of them: a pack for an ad, and a larger one for diamonds. */
export class PanelCoinGift extends PanelGiftBase {
  protected readonly adParams = 'coin';
  /** The larger pack, as it was when the dialog opened. */
  private readonly paidPack = { itemId: CURRENCY.coin, count: paidCoins() };
  private readonly price = db.get_pay_db(PAY_ID.COIN_GIFT)!.costCount;

  override buildUi() {
    if (mgrAdv.getActive(PACK_AD)) {
      this.offerForAd({ itemId: CURRENCY.coin, count: freeCoins() }, ITEM_REASON.coinsByAd);
    } else this.showOnly(this.superNode);
    this.superCount.text = `*${GameUtility.convertCoinString(this.paidPack.count)}`;
    this.superPrice.text = `${this.price}购买`;
  }

  on_click_buttonSuper() {
    const reason = ITEM_REASON.giftForDiamonds;
    if (!mgrAlert.pay(CURRENCY.diamond, this.price, reason)) return;
    this.close();
    mgrAlert.addAndAlert(this.paidPack, reason);
  }
}
