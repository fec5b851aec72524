import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import { Logger } from '../../core/Logger';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { db } from '../../data/tables/db';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PACK_AD } from '../../services/pay/packs';
import { CURRENCY } from '../../tables/items';
import { PanelGiftBase } from './PanelGiftBase';

/** Offers diamonds for an ad to a player who is short of them. */
export class PanelDiamondGift extends PanelGiftBase {
  protected readonly adParams = 'diamond';

  override buildUi() {
    this.showOnly(this.freeNode);
    if (!mgrAdv.getActive(PACK_AD)) {
      Logger.log('没有获取钻石的渠道');
      return this.close(true);
    }
    const count = db.get_pay_db(PAY_ID.FREE_DIAMON)!.getCount;
    this.offerForAd({ itemId: CURRENCY.diamond, count }, ITEM_REASON.diamondsByAd);
  }
}
