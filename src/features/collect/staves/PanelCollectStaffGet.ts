import type { PanelContexts } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { STAFFID_NAME_MAP as STAFF } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { ChipSourcePanel } from '../ChipSourcePanel';
import { callStaff } from './callStaff';
import { progressOfStaff } from './progress';
import { STAFFID_DICT } from './staffSources';

/** Shows where the pieces of a staff are won, and leads there. If the player has the staff, she calls it here. */
export class PanelCollectStaffGet extends ChipSourcePanel<PanelContexts['PanelCollectStaffGet']> {
  override buildUi() {
    const { staffId } = this.context;
    const row = db.get_collect_staff_db(staffId);
    const source = STAFFID_DICT[staffId];
    // A staff without sources here shows no progress.
    this.showSource(source, row?.chipId, source ? progressOfStaff(staffId) : [0, 0], row?.name);
  }

  /** The label of the button depends on the progress, but its effect depends on whether the player has the staff. */
  on_click_buttonGo() {
    const { staffId } = this.context;
    const source = STAFFID_DICT[staffId];
    if (!source) return;
    if (models.mItem.isOwned(staffId)) return callStaff(staffId, this);
    if (staffId === STAFF.KCFZ && registry.mgrClassRoom.isUsedUp()) return;
    mgrJumpPanel.jumpTo(source.jump);
  }
}
