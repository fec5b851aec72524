import type { PanelContexts } from '../../../contracts/panels';
import type { ItemId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { STAFFID_NAME_MAP as STAFF } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL, type JumpId } from '../../../tables/codes';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { callStaff } from './callStaff';
import { progressOfStaff, shareOf } from './progress';
import { STAFFID_DICT } from './staffSources';

const BAR_TIME = 0.1;
const SOURCES: Readonly<Record<ItemId, JumpId>> = {
  [STAFF.KCFZ]: JUMP_PANEL.CANTEEN,
  [STAFF.PZFZ]: JUMP_PANEL.DOU_FU_GAME_PZ,
  [STAFF.ZYQ]: JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT,
  [STAFF.YRY]: JUMP_PANEL.ROLE_HOUSE_STAGE2_DIRECT,
  [STAFF.JHWS]: JUMP_PANEL.FASHION_SKATING_2ND_PHASE,
};

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Sprite',
  cc_labelTitle: 'Label',
  cc_spriteChipIcon: 'Sprite',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelUnlockProgress: 'Label',
  cc_labelDescCankao: 'Label',
  cc_buttonClose: 'UIButton',
  cc_buttonGo: 'UIButton',
  cc_labelBtn: 'Label',
} as const;

/** Shows where the pieces of a staff are won, and leads there. Who has the staff calls it here. */
export class PanelCollectStaffGet extends withNodes(PanelBase<PanelContexts['PanelCollectStaffGet']>, NODES) {
  override resourceName = 'res/ui/PanelCollectStaffGet.json';
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private isCalling = false;

  override buildUi() {
    const { staffId } = this.context;
    const row = db.get_collect_staff_db(staffId);
    const { title = '', desc = '' } = STAFFID_DICT[staffId] ?? {};
    this.labelTitle.text = title;
    this.labelDescCankao.text = desc;
    this.spriteChipIcon.loadImage(db.get_item_db(row?.chipId ?? '')?.icon ?? '');
    // The staves without a way from here count nothing.
    const progress = SOURCES[staffId] ? progressOfStaff(staffId) : ([0, 0] as const);
    const [have, needed] = progress;
    this.labelBtn.text = have >= needed ? `召唤${row?.name}` : '立即前往';
    this.labelUnlockProgress.text = progress.join('/');
    this.barMaskProgress.progress = 0;
    this.barMaskProgress.progressTo(shareOf(progress), null, BAR_TIME);
  }

  /** The button's words follow the progress, but what it does follows the staff itself. */
  on_click_buttonGo() {
    if (this.isCalling || this.isClosing) return;
    const { staffId } = this.context;
    const source = SOURCES[staffId];
    if (source && models.mItem.getItemCount(staffId) > 0) {
      this.isCalling = true;
      return callStaff(staffId, this);
    }
    _G.sendMsg('START_STAFF_CALL');
    if (!source) return;
    const { mgrClassRoom } = registry;
    if (staffId === STAFF.KCFZ && mgrClassRoom.getDailyCourseCount() <= 0) {
      return mgrClassRoom.tryAlertCourseCountNotEnough();
    }
    mgrJumpPanel.jumpTo(source);
  }
  on_click_buttonClose() {
    if (this.isCalling || this.isClosing) return;
    this.close();
    // The hub has made way for a game that did not open.
    if (mgrPanel.getDialogViewStack().every((panel) => panel === this)) mgrGame.tryEnterMain();
  }
}
