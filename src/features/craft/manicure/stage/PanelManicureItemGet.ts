import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = { cc_spriteIcon: 'Sprite', cc_buttonYes: 'UIButton' } as const;

/** Shows a part of the nail shop that the player has just got. */
export class PanelManicureItemGet extends withNodes(PanelBase<PanelContexts['PanelManicureItemGet']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const part = db.get_manicure_part_db(this.context.partId);
    if (!part) return this.close(true);
    this.spriteIcon.loadImage(part.icon);
    mgrAlert.celebrateThing(this.spriteIcon);
  }

  on_click_buttonYes() {
    this.close();
  }
}
