import type { HouseStageId } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { GConfig } from '../../../../sdk/GConfig';
import { withNodes } from '../../../../ui/base/withNodes';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { StageCell } from './StageCell';

/** The tutorial points at this case. */
const FIRST_CASE = '31';

const NODES = { cc_spriteIcon: 'Sprite', cc_labelStage: 'Label' } as const;

/** A case of the detectives, with its number in the chapter. */
export class RoleHouseStageItem2 extends withNodes(StageCell, NODES) {
  override onCreateComplete() {
    super.onCreateComplete();
    this.labelStage.font = GConfig.bmf_over;
  }
  refreshItem(stageId: HouseStageId) {
    this.stageId = stageId;
    this.callIfLoaded(() => {
      if (stageId === FIRST_CASE && !mgrRoleHouseStage.isStageFinished(stageId)) {
        mgrGuide.registerGuideNode('PANELHOUSE2_STAGE_ITEM', this.node);
      }
      this.spriteIcon.loadImage(db.get_role_house_stage_db_map()[stageId]?.icon);
      this.showState();
      // The ids in a chapter end in 1 to 9, and in 0 for the tenth case.
      this.labelStage.text = `${Number.parseInt(stageId, 10) % 10 || 10}`;
    });
  }
}
