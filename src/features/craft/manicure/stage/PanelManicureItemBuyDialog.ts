import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { db } from '../../../../data/tables/db';
import { MoreGameBanner } from '../../../../services/otherGames/MoreGameBanner';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_descLabel: 'Label',
  cc_buttonClose: 'UIButton',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
} as const;

/** Asks before money is spent on a part of the nail shop. */
export class PanelManicureItemBuyDialog extends withNodes(
  PanelBase<PanelContexts['PanelManicureItemBuyDialog']>,
  NODES,
) {
  override resourceName = 'res/ui/PanelManicureItemBuyDialog.json';
  override panelLayer = PANEL_LAYER.DIALOG;
  override openAndCloseAnimEnabled = true;

  override buildUi() {
    const part = db.get_manicure_part_db(this.context.partId);
    if (!part) return this.close(true);
    this.spriteIcon.loadImage(part.icon);
    const currency = part.costItemId && db.get_item_db(part.costItemId)?.name;
    this.descLabel.text = `是否花费${part.costCount ?? 0}${currency ?? ''}购买`;
  }

  on_click_buttonClose() {
    this.close();
  }
  on_click_buttonNo() {
    this.closeWith(this.context.fOnCancel);
  }
  on_click_buttonYes() {
    this.closeWith(this.context.fOnYes);
  }

  override dispose() {
    MoreGameBanner.setBannerVisible(this, false);
    super.dispose();
  }
}
