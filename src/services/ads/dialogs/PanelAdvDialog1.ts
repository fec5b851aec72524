import type { PanelContexts } from '../../../contracts/panels';
import { db } from '../../../data/tables/db';
import { withNodes } from '../../../ui/base/withNodes';
import { BUTTON_X } from '../../../ui/dialogs/ConfirmDialog';
import { vbuttonAdBanner } from '../native/vbuttonAdBanner';
import { PanelAdvDialog } from './PanelAdvDialog';

/** The dialog's place in `b_show_adv_btn_to_banner`. */
const BANNER_SLOT = 30;

const NODES = { cc_spriteButtonAd: 'Sprite', cc_imageicon: 'Image' } as const;

/** Offers something for an ad, with a picture of it, and may have a button that taps the native banner. */
export class PanelAdvDialog1 extends withNodes(PanelAdvDialog<PanelContexts['PanelAdvDialog1']>, NODES) {
  override resourceName = 'res/ui/PanelAdvDialog1.json';
  private bannerBtn: vbuttonAdBanner | null = null;

  override buildUi() {
    super.buildUi();
    const { url, scaleIcon } = this.context ?? {};
    if (url) this.imageicon.skin = url;
    if (scaleIcon) this.imageicon.scaleX = this.imageicon.scaleY = scaleIcon;
  }
  protected override placeButtons(hasCancelText: boolean) {
    super.placeButtons(hasCancelText);
    const hasRoom = !this.buttonCancel.node.visible;
    this.spriteButtonAd.visible = hasRoom && db.cop.b_show_adv_btn_to_banner[BANNER_SLOT] === 1;
    if (!this.spriteButtonAd.visible) return;
    this.bannerBtn = new vbuttonAdBanner();
    this.bannerBtn.create();
    this.bannerBtn.setParentNode(this.spriteButtonAd, BANNER_SLOT);
    this.bannerBtn.pushAside(this.buttonYes.node, -BUTTON_X);
  }
  override dispose() {
    this.bannerBtn?.dispose();
    super.dispose();
  }
}
