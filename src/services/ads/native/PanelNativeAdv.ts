import type { ContextOf } from '../../../contracts/panels';
import { Logger } from '../../../core/Logger';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { Timer } from '../../../core/Timer';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';
import { mgrAdv } from '../mgrAdv';

/** What counts as a tap on the ad besides its button, by the online parameter. */
const CLICK_MODE = { BIG_AREA: 2, SHADE: 3, SMALL_AREA: 4 } as const;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Box',
  cc_buttonPnlBig: 'UIButton',
  cc_buttonPnlSmall: 'UIButton',
  cc_title: 'Label',
  cc_desc: 'Label',
  cc_icon: 'Sprite',
  cc_labelAdSource: 'Label',
  cc_buttonClick: 'UIButton',
  cc_textBtn: 'Label',
  cc_buttonClose: 'UIButton',
} as const;

/** An interstitial that the game draws itself from what the channel brings. */
export class PanelNativeAdv extends withNodes(PanelBase<ContextOf<'PanelNativeAdv'>>, NODES) {
  override resourceName = 'res/ui/PanelNativeAdv.json';
  override panelLayer = PANEL_LAYER.FUNCTION;
  override blocksWhileLoading = false;
  override panelStyle = 0 as const;
  override openAndCloseAnimEnabled = true;

  /** One that is open keeps its ad. */
  override setContext() {}

  override buildUi() {
    Logger.log('打开原生广告...');
    const mode = db.cop.native_insert_mode;
    this.buttonPnlBig.node.visible = mode === CLICK_MODE.BIG_AREA;
    this.buttonPnlSmall.node.visible = mode === CLICK_MODE.SMALL_AREA;
    if (mode === CLICK_MODE.SHADE) addClickEvent(this.mask!, () => this.on_click_buttonClick());
    this.fill();
    this.registerMsg({
      ADV_CLICK_SUC: ({ advName }) => {
        if (advName === this.context?.userData.advName) Timer.callLaterFrame(1, () => this.close(), this);
      },
    });
    this.startProcMsg();
  }
  private fill() {
    const { title = '', desc = '', url, targetTitle = '', adSource = '' } = this.context?.nativeData ?? {};
    this.title.text = title;
    this.desc.text = desc;
    this.textBtn.text = targetTitle;
    this.labelAdSource.text = adSource;
    const place = { width: this.icon.width, height: this.icon.height };
    if (url) this.icon.loadImage(url, () => this.fitIcon(place));
  }
  /** As large as its place allows, about the middle of it. */
  private fitIcon({ width, height }: Readonly<{ width: number; height: number }>) {
    const { texture } = this.icon;
    if (!texture) return;
    const scale = Math.min(width / texture.width, height / texture.height);
    const size = { width: texture.width * scale, height: texture.height * scale };
    Object.assign(this.icon, size, { pivotX: size.width / 2, pivotY: size.height / 2 });
  }

  on_click_buttonClick() {
    if (!this.context?.nativeData) return;
    const { userData } = this.context;
    mgrAdv.onNativeAdvClick(userData.advName, userData);
  }
  on_click_buttonPnlBig() {
    this.on_click_buttonClick();
  }
  on_click_buttonPnlSmall() {
    this.on_click_buttonClick();
  }
  on_click_buttonClose() {
    this.close();
  }
  override dispose() {
    this.stopProcMsg();
    if (this.context) mgrAdv.closeAdv(this.context.userData.advName);
    super.dispose();
  }
}
