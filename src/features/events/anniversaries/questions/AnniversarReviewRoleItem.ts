/*
 * Shows one character by her contract index and reports that index when tapped. The item looks up
 * name and images itself, so the owning panel passes only the index and whether it is chosen.
 */
import type { ContractIdx } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';

const NODES = {
  cc_btnClick: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_spriteClick: 'Sprite',
  cc_testFlag: 'Sprite',
  cc_lanelName: 'Label',
} as const;

interface Context {
  readonly fonClick: (role: ContractIdx) => void;
}

/** A character whom the player can choose as her favourite. */
export class AnniversarReviewRoleItem extends withNodes(ViewBase<Context>, NODES) {
  private role: ContractIdx = 0;

  override onCreateComplete() {
    addScrollViewClick(this.btnClick, () => this.context.fonClick(this.role));
  }
  fillData(role: ContractIdx, isChosen: boolean) {
    this.callIfLoaded(() => {
      const row = db.get_role_contract_db_map()[role];
      // An index without a row leaves before anything is assigned, so the item keeps its earlier
      // role and look.
      if (!row) return Logger.warn('角色不存在AnniversarReviewRoleItem.fillData', role);
      this.role = role;
      this.spriteIcon.loadImage(row.contractImage);
      // The flag is hidden when the row has no image for it, which also clears the flag of a
      // character shown here before.
      this.testFlag.visible = !!row.testFlagImage;
      if (row.testFlagImage) this.testFlag.loadImage(row.testFlagImage);
      this.lanelName.text = row.name;
      this.spriteClick.visible = isChosen;
    });
  }
}
