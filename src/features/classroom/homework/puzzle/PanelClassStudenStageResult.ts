import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import { withNodes } from '../../../../ui/base/withNodes';
import { PUZZLE } from '../courses';
import { StudentResult } from '../StudentResult';
import { PHOTO_NODES, showPhoto } from './photo';

/** Shows how the player's puzzle was marked: the closer a piece is to its place, the more points. */
export class PanelClassStudenStageResult extends withNodes(
  StudentResult<PanelContexts['PanelClassStudenStageResult']>,
  PHOTO_NODES,
) {
  protected override readonly course = PUZZLE;

  protected override showHomework() {
    const { stageId, photoPos } = this.context;
    const stageData = db.get_student_stage_db(stageId);
    if (!stageData || !photoPos) return false;
    showPhoto(this, stageData, (piece) => photoPos[piece]!);
    return true;
  }
}
