/*
 * Shows the head of one character by role id and reports that id when tapped. Whether she is
 * chosen and whether she is owned come from the panel as two independent marks.
 */
import type { RoleId } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

const NODES = {
  cc_buttonItem: 'Sprite',
  cc_spriteRoleHead: 'Sprite',
  cc_spriteClick: 'Sprite',
  cc_spriteTip: 'Sprite',
} as const;

interface Context {
  readonly fonClick: (role: RoleId) => void;
}

/** A character whose chip the player can choose. A mark shows that she is already unlocked. */
export class AnniversarReviewRoleItem1 extends withNodes(ViewBase<Context>, NODES) {
  /**
   * The panel that lists these items preloads this prefab and checks that it is there, so both
   * must use the same path.
   */
  static readonly RESOURCE = 'res/prefab/AnniversarReviewRoleItem1.json';
  private role: RoleId = '';

  override onCreateComplete() {
    addScrollViewClick(this.buttonItem, () => this.context.fonClick(this.role));
  }
  fillData(role: RoleId, isChosen: boolean, isOwned: boolean) {
    this.callIfLoaded(() => {
      // Kept for the tap handler, which is registered once but must report the latest role.
      this.role = role;
      this.spriteRoleHead.loadImage(db.get_role_db(role)?.head);
      this.spriteClick.visible = isChosen;
      this.spriteTip.visible = isOwned;
    });
  }
}
