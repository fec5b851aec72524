import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import { withNodes } from '../../../../ui/base/withNodes';
import { MATCHING } from '../courses';
import { StudentResult } from '../StudentResult';
import { ClassStageMatchingItem } from './ClassStageMatchingItem';
import { isRightLine } from './pairs';

const NODES = { cc_nodeTest: 'Sprite' } as const;

/** The lines that the player has drawn are marked, by their ends from top to bottom. */
export class PanelClassStudenMatchingStageResult extends withNodes(
  StudentResult<PanelContexts['PanelClassStudenMatchingStageResult']>,
  NODES,
) {
  protected override readonly course = MATCHING;
  private board: ClassStageMatchingItem | null = null;

  protected override showHomework() {
    const { result, matchingIds, leftDatas, rightDatas } = this.context;
    if (!result || !matchingIds || !leftDatas || !rightDatas) return false;
    this.board = this.own(new ClassStageMatchingItem({ bTeacher: true, result, leftDatas, rightDatas }));
    this.board.create();
    this.board.setParent(this.nodeTest);
    return true;
  }
  protected override judge(row: number) {
    const { result, matchingIds, rightDatas } = this.context;
    const pairs = matchingIds.flatMap((id) => db.get_class_matching_db(id) ?? []);
    return isRightLine(result, pairs, rightDatas[row - 1]!) ? 100 : 0;
  }
}
