import type { PanelContexts } from '../../../contracts/panels';
import { withNodes } from '../../../ui/base/withNodes';
import { BUTTON_X, showPicture } from '../../../ui/dialogs/ConfirmDialog';
import { BannerButton } from '../native/BannerButton';
import { PanelAdvDialog } from './PanelAdvDialog';

/** The dialog's place in `b_show_adv_btn_to_banner`. */
const BANNER_SLOT = 30;

const NODES = { cc_spriteButtonAd: 'Sprite', cc_imageicon: 'Image' } as const;

/** Offers something for an ad, with a picture of it. It may have a button that taps the native banner. */
export class PanelAdvDialog1 extends withNodes(PanelAdvDialog<PanelContexts['PanelAdvDialog1']>, NODES) {
  private readonly banner = this.own(new BannerButton(BANNER_SLOT));

  override buildUi() {
    super.buildUi();
    showPicture(this.imageicon, this.context);
  }
  protected override placeButtons(hasCancelText: boolean) {
    super.placeButtons(hasCancelText);
    const hasRoom = !this.buttonCancel.node.visible;
    this.spriteButtonAd.visible = hasRoom && this.banner.addTo(this.spriteButtonAd);
    this.banner.pushAside(this.buttonYes.node, -BUTTON_X);
  }
}
