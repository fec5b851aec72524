import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { db } from '../../../../data/tables/db';
import { BuyDialog } from '../../../../ui/dialogs/BuyDialog';

/** Asks before money is spent on a part of the nail shop. */
export class PanelManicureItemBuyDialog extends BuyDialog<PanelContexts['PanelManicureItemBuyDialog']> {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    const part = db.get_manicure_part_db(this.context.partId);
    if (!part) return this.close(true);
    const { icon, costItemId, costCount } = part;
    this.describe({ icon, costItem: costItemId, costCount });
  }
}
