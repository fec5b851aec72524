import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { vbuttonAdBanner } from '../../../../services/ads/native/vbuttonAdBanner';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const CAT_SLOT = 21;
const BANNER = { slot: 3, x: -100, y: 250 };

const NODES = {
  cc_partName: 'Label',
  cc_icon: 'Sprite',
  cc_desc: 'Label',
  cc_spriteBannerBtn: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** Tells something about a garment, a colour, a print or an ornament. */
export class PanelDIYPartInfo extends withNodes(PanelBase<PanelContexts['PanelDIYPartInfo']>, NODES) {
  override resourceName = 'res/ui/PanelDIYPartInfo.json';
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private banner: vbuttonAdBanner | null = null;

  override buildUi() {
    const { name = '', icon = '', desc = '' } = this.context ?? {};
    this.partName.text = name;
    this.desc.text = desc;
    if (icon) this.icon.loadImage(icon);
    if (!db.cop.b_show_adv_btn_to_banner[BANNER.slot]) return;
    this.banner = new vbuttonAdBanner();
    this.banner.create();
    this.banner.setParentNode(this.spriteBannerBtn, BANNER.slot);
    this.banner.setPosition(BANNER.x, BANNER.y);
  }
  on_click_buttonOk() {
    this.leave();
  }
  on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    this.closeWith(() => PanelDialogCat.tryOpenPanel(CAT_SLOT));
  }
  override dispose() {
    this.banner?.dispose();
    super.dispose();
  }
}
