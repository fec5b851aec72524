/*
 * Offers coins in two ways, an ad or a payment in diamonds, both sized by what the doll earns per
 * second. The ad half is set up first; without an ad it is hidden and the paid half takes its
 * place. Either way ends in `give`, which closes the panel and hands out the coins.
 */
import { GameUtility } from '../../core/tools/GameUtility';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';
import { alertNotEnough } from '../alerts/dialogs';
import { mgrOffline } from '../game/mgrOffline';
import { type Gift, GiftPanel } from './GiftPanel';

/**
 * A purchase uses 28 twice, for the diamonds spent and the coins received.
 */
const [REASON_BOUGHT, REASON_FREE] = [28, 29];

/** Coins that the doll would earn in so many seconds. */
const worth = (seconds: number) => Math.trunc(mgrOffline.offlinePerSecond * seconds);

/** Coins for an ad, or many more for diamonds. */
export class PanelCoinGift extends GiftPanel {
  override resourceName = 'res/ui/PanelCoinGift.json';
  protected override readonly params = 'coin';
  private pack!: Gift;

  override buildUi() {
    const { free_coin_time, diamond_coin_time } = db.game_cnf;
    if (!this.offer({ itemId: CURRENCY.coin, count: worth(free_coin_time), reason: REASON_FREE })) {
      this.freeNode.visible = false;
      this.superNode.y = 0;
    }
    this.pack = { itemId: CURRENCY.coin, count: worth(diamond_coin_time), reason: REASON_BOUGHT };
    this.superCount.text = `*${GameUtility.convertCoinString(this.pack.count)}`;
    this.superPrice.text = `${this.price}购买`;
  }
  private get price() {
    return db.get_pay_db(PAY_ID.COIN_GIFT)?.costCount ?? 0;
  }

  on_click_buttonSuper() {
    // `give` does nothing while the panel closes, so a second tap must stop here, before diamonds
    // are taken.
    if (this.isClosing) return;
    if (models.mItem.subItem(CURRENCY.diamond, this.price, REASON_BOUGHT)) this.give(this.pack);
    else alertNotEnough(CURRENCY.diamond);
  }
}
