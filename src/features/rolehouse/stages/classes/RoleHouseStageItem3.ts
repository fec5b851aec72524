/*
 * Draws one entry of the class stage list and reports taps on it. The list calls refreshItem to
 * assign a stage, and the entry keeps only the id, reading the rest from the stage table and the
 * stage manager.
 */
import type { HouseStageId } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { setRocking } from '../../../../ui/effects/loops';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';

const NODES = {
  cc_nodeAll: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_labelName: 'Label',
  cc_spriteFinished: 'Sprite',
  cc_spriteColorEgg: 'Sprite',
  cc_nodeUnknown: 'Sprite',
  cc_spriteColorEgg2: 'Sprite',
} as const;

/** A class stage. A hidden one is covered until the player finds it in another stage. */
export class RoleHouseStageItem3 extends withNodes(ViewBase<void>, NODES) {
  private stageId: HouseStageId = '';

  constructor(private readonly choose: (stageId: HouseStageId) => void) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.choose(this.stageId));
  }

  refreshItem(stageId: HouseStageId) {
    // Set at once rather than in callIfLoaded, because the tap handler reads this field at the
    // time of the tap.
    this.stageId = stageId;
    const { icon = '', name = '', bAdv: isHidden = false } = db.get_role_house_stage_db_map()[stageId] ?? {};
    this.callIfLoaded(() => {
      const isFound = mgrRoleHouseStage.isStageUnlocked(stageId);
      const isFinished = mgrRoleHouseStage.isStageFinished(stageId);
      this.spriteIcon.loadImage(icon);
      this.labelName.text = name;
      // The entry and its cover are opposites, so one of them is visible for each stage.
      this.nodeAll.visible = isFound;
      this.nodeUnknown.visible = !isFound;
      this.spriteColorEgg.visible = isHidden;
      this.spriteColorEgg2.visible = isHidden;
      this.spriteFinished.visible = isFinished;
      // Called with false as well, so that an entry which rocked for its last stage does not go on
      // for the next.
      setRocking(this.nodeAll, isHidden && isFound && !isFinished);
    });
  }
}
