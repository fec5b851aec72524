import type { PanelContexts } from '../../contracts/panels';
import { keepForGood } from '../../core/load/freshness';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';

/** The dialog's places in two online parameters: for banner buttons, and for the strip of other games. */
const BANNER_SLOT = 0;
const MORE_GAMES_SLOT = 1;
/** The strip of other games is placed lower, between the banner's button and the banner. */
const STRIP_OFFSET_Y = -80;

const NODES = {
  cc_titleLabel: 'Label',
  cc_descLabel: 'Label',
  cc_buttonNo: 'UIButton',
  cc_noLabel: 'Label',
  cc_buttonYes: 'UIButton',
  cc_yesLabel: 'Label',
  cc_buttonClose: 'UIButton',
  // Where the button of the native banner stands: without a cancel button, and with one.
  cc_spriteButtonAd: 'Sprite',
  cc_spriteBannerBtn: 'Sprite',
} as const;

/**
 * A message with up to three buttons. Other dialogs derive from it to have their own name, and so their own settings.
 */
export class PanelDialog extends withNodes(PanelBase<PanelContexts['PanelDialog']>, NODES) {
  // Both views are the same but for the colours of their buttons.
  override resourceName = `res/ui/${this.context?.isLoss ? 'PanelDialogOfLoss' : 'PanelDialog'}.json`;
  override panelName = 'PanelDialog';
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    // Any screen may ask the player something, even if the connection is lost.
    keepForGood(this.resourceName);
    const { desc, countDown, title, confirmText, cancelText, confirm, cancel, close, closeMsg } = this.context;
    this.descLabel.text = countDown?.() || desc || 'None';
    if (countDown) {
      this.schedule(1, () => {
        this.descLabel.text = countDown();
      });
    }
    if (title) this.titleLabel.text = title;
    if (confirmText) this.yesLabel.text = confirmText;
    if (cancelText) this.noLabel.text = cancelText;
    // If the context has text for the cancel button, the button is shown, even if it only closes the dialog.
    const hasCancel = !!cancel || !!cancelText;
    this.buttonNo.node.visible = hasCancel;
    this.buttonClose.node.visible = !!close;
    this.buttonYes.node.visible = hasCancel || !!confirm || !close;
    if (closeMsg) this.registerMsg({ [closeMsg]: () => this.onRecieveMsg() });
    this.showBannerButton(hasCancel);
  }
  private showBannerButton(hasCancel: boolean) {
    if (hasCancel) this.spriteButtonAd.visible = false;
    const place = hasCancel ? this.spriteBannerBtn : this.spriteButtonAd;
    place.visible = db.cop.b_show_adv_btn_to_banner[BANNER_SLOT] === 1;
    const bannerButton = this.own(new registry.vbuttonAdBanner());
    bannerButton.create();
    bannerButton.setParentNode(place, BANNER_SLOT);
    registry.MoreGameBanner.setBannerVisible(this, true, MORE_GAMES_SLOT, STRIP_OFFSET_Y);
  }

  protected override get isQuestion() {
    return this.buttonNo.node.visible;
  }
  on_click_buttonYes() {
    this.closeWith(this.context.confirm);
  }
  on_click_buttonNo() {
    this.closeWith(this.context.cancel);
  }
  override on_click_buttonClose() {
    this.closeWith(this.context.close);
  }
  /** The message named by the context's `closeMsg` has arrived, so the question is no longer needed. */
  private onRecieveMsg() {
    this.stopProcMsg();
    this.close();
  }

  override dispose() {
    super.dispose();
    this.context.gone?.();
  }
}
