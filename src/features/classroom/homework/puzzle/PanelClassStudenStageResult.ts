import type { PanelContexts } from '../../../../contracts/panels';
import { Mathf } from '../../../../core/tools/Mathf';
import { db } from '../../../../data/tables/db';
import type { Point } from '../../../../tables/types';
import { withNodes } from '../../../../ui/base/withNodes';
import { PUZZLE } from '../courses';
import { StudentResult } from '../StudentResult';
import { PHOTO_NODES, showPhoto } from './photo';
import { pointsFor } from './pointsFor';

/** The rows judge the finery, the hair and the clothes; these are the numbers of the pieces. */
const ORDER_TO_PHOTO_INDEX: Readonly<Record<number, 1 | 2 | 3>> = { 1: 3, 2: 2, 3: 1 };

/** The player's puzzle is marked: the nearer a piece to its place, the more points. */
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
  protected override judge(row: number) {
    const piece = ORDER_TO_PHOTO_INDEX[row]!;
    const place = pointOf(this.context.photoPos[piece - 1]!);
    return pointsFor(Mathf.distance(place, pointOf(this.stageData![`picturePos${piece}`])));
  }
}

const pointOf = ([x, y]: Point) => ({ x, y });
