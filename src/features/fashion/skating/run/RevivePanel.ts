import type { AdPoint } from '../../../../contracts/ads';
import type { PanelContexts } from '../../../../contracts/panels';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd, TOO_LATE } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const PRICE = 100;

const NODES = {
  cc_buttonBuy: 'UIButton',
  cc_buttonAdv: 'UIButton',
} as const;

/** Offers to continue a lost run for diamonds or an ad. Only the first answer counts. */
export abstract class RevivePanel extends withNodes(PanelBase<PanelContexts['PanelSkatingRevive']>, NODES) {
  override openAndCloseAnimEnabled = false;
  private readonly ad: AskedAd<AdPoint>;

  constructor(
    context: PanelContexts['PanelSkatingRevive'],
    private readonly adPoint: AdPoint,
  ) {
    super(context);
    this.ad = this.own(new AskedAd(adPoint, () => this.onAdWatched()));
  }
  override buildUi() {
    this.buttonAdv.node.visible = mgrAdv.offer(this.adPoint);
  }

  on_click_buttonBuy() {
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.answer(true);
  }
  on_click_buttonAdv() {
    this.ad.play();
  }
  /** The run goes on as soon as the player can steer. One that was given up cannot be continued. */
  private onAdWatched(): boolean {
    if (this.isClosing) return false;
    whenInFront(
      this,
      () => this.answer(true),
      () => this.ad.makeUp(TOO_LATE),
    );
    return true;
  }
  override on_click_buttonClose() {
    this.answer();
  }
  private answer(isPaid?: true) {
    this.closeWith(() => this.context.fOnClick(isPaid));
  }
}
