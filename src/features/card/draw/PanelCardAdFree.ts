/*
 * Offers diamonds for an ad and a way to the arena. The amount comes from a pay row, and the same
 * number is shown on the label and given by the ad. Whether the ad is active is checked once,
 * while the interface is built. The arena button works independently of that check.
 */
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PAY_ID } from '../../../data/constants/PAY_ID';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';

const SHOP_AD = 'shop_item';

const NODES = {
  cc_boxAdFree: 'Box',
  cc_labelCount: 'Label',
  cc_buttonAd: 'UIButton',
  cc_buttonToPvp: 'UIButton',
} as const;

/** Tells a player who is short of diamonds how to get some: for an ad, or in the arena. */
export class PanelCardAdFree extends withNodes(PanelBase<PanelContexts['PanelCardAdFree'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * Without the pay row, the count is 0.
   */
  private readonly count = db.get_pay_db(PAY_ID.FREE_DIAMON)?.getCount ?? 0;
  private readonly ad = this.own(
    new AskedAd(SHOP_AD, () => {
      this.close();
      mgrAlert.addAndAlert({ itemId: CURRENCY.diamond, count: this.count }, ITEM_REASON.diamondsByAd);
    }),
  );

  override buildUi() {
    const isOffered = mgrAdv.getActive(SHOP_AD);
    this.boxAdFree.visible = isOffered;
    // With the ad part hidden, its label, animation and video statistics are skipped too.
    if (!isOffered) return;
    this.labelCount.text = `${this.count}钻石`;
    playBreathe(this.buttonAd.node);
    mgrAdv.statisVideoShow(SHOP_AD);
  }

  on_click_buttonAd() {
    this.ad.play('diamond');
  }
  on_click_buttonToPvp() {
    this.closeWith(() => {
      mgrAlert.openPanelLoading('PanelCardPvp');
      // Runs after the arena has been asked for; both the context and its callback may be absent.
      this.context?.fOnClick?.();
    });
  }
}
