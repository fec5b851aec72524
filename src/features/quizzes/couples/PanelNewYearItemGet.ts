import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_buttonYes: 'UIButton',
} as const;

/** Shows what a quest of the new year has given. */
export class PanelNewYearItemGet extends withNodes(PanelBase<PanelContexts['PanelNewYearItemGet']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const item = db.get_item_db(this.context.itemInfo.itemId);
    if (!item) return this.close(true);
    this.spriteIcon.loadImage(item.icon);
    this.labelName.text = item.name;
    mgrAlert.celebrateThing(this.spriteIcon);
  }

  on_click_buttonYes() {
    this.close();
  }
}
