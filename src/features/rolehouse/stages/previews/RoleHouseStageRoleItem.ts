import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';

const NODES = {
  cc_nodeHead: 'Sprite',
  cc_focus: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_spriteAdv: 'Sprite',
  cc_spriteLock: 'Sprite',
} as const;

/** A detective to choose. */
export class RoleHouseStageRoleItem extends withNodes(ViewBase, NODES) {
  private roleId = '';

  constructor(private readonly choose: (roleId: string) => void) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.nodeHead, () => this.choose(this.roleId));
  }

  refreshItem(roleId: string, isFocused: boolean, bAdv: boolean) {
    const role = db.get_role_house_stage_role_db_map()[roleId]!;
    this.roleId = roleId;
    this.callIfLoaded(() => {
      const isLocked = !mgrRoleHouseStage.isRoleUnlock(roleId);
      this.spriteHead.loadImage(role.icon);
      this.focus.visible = isFocused;
      this.spriteAdv.visible = isLocked && bAdv;
      this.spriteLock.visible = isLocked && !bAdv;
    });
  }
}
