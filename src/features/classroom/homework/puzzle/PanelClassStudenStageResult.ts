import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import type { Point } from '../../../../tables/types';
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

  private get stageData() {
    return db.get_student_stage_db(this.context.stageId);
  }
  protected override showHomework() {
    const { stageData } = this;
    const { photoPos } = this.context;
    if (!stageData || !photoPos) return false;
    showPhoto(this, stageData, (piece) => pointOf(photoPos[piece]!));
    return true;
  }
}

const pointOf = ([x, y]: Point) => ({ x, y });
