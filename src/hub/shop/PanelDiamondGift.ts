/*
 * Offers diamonds for an ad and nothing else, so the paid half is hidden from the start. The panel
 * stays open only if `offer` finds an ad; otherwise it logs this and closes at once.
 */
import { Logger } from '../../core/Logger';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';
import { GiftPanel } from './GiftPanel';

const REASON_FREE = 30;

/** Diamonds for an ad. */
export class PanelDiamondGift extends GiftPanel {
  override resourceName = 'res/ui/PanelDiamondGift.json';
  protected override readonly params = 'diamond';

  override buildUi() {
    this.superNode.visible = false;
    this.freeNode.y = 0;
    const count = db.get_pay_db(PAY_ID.FREE_DIAMON)?.getCount ?? 0;
    if (this.offer({ itemId: CURRENCY.diamond, count, reason: REASON_FREE })) return;
    Logger.log('没有获取钻石的渠道');
    this.close(true);
  }
}
