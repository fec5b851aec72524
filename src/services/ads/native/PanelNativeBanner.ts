import type { Messages } from '../../../contracts/messages';
import type { ContextOf } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { Timer } from '../../../core/Timer';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrAdv } from '../mgrAdv';

const NODES = {
  cc_buttonBg: 'UIButton',
  cc_title: 'Label',
  cc_desc: 'Label',
  cc_icon: 'Image',
  cc_labelAdSource: 'Label',
  cc_buttonClose: 'UIButton',
} as const;

/** A banner that the game draws itself. It opens with the request and shows as soon as the channel brings something. */
export class PanelNativeBanner extends withNodes(PanelBase<ContextOf<'PanelNativeBanner'>>, NODES) {
  override resourceName = 'res/ui/PanelNativeBanner.json';
  override panelLayer = PANEL_LAYER.FUNCTION;
  override blocksWhileLoading = false;
  override panelStyle = 0 as const;
  override bResetRootNode = false;

  private isFilled = false;

  override buildUi() {
    Logger.log('打开原生baner...');
    const { width, height } = this.node;
    this.setPosition((_G.canvasWidth - width) / 2, _G.canvasHeight - height);
    this.registerMsg({
      NATIVE_ADV_LOADED: (ad) => this.fill(ad),
      ADV_CLICK_SUC: ({ advName }) => {
        if (advName === this.advName) Timer.callLaterFrame(1, () => this.close(), this);
      },
      ADV_CLOSE_NATIVE_BANNER: () => this.closePanelOnly(),
    });
    this.startProcMsg();
    this.hide();
    // It may have come while the view was loading.
    const ad = mgrAdv.getNativeAd(this.advName);
    if (ad) this.fill(ad);
  }
  private get advName() {
    return this.context!.userData.advName;
  }

  private fill({ nativeData, userData }: Messages['NATIVE_ADV_LOADED']) {
    if (userData.advName !== this.advName || !nativeData) return;
    this.icon.skin = nativeData.url;
    this.title.text = nativeData.title;
    this.desc.text = nativeData.desc;
    this.labelAdSource.text = nativeData.adSource ?? '';
    this.isFilled = true;
    this.show();
  }
  get isShow() {
    return this.isFilled && this.enable;
  }

  on_click_buttonBg() {
    this.clickBanner();
  }
  clickBanner() {
    if (this.isFilled) mgrAdv.onNativeAdvClick(this.advName, this.context!.userData);
  }

  on_click_buttonClose() {
    this.closeAd(true);
  }
  override close() {
    this.closeAd(false);
  }
  private closeAd(byPlayer: boolean) {
    if (this.isClosing) return;
    super.close();
    mgrAdv.closeAdv(this.advName);
    mgrAdv.closeNativeAdv(this.advName, byPlayer);
  }
  /** Who closes the ad itself has told the channel so. */
  private closePanelOnly() {
    super.close();
    mgrAdv.closeNativeAdv(this.advName, false);
  }
  override dispose() {
    this.stopProcMsg();
    super.dispose();
  }
}
