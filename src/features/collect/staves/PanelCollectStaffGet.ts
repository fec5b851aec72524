import type { PanelContexts } from '../../../contracts/panels';
import type { ItemId } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { STAFFID_NAME_MAP as STAFF } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL, type JumpId } from '../../../tables/codes';
import { ChipSourcePanel } from '../ChipSourcePanel';
import type { Chips } from '../chips';
import { callStaff } from './callStaff';
import { progressOfStaff } from './progress';
import { STAFFID_DICT } from './staffSources';

const WAYS: Readonly<Record<ItemId, JumpId>> = {
  [STAFF.KCFZ]: JUMP_PANEL.CANTEEN,
  [STAFF.PZFZ]: JUMP_PANEL.DOU_FU_GAME_PZ,
  [STAFF.ZYQ]: JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT,
  [STAFF.YRY]: JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT,
  [STAFF.JHWS]: JUMP_PANEL.FASHION_SKATING_2ND_PHASE,
};

/** Shows where the pieces of a staff are won, and leads there. If the player has the staff, she calls it here. */
export class PanelCollectStaffGet extends ChipSourcePanel<PanelContexts['PanelCollectStaffGet']> {
  override buildUi() {
    const { staffId } = this.context;
    const row = db.get_collect_staff_db(staffId);
    // A staff without sources here shows no progress.
    const progress: Chips = WAYS[staffId] ? progressOfStaff(staffId) : [0, 0];
    this.showSource(STAFFID_DICT[staffId], row?.chipId, progress, row?.name);
  }

  /** The label of the button depends on the progress, but its effect depends on whether the player has the staff. */
  on_click_buttonGo() {
    const { staffId } = this.context;
    const way = WAYS[staffId];
    if (way && models.mItem.isOwned(staffId)) return callStaff(staffId, this);
    if (!way) return;
    const { mgrClassRoom } = registry;
    if (staffId === STAFF.KCFZ && mgrClassRoom.getDailyCourseCount() <= 0) {
      return mgrClassRoom.tryAlertCourseCountNotEnough();
    }
    mgrJumpPanel.jumpTo(way);
  }
}
