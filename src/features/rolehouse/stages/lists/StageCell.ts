import type { HouseStageId } from '../../../../contracts/rows';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { setRocking } from '../../../../ui/effects/loops';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';

const NODES = {
  cc_nodeAll: 'Sprite',
  cc_lockNode: 'Sprite',
  cc_spriteAdv: 'Sprite',
  cc_spriteFinished: 'Sprite',
} as const;

export interface StageCellContext {
  /** Whether a locked stage can be opened by an ad. */
  readonly bAdv: boolean;
  readonly fOnClickItem: (stageId: HouseStageId) => void;
}

/** A stage in a list: locked, offered for an ad, or solved. */
export abstract class StageCell extends withNodes(ViewBase<StageCellContext>, NODES) {
  protected stageId: HouseStageId = '';
  /** Whether a stage wiggles when it is offered for an ad. */
  protected readonly wiggles: boolean = true;

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.context.fOnClickItem(this.stageId));
  }

  protected showState() {
    const isLocked = !mgrRoleHouseStage.isStageUnlocked(this.stageId);
    const isOffered = isLocked && this.context.bAdv;
    this.lockNode.visible = isLocked && !isOffered;
    this.spriteAdv.visible = isOffered;
    this.spriteFinished.visible = mgrRoleHouseStage.isStageFinished(this.stageId);
    setRocking(this.nodeAll, isOffered && this.wiggles);
  }
}
