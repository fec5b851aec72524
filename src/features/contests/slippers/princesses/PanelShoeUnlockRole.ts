/*
 * Shows the head of the princess named in the context and celebrates; the OK button just closes
 * the panel. An id without a row in the table leaves the picture as it is, but the celebration
 * still runs.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = { cc_spriteRoleHead: 'Sprite', cc_buttonOk: 'UIButton' } as const;

/** Says that a new princess can be chosen. */
export class PanelShoeUnlockRole extends withNodes(PanelBase<PanelContexts['PanelShoeUnlockRole']>, NODES) {
  override buildUi() {
    const row = db.get_shoe_suit_db(this.context.shoeRoleIdx);
    if (row) this.spriteRoleHead.loadImage(row.head);
    mgrAlert.celebrate();
  }
  on_click_buttonOk() {
    this.close();
  }
}
