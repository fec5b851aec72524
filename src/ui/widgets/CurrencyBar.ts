import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import { registry } from '../../core/registry';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';
import { withNodes } from '../base/withNodes';
import { CurrencyCounts } from './CurrencyCounts';

/** What an ad gives in each half of the bar. */
const GIFTS = {
  coin: { itemId: CURRENCY.coin, payId: PAY_ID.COIN_GIFT, reason: ITEM_REASON.coinsByAd },
  diamond: { itemId: CURRENCY.diamond, payId: PAY_ID.FREE_DIAMON, reason: ITEM_REASON.diamondsByAd },
} as const;
type Half = keyof typeof GIFTS;

const NODES = { cc_spriteAdFlag: 'Sprite', cc_spriteAdFlag2: 'Sprite' } as const;

/** Coins and diamonds in the corner of a screen. A tap plays an ad that gives more of them, or opens a gift. */
export class CurrencyBar extends withNodes(CurrencyCounts, NODES) {
  /** Whether the bar was drawn to give something for an ad. */
  private hasAds = false;
  private readonly ad = this.own(new registry.AskedAd('shop_item', (half) => this.payGift(half as Half)));

  constructor() {
    super();
    this.create();
  }

  override onCreateComplete() {
    this.hasAds = !!db.cop.b_show_currency_ad && registry.mgrAdv.checkActive('shop_item');
    super.onCreateComplete();
  }
  /** The marks of the ads go with the last ad of the day. */
  override refreshAddMarks() {
    super.refreshAddMarks();
    const hasAds = this.hasAds && registry.mgrAdv.getActive('shop_item');
    for (const flag of [this.spriteAdFlag, this.spriteAdFlag2]) flag.visible = hasAds;
  }

  override on_click_buttonCoin() {
    if (this.spriteAdFlag.visible) this.ad.play('coin');
    else super.on_click_buttonCoin();
  }
  override on_click_buttonDiamon() {
    if (this.spriteAdFlag2.visible) this.ad.play('diamond');
    else super.on_click_buttonDiamon();
  }
  private payGift(half: Half) {
    const { itemId, payId, reason } = GIFTS[half];
    const count = registry.mgrGame.getPayDbCount(payId)?.getCount ?? 0;
    registry.mgrAlert.addAndAlert({ itemId, count }, reason);
  }
}
