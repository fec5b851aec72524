/*
 * Shows a stage by icon and name, on top of the lock, ad and solved marks of StageCell. The
 * constructor takes the id out of the context, and refresh can be called again to redraw.
 */
import type { HouseStageId } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import { withNodes } from '../../../../ui/base/withNodes';
import { StageCell, type StageCellContext } from './StageCell';

const NODES = { cc_spriteIcon: 'Sprite', cc_labelName: 'Label' } as const;

/** A plain stage. */
export class RoleHouseStageItem extends withNodes(StageCell, NODES) {
  constructor({ stageId, ...context }: StageCellContext & { readonly stageId: HouseStageId }) {
    super(context);
    this.stageId = stageId;
  }
  override onCreateComplete() {
    super.onCreateComplete();
    this.refresh();
  }

  refresh() {
    const stage = db.get_role_house_stage_db_map()[this.stageId];
    // An id without a row leaves the cell undrawn.
    if (!stage || !this.callable) return;
    this.spriteIcon.loadImage(stage.icon);
    this.labelName.text = stage.name;
    this.showState();
  }
}
