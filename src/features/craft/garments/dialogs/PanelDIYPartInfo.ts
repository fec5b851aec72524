/*
 * Fills a plain description from the name, icon and text in its context, with a banner below the
 * box, and lets the cat's dialog follow when it is closed.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const CAT_SLOT = 21;
const BANNER_SLOT = 3;

const NODES = {
  cc_bg: 'Box',
  cc_partName: 'Label',
  cc_icon: 'Sprite',
  cc_desc: 'Label',
  cc_buttonOk: 'UIButton',
} as const;

/** Describes a garment, a colour, a print or an ornament. */
export class PanelDIYPartInfo extends withNodes(PanelBase<PanelContexts['PanelDIYPartInfo']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { name, icon, desc } = this.context;
    this.partName.text = name;
    this.desc.text = desc;
    // The icon is optional: without one, the name and the text still show.
    if (icon) this.icon.loadImage(icon);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }
  on_click_buttonOk() {
    this.closeWith(() => PanelDialogCat.tryOpenPanel(CAT_SLOT));
  }
  override on_click_buttonClose() {
    // Closing by either button takes the same path, so the cat's dialog is tried both times.
    this.on_click_buttonOk();
  }
}
