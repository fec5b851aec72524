import type { PanelContexts } from '../../contracts/panels';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import type { Image } from '../../platform';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';
import { loadFitted } from '../helper/loadFitted';

/** Half the distance between two buttons. */
export const BUTTON_X = 105;

/** What confirms the dialog besides its button, by the context's `clickType`. */
const CLICK_TYPE = { buttonOnly: 1, dialog: 2, shade: 3 };

const NODES = {
  cc_spriteBg: 'Image',
  cc_titleLabel: 'Label',
  cc_descLabel: 'Label',
  cc_buttonCancel: 'UIButton',
  cc_cancelLabel: 'Label',
  cc_buttonYes: 'UIButton',
  cc_yesLabel: 'Label',
} as const;

/** Shows the picture that the context names, in the size given there. */
export function showPicture(picture: Image, { url, scaleIcon }: PanelContexts['PanelImgDialog']) {
  if (url) loadFitted(picture, url);
  if (scaleIcon) picture.scaleX = picture.scaleY = scaleIcon;
}

/** A message with a button to confirm, and one to cancel if there is text for it. */
export abstract class ConfirmDialog<Context extends PanelContexts['PanelImgDialog']> extends withNodes(
  PanelBase,
  NODES,
)<Context> {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const { desc, title, confirmText, cancelText, clickType } = this.context;
    this.descLabel.text = desc || 'None';
    if (title) this.titleLabel.text = title;
    if (confirmText) this.yesLabel.text = confirmText;
    if (cancelText) this.cancelLabel.text = cancelText;
    // A tap on the whole dialog, or on everything around it, may also confirm.
    if (clickType === CLICK_TYPE.dialog) this.spriteBg.on('click', this, this.on_click_buttonYes);
    if (clickType === CLICK_TYPE.shade) this.mask?.on('click', this, this.on_click_buttonYes);
    this.placeButtons(!!cancelText);
  }
  protected placeButtons(hasCancel: boolean) {
    this.buttonCancel.node.visible = hasCancel;
    this.buttonCancel.node.x = -BUTTON_X;
    this.buttonYes.node.x = hasCancel ? BUTTON_X : 0;
  }

  protected override get isQuestion() {
    return this.buttonCancel.node.visible;
  }
  on_click_buttonYes() {
    this.closeWith(this.context.confirm);
  }
  on_click_buttonCancel() {
    this.closeWith(this.context.cancel);
  }
  override on_click_buttonClose() {
    this.closeWith(this.context.close ?? this.context.cancel);
  }
}
