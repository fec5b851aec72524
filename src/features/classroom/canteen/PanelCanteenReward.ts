/*
 * Shows the student on duty with a picture for the number of correct servings, then offers to
 * share the result. The confirm button has two destinations: the staff panel while chips are still
 * lacking, otherwise another round in the canteen. The getter needsChips decides both its label
 * and where it leads.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { CanteenRoleItem } from './CanteenRoleItem';

/** Statistics event: the player goes on to the chips. */
const TO_STAFF = 20073;
const CAT_SLOT = 11;
const SHARE = {
  shareIdx: 18,
  desc: '快让朋友们看看你的食堂值日趣事吧！',
  descWithoutShare: '食堂值日真有趣！',
};

const NODES = {
  cc_nodeSpine: 'Sprite',
  cc_labelName: 'Label',
  cc_spriteRate: 'Sprite',
  cc_buttonSure: 'UIButton',
  cc_labelSure: 'Label',
} as const;

/** How well the student on duty has done. Leads to the chips of the school's staff. */
export class PanelCanteenReward extends withNodes(PanelBase<PanelContexts['PanelCanteenReward']>, NODES) {
  /**
   * Worked out anew at each read: once for the label as the panel is built, and again when the
   * button is pressed.
   */
  private get needsChips() {
    return registry.mgrCollect.lacksChipsOfStaff(STAFFID_NAME_MAP.KCFZ);
  }

  override buildUi() {
    const { roleId, correctCount } = this.context;
    const row = db.get_canteen_role_db(roleId);
    if (!row) return;
    const student = this.own(new CanteenRoleItem({ roleId }).addTo(this.nodeSpine));
    student.setScale(1.2);
    // One correct serving is not enough for the happy animation; it takes two or more.
    student.playAnim(correctCount > 1 ? 'happy' : 'idle');
    this.labelName.text = row.name;
    // The picture numbers start at 1: no correct serving loads icon_01.png, two load icon_03.png.
    // Each possible count needs its own picture.
    this.spriteRate.loadImage(`res/ui/pnl_canteen/icon_0${correctCount + 1}.png`);
    this.labelSure.text = this.needsChips ? '领取奖励' : '再来一次';
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
    this.offerShare();
  }
  /** A channel that can share by itself needs no recording. */
  private offerShare() {
    if (db.cop.isShareEnabled) mgrAlert.offerShare(SHARE, this);
    else mgrAlert.tryOpenShare(this, SHARE.shareIdx, SHARE.desc, SHARE.descWithoutShare);
  }
  on_click_buttonSure() {
    this.closeWith(() => {
      // Returning here keeps the statistics event for players who really go on to the chips.
      if (!this.needsChips) return mgrJumpPanel.jumpTo(JUMP_PANEL.CANTEEN);
      GameStatistics.statisCommonEvent(TO_STAFF);
      mgrAlert.openPanelLoading('PanelStavesKeCen', { bReward: true });
    });
  }
}
