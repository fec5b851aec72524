import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { db } from '../../../data/tables/db';
import type { Image, Label } from '../../../platform';
import type { UIButton } from '../../../ui/components/UIButton';
import { OfferDialog, setText } from './OfferDialog';

/** Half the distance between two buttons. */
export const BUTTON_X = 105;

/** Offers something for an ad. */
export class PanelAdvDialog<
  Context extends PanelContexts['PanelAdvDialog'] = PanelContexts['PanelAdvDialog'],
> extends OfferDialog<Context> {
  override resourceName = 'res/ui/PanelAdvDialog.json';
  override panelLayer = PANEL_LAYER.DIALOG;
  override _exportNodeInfo: Record<string, string> = {
    cc_mask: 'Sprite',
    cc_bg: 'Box',
    cc_spriteBg: 'Image',
    cc_titleLabel: 'Label',
    cc_descLabel: 'Label',
    cc_buttonClose: 'UIButton',
    cc_buttonCancel: 'UIButton',
    cc_cancelLabel: 'Label',
    cc_buttonYes: 'UIButton',
    cc_spriteAdFlag: 'Sprite',
    cc_yesLabel: 'Label',
  };
  declare readonly spriteBg: Image;
  declare readonly buttonClose: UIButton;
  declare readonly buttonCancel: UIButton;
  declare readonly cancelLabel: Label;
  declare readonly buttonYes: UIButton;
  declare readonly yesLabel: Label;

  override buildUi() {
    super.buildUi();
    const { confirmText, cancelText, clickType } = this.context ?? {};
    setText(this.yesLabel, confirmText);
    setText(this.cancelLabel, cancelText);
    // The whole dialog or all around it may count as the confirm button; a press is enough there.
    if (clickType === 2) this.spriteBg.on('mousedown', this, this.on_click_buttonYes);
    if (clickType === 3) this.mask?.on('mousedown', this, this.on_click_buttonYes);
    this.placeButtons(!!cancelText, db.cop.b_headline_strict_ad === 1);
  }
  /** Strict channels want a button to refuse beside that of the ad, and no cross. */
  protected placeButtons(hasCancelText: boolean, isStrict: boolean) {
    const hasCancel = hasCancelText || isStrict;
    this.buttonClose.node.visible = hasCancelText || !isStrict;
    this.buttonCancel.node.visible = hasCancel;
    this.buttonCancel.node.x = -BUTTON_X;
    this.buttonYes.node.x = hasCancel ? BUTTON_X : 0;
  }

  on_click_buttonYes() {
    this.closeWith(this.context?.confirm);
  }
  on_click_buttonCancel() {
    this.closeWith(this.context?.cancel);
  }
  on_click_buttonClose() {
    this.closeWith(this.context?.close ?? this.context?.cancel);
  }
}
