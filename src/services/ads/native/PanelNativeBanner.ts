import type { Messages } from '../../../contracts/messages';
import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../core/Timer';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrAdv } from '../mgrAdv';
import { mgrBannerInt } from '../mgrBannerInt';
import { NativeAdFace } from './NativeAdFace';

const NODES = {
  cc_buttonBg: 'UIButton',
  cc_title: 'Label',
  cc_desc: 'Label',
  cc_icon: 'Image',
  cc_labelAdSource: 'Label',
} as const;

/**
 * A banner that the game draws itself. It opens with the request and becomes visible as soon as the channel sends
 * something.
 */
export class PanelNativeBanner extends withNodes(PanelBase<PanelContexts['PanelNativeBanner']>, NODES) {
  override panelLayer = PANEL_LAYER.FUNCTION;
  override blocksWhileLoading = false;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;
  private face!: NativeAdFace;

  override buildUi() {
    Logger.log('打开原生baner……');
    const { width, height } = this.node;
    this.setPosition((_G.canvasWidth - width) / 2, _G.canvasHeight - height);
    this.face = new NativeAdFace('PanelNativeBanner', this);
    this.face.fillEmpty();
    this.hide();
    this.registerMsg({
      NATIVE_ADV_LOADED: (ad) => this.fill(ad),
      ADV_CLICK_SUC: ({ advName }) => {
        if (advName === this.advName) Timer.callLaterFrame(1, () => this.close(), this);
      },
      ADV_CLOSE_NATIVE_BANNER: () => this.closePanelOnly(),
    });
    this.catchUp();
  }
  /** While the view was loading, the banner may have been closed, replaced or filled. */
  private catchUp() {
    const userData = mgrAdv.openBanner;
    if (!userData) return this.closePanelOnly();
    this.setContext({ userData });
    const ad = mgrAdv.getNativeAd(this.advName);
    if (ad) this.fill(ad);
  }
  private get advName() {
    return this.context.userData.advName;
  }

  private fill(ad: Messages['NATIVE_ADV_LOADED']) {
    if (ad.userData.advName !== this.advName) return;
    this.face.fillIcon(ad);
    this.enable = this.face.isFilled;
  }
  /** An empty banner stays hidden, even if the panel manager raises it for another request. */
  override show() {
    if (this.face.isFilled) super.show();
  }
  get isShow() {
    return this.face.isFilled && this.enable;
  }

  on_click_buttonBg() {
    this.clickBanner();
  }
  clickBanner() {
    this.face.click();
  }

  override on_click_buttonClose() {
    this.closeAd(true);
  }
  override close() {
    this.closeAd(false);
  }
  private closeAd(byPlayer: boolean) {
    if (this.isClosing) return;
    super.close();
    mgrBannerInt.noteClosed();
    mgrAdv.closeAdv(this.advName);
    mgrAdv.closeNativeAdv(this.advName, byPlayer);
  }
  /** Closes the panel without `closeAdv`, for when the ad point has already been closed. */
  private closePanelOnly() {
    super.close();
    mgrAdv.closeNativeAdv(this.advName, false);
  }
}
