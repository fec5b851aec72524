import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import { registry } from '../../core/registry';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';
import { withNodes } from '../base/withNodes';
import { CurrencyCounts } from './CurrencyCounts';

/** What an ad brings in each half of the bar. */
const GIFTS = {
  coin: { itemId: CURRENCY.coin, payId: PAY_ID.COIN_GIFT, reason: ITEM_REASON.coinsByAd },
  diamond: { itemId: CURRENCY.diamond, payId: PAY_ID.FREE_DIAMON, reason: ITEM_REASON.diamondsByAd },
} as const;
type Half = keyof typeof GIFTS;

const NODES = { cc_spriteAdFlag: 'Sprite', cc_spriteAdFlag2: 'Sprite' } as const;

/** Coins and diamonds in the corner of a screen. A tap plays an ad that brings more of them, or opens their gift. */
export class CurrencyBar extends withNodes(CurrencyCounts, NODES) {
  override resourceName = 'res/prefab/CurrencyBar.json';

  /** The halves of the bar whose ad is running. Ads that were started elsewhere pay nothing here. */
  private readonly awaited = new Set<Half>();

  constructor() {
    super();
    this.create();
  }

  override onCreateComplete() {
    const { mgrAdv } = registry;
    const hasAds = !!db.cop.b_show_currency_ad && mgrAdv.checkActive('shop_item');
    for (const flag of [this.spriteAdFlag, this.spriteAdFlag2]) {
      mgrAdv.setAdFlag(flag);
      flag.visible = hasAds;
    }
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName, params }) => {
        if (advName === 'shop_item') this.payGift(params as Half);
      },
      // Where a failed ad is offered once more, that one pays.
      ADV_SHOW_FAIL: ({ advName }) => {
        if (advName === 'shop_item' && db.cop.b_ad_video_replay_prompt !== 1) this.awaited.clear();
      },
    });
    super.onCreateComplete();
  }

  override on_click_buttonCoin() {
    if (this.spriteAdFlag.visible) this.playAd('coin');
    else super.on_click_buttonCoin();
  }
  override on_click_buttonDiamon() {
    if (this.spriteAdFlag2.visible) this.playAd('diamond');
    else super.on_click_buttonDiamon();
  }
  private playAd(half: Half) {
    this.awaited.add(half);
    if (registry.mgrAdv.dispatchAdv('shop_item', half, true)) return;
    this.awaited.delete(half);
    registry.mgrAlert.alertText('广告拉取中，稍后再试');
  }
  private payGift(half: Half) {
    if (!this.awaited.delete(half)) return;
    const { itemId, payId, reason } = GIFTS[half];
    const count = registry.mgrGame.getPayDbCount(payId)?.getCount ?? 0;
    registry.mgrAlert.addAndAlert({ itemId, count }, reason);
  }
}
