import type { PanelContexts } from '../../../contracts/panels';
import { FileRecord } from '../../../core/save/FileRecord';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../tables/codes';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBlink } from '../../../ui/effects/loops';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { chipsOfRole } from '../chips';
import { RoleContractLockAnim } from '../contracts/locks/RoleContractLockAnim';
import { ClassmatePanel } from './ClassmatePanel';
import { SAVED } from './saved';

const CHIPS = 4;

const NODES = {
  ...numbered('cc_spriteChip', [1, 2, 3, 4], 'Sprite'),
  cc_nodeLayoutDesc: 'Sprite',
  cc_labelBtn: 'Label',
  cc_buttonGo: 'UIButton',
} as const;

/**
 * The chips of 柯岑, which are won in the queen's class. Before the player first goes there, she sees how 柯岑 was locked
 * up. No way leads here yet.
 */
export class PanelClassRoleGetKeCen extends withNodes(
  ClassmatePanel<PanelContexts['PanelClassRoleGetKeCen'] | undefined>,
  NODES,
) {
  protected override readonly role = ROLEIDX_NAME_MAP.KC;

  private get count() {
    return chipsOfRole(this.role)[0];
  }

  override buildUi() {
    const { count } = this;
    const chips = [this.spriteChip1, this.spriteChip2, this.spriteChip3, this.spriteChip4];
    showUpTo(chips, count);
    if (this.context?.bReward) playBlink(chips[count - 1]);
    this.write(this.nodeLayoutDesc, '完成上课，就可以获得', '柯岑', '碎片，\n集齐4片碎片就能召唤柯岑');
    this.labelBtn.text = count >= CHIPS ? '召唤柯岑' : '立即前往';
  }

  on_click_buttonGo() {
    if (this.count >= CHIPS) this.call();
    else if (FileRecord.getData(SAVED.B_KE_CEN_LOCKED)) mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_QUEEN);
    else this.showHowSheWasLocked();
  }
  private showHowSheWasLocked() {
    this.makeRoom();
    const scene = new RoleContractLockAnim({
      contractIdx: this.role,
      finishCallback: () => {
        FileRecord.setData(SAVED.B_KE_CEN_LOCKED, true);
        mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_QUEEN);
        scene.destroy();
        this.close();
      },
    });
    this.resNode.addChild(scene).startAnim();
  }
}
