import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../contracts/panels';
import type { PayRow } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { WidgetNativeAdv } from '../../services/ads/native/WidgetNativeAdv';
import { PACK_AD } from '../../services/pay/packs';
import { CURRENCY, PAY_GROUP } from '../../tables/items';
import type { ValueOf } from '../../tables/types';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { fadeInEntry } from '../../ui/effects/entrances';
import { mgrAlert } from '../mgrAlert';
import { buyFromShop } from './buyFromShop';
import { ShopItemCurrency } from './ShopItemCurrency';
import { ShopItemSpe } from './ShopItemSpe';

type PayId = PayRow['id'];

const TAB = { packs: 1, rareParts: 2 } as const;
type Tab = ValueOf<typeof TAB>;

/** Statistics events: the shop is opened for the first time, and each time. */
const EVENT = { firstOpened: 7041, opened: 7201 };
const HEIGHT_WITH_AD = 830;

const NODES = {
  cc_bg: 'Box',
  cc_bgImage: 'Image',
  cc_toggle1: 'UIToggle',
  cc_toggle2: 'UIToggle',
  cc_scrollView1: listOf<ShopItemCurrency>(),
  cc_scrollView2: listOf<ShopItemSpe>(),
  cc_advNode: 'Sprite',
} as const;

/** Sells packs of coins and diamonds: for ads, for diamonds and for money. */
export class PanelShop extends withNodes(PanelBase<PanelContexts['PanelShop'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private curToggle: Tab = TAB.packs;
  /** The goods of the visible list. */
  private payIds: PayId[] = [];

  override buildUi() {
    const ad = this.own(new AskedAd(PACK_AD, (payId) => this.giveForAd(payId)));
    this.scrollView1.onItemCreate = () => fadeInEntry(new ShopItemCurrency(ad));
    this.scrollView2.onItemCreate = () => fadeInEntry(new ShopItemSpe());
    this.scrollView1.onItemChange = (cell, index) => cell.setPayId(this.payIds[index]!);
    this.scrollView2.onItemChange = (cell, index) => cell.setPayId(this.payIds[index]!);
    new WidgetNativeAdv('emb_shop', this.advNode, () => this.makeRoomForAd());

    const tab = this.context?.curToggle ?? TAB.packs;
    if (tab === TAB.rareParts) {
      Logger.error('改版后应该没有稀有分类了:2021/2/26');
      this.toggle2.check(true);
    }
    this.showTab(tab);

    this.registerMsg({
      UI_CLICK_SHOP_ITEM: (payId) => this.buy(payId),
    });
    GameStatistics.statisCommonEventOnce(EVENT.firstOpened);
    GameStatistics.statisCommonEvent(EVENT.opened);
  }
  private makeRoomForAd() {
    this.bgImage.height = HEIGHT_WITH_AD;
    this.bg.height = HEIGHT_WITH_AD;
  }

  private showTab(tab: Tab) {
    const showsPacks = tab === TAB.packs;
    this.curToggle = tab;
    this.payIds = showsPacks ? offerPacks() : models.mPay.getPays(PAY_GROUP.rareParts);
    this.scrollView1.node.visible = showsPacks;
    this.scrollView2.node.visible = !showsPacks;
    const list = showsPacks ? this.scrollView1 : this.scrollView2;
    list.updateList(this.payIds.length);
  }

  private buy(payId: PayId) {
    if (!this.isClosing) buyFromShop(payId, (items) => this.showBought(items));
  }
  private giveForAd(payId: PayId): boolean {
    if (!models.mPay.getPays(PAY_GROUP.currencyPacks).includes(payId)) return false;
    models.mPay.buyGoods(payId, (_success, items) => this.showBought(items), ITEM_REASON.shopByAd, true);
    return true;
  }
  private showBought(items: ItemInfo[] = []) {
    mgrAlert.alertItems(items);
    // The channel may confirm a payment after the player has left.
    if (!this.isDisposed) this.showTab(this.curToggle);
  }

  on_click_toggle1() {
    this.showTab(TAB.packs);
  }
  on_click_toggle2() {
    this.showTab(TAB.rareParts);
  }
}

/** Returns the packs that are on offer now. If packs for an ad are among them, that counts as offering the ad. */
function offerPacks(): PayId[] {
  const packs = models.mPay.getPays(PAY_GROUP.currencyPacks);
  if (!mgrAdv.getActive(PACK_AD)) return packs.filter((payId) => db.get_pay_db(payId)?.costItemId !== CURRENCY.ad);
  mgrAdv.statisVideoShow(PACK_AD);
  return packs;
}
