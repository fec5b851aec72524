/*
 * Shows a dialog with an item's icon and a character's picture, and hands the player's answer back
 * to whoever opened it. The answers are callbacks in the context: building the UI hides the
 * refusing and closing buttons if theirs is absent, and a tap passes the matching callback to
 * closeWith. Nothing about the customer is changed here.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { db } from '../../../../data/tables/db';
import { iconOf } from '../../../../data/tables/items';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = {
  cc_imageRole: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** Asks whether to send away a customer who has promised a part of a suit. */
export class PanelDIYChangeCustomer extends withNodes(PanelBase<PanelContexts['PanelDIYChangeCustomer']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const { itemId, roleId, cancel, close } = this.context;
    this.buttonNo.node.visible = !!cancel;
    this.buttonClose.node.visible = !!close;
    // A role without a table row or picture leaves imageRole as the layout has it, while the
    // item's icon loads either way.
    const picture = db.get_role_db(roleId)?.image;
    this.spriteIcon.loadImage(iconOf(itemId));
    if (picture) this.imageRole.loadImage(picture);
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
}
