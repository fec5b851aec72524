import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { Done } from '../../contracts/shared';
import { OPTION, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { GameUtility } from '../../core/tools/GameUtility';
import { PAY_ID } from '../../data/constants/PAY_ID';
import { BaseFacade } from '../../data/models/BaseFacade';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { CURRENCY } from '../../tables/items';
import { ViewBase } from '../base/ViewBase';
import { withNodes } from '../base/withNodes';
import { local2local } from '../helper/places';

/** What an ad brings in each half of the bar. */
const GIFTS = {
  coin: { itemId: CURRENCY.coin, payId: PAY_ID.COIN_GIFT, reason: ITEM_REASON.coinsByAd },
  diamond: { itemId: CURRENCY.diamond, payId: PAY_ID.FREE_DIAMON, reason: ITEM_REASON.diamondsByAd },
} as const;
type Half = keyof typeof GIFTS;

/** Where flying icons land, in the space of an icon. */
const LANDING = { x: 22, y: 22 };
const OUT_Y = -150;

const NODES = {
  cc_buttonCoin: 'UIButton',
  cc_coinIcon: 'Sprite',
  cc_coinCount: 'Label',
  cc_coinAdd: 'Sprite',
  cc_spriteAdFlag: 'Sprite',
  cc_buttonDiamon: 'UIButton',
  cc_diamondIcon: 'Sprite',
  cc_diamondCount: 'Label',
  cc_diamondAdd: 'Sprite',
  cc_spriteAdFlag2: 'Sprite',
} as const;

/** Coins and diamonds in the corner of a screen, with what brings more of them. */
export class CurrencyBar extends withNodes(ViewBase, NODES) {
  override resourceName = 'res/prefab/CurrencyBar.json';

  /** The halves of the bar whose ad is running. Ads that were started elsewhere pay nothing here. */
  private readonly awaited = new Set<Half>();

  constructor() {
    super();
    this.create();
  }

  override onCreateComplete() {
    const { mgrAlert, mgrAdv } = registry;
    if (!mgrAlert.uiCoinPos) {
      this.tryRefreshIconPos();
      // The places are measured again when the screen around the bar has come to rest.
      this.scheduleOnce(2.5, this.tryRefreshIconPos);
    }
    const hasAds = !!db.cop.b_show_currency_ad && mgrAdv.checkActive('shop_item');
    for (const flag of [this.spriteAdFlag, this.spriteAdFlag2]) {
      mgrAdv.setAdFlag(flag);
      flag.visible = hasAds;
    }
    this.refreshCoin();
    this.refreshDiamond();
    this.refreshAddMarks();
    this.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CURRENCY.coin) this.refreshCoin();
        if (itemId === CURRENCY.diamond) this.refreshDiamond();
      },
      SDK_COP_CHANGED: () => this.refreshAddMarks(),
      ADV_SHOW_SUC: ({ advName, params }) => {
        if (advName === 'shop_item') this.payGift(params as Half);
      },
      ADV_SHOW_FAIL: ({ advName }) => {
        if (advName === 'shop_item') this.awaited.clear();
      },
    });
    this.startProcMsg();
  }
  override dispose() {
    this.stopProcMsg();
    super.dispose();
  }

  moveIn(done?: Done) {
    this.callIfLoaded(() => {
      const end = () => {
        this.tryRefreshIconPos();
        done?.();
      };
      tween(this.node, true).to(0.3, { y: 0 }, OPTION.BACK_OUT).call(end).start();
    });
  }
  moveOut() {
    this.callIfLoaded(() => tween(this.node, true).to(0.3, { y: OUT_Y }, OPTION.SINE_OUT).start());
  }

  /** Tells `mgrAlert` where flying coins and diamonds land from now on. */
  tryRefreshIconPos() {
    this.callIfLoaded(() => {
      const layer = mgrPanel.getLayerNode(PANEL_LAYER.UI);
      const landing = (icon: Sprite) => local2local(icon, layer, { ...LANDING });
      registry.mgrAlert.initCurrencyIconPosition(landing(this.coinIcon), landing(this.diamondIcon), null);
    });
  }
  refreshCoin() {
    const count = BaseFacade.mItem.getItemCount(CURRENCY.coin);
    this.coinCount.text = GameUtility.convertCoinString(Math.floor(count));
  }
  refreshDiamond() {
    this.diamondCount.text = GameUtility.convertCoinString(BaseFacade.mItem.getItemCount(CURRENCY.diamond));
  }
  private refreshAddMarks() {
    this.coinAdd.visible = registry.mgrAlert.isCoinGiftEnable;
    this.diamondAdd.visible = registry.mgrAlert.isDiamondGiftEnable;
  }

  on_click_buttonCoin() {
    this.offerMore('coin', this.spriteAdFlag);
  }
  on_click_buttonDiamon() {
    this.offerMore('diamond', this.spriteAdFlag2);
  }
  private offerMore(half: Half, flag: Sprite) {
    const { mgrAlert, mgrAdv } = registry;
    if (!flag.visible) return mgrAlert.alertNotEnough(GIFTS[half].itemId, false);
    this.awaited.add(half);
    if (mgrAdv.dispatchAdv('shop_item', half, true)) return;
    this.awaited.delete(half);
    mgrAlert.alertText('广告拉取中，稍后再试');
  }
  private payGift(half: Half) {
    if (!this.awaited.delete(half)) return;
    const { itemId, payId, reason } = GIFTS[half];
    const count = registry.mgrGame.getPayDbCount(payId)?.getCount ?? 0;
    registry.mgrAlert.addAndAlert({ itemId, count }, reason);
  }
}
