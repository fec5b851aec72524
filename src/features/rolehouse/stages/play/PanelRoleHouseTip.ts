import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { db } from '../../../../data/tables/db';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';

const NODES = {
  ...numbered('cc_sprite', [1, 2, 3], 'Sprite'),
  cc_buttonYes: 'UIButton',
} as const;

/** Says that all floors of a house are open, and shows the new toys there. */
export class PanelRoleHouseTip extends withNodes(PanelBase<PanelContexts['PanelRoleHouseTip']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const { itemIds } = this.context;
    const pictures = [this.sprite1, this.sprite2, this.sprite3];
    if (itemIds.length < pictures.length) return;
    for (const [index, picture] of pictures.entries()) {
      const item = db.get_item_db_map()[itemIds[index]!];
      if (item) picture.loadImage(item.icon);
    }
  }
  on_click_buttonYes() {
    this.close();
  }
}
