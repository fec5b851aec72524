import type { PanelContexts } from '../../../contracts/panels';
import { Logger } from '../../../core/Logger';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { Timer } from '../../../core/Timer';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';
import { mgrAdv } from '../mgrAdv';
import { NativeAdFace } from './NativeAdFace';

/** The values of `native_insert_mode` that make more than the button count as a tap on the ad. */
const CLICK_MODE = { bigArea: 2, shade: 3, smallArea: 4 };

const NODES = {
  cc_mask: 'Sprite',
  cc_buttonPnlBig: 'UIButton',
  cc_buttonPnlSmall: 'UIButton',
  cc_title: 'Label',
  cc_desc: 'Label',
  cc_icon: 'Sprite',
  cc_labelAdSource: 'Label',
  cc_buttonClick: 'UIButton',
  cc_textBtn: 'Label',
} as const;

/** An interstitial that the game draws itself from the channel's data. */
export class PanelNativeAdv extends withNodes(PanelBase<PanelContexts['PanelNativeAdv']>, NODES) {
  override panelLayer = PANEL_LAYER.FUNCTION;
  override blocksWhileLoading = false;
  override panelStyle = PANEL_STYLE.overlay;
  private face!: NativeAdFace;

  /** A panel that is already open keeps its ad. */
  override setContext() {}

  override buildUi() {
    Logger.log('打开原生广告……');
    const { advName } = this.context.userData;
    this.face = new NativeAdFace('PanelNativeAdv', this);
    this.face.fillIcon(this.context);
    this.initClickType();
    this.registerMsg({
      NATIVE_ADV_LOADED: (ad) => {
        if (ad.userData.advName === advName) this.face.fillIcon(ad);
      },
      ADV_CLICK_SUC: (clicked) => {
        if (clicked.advName === advName) Timer.callLaterFrame(1, () => this.close(), this);
      },
    });
  }
  private initClickType() {
    const mode = db.cop.native_insert_mode;
    this.buttonPnlBig.node.visible = mode === CLICK_MODE.bigArea;
    this.buttonPnlSmall.node.visible = mode === CLICK_MODE.smallArea;
    if (mode === CLICK_MODE.shade) addClickEvent(this.mask, () => this.face.click());
  }

  on_click_buttonClick() {
    this.face.click();
  }
  on_click_buttonPnlBig() {
    this.face.click();
  }
  on_click_buttonPnlSmall() {
    this.face.click();
  }
  override dispose() {
    mgrAdv.closeAdv(this.context.userData.advName);
    super.dispose();
  }
}
