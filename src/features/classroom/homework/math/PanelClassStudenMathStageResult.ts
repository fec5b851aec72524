/*
 * Rebuilds the sums that the player handed in from two lists in the same order, so `answers[1]`
 * belongs to `stageIds[1]`. Both lists and the table row of each sum are checked before anything
 * is put on the panel.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { db } from '../../../../data/tables/db';
import { withNodes } from '../../../../ui/base/withNodes';
import { MATH } from '../courses';
import { StudentResult } from '../StudentResult';
import { QUESTION_NODES, showQuestions } from './questions';

/** How the player's answers were marked. */
export class PanelClassStudenMathStageResult extends withNodes(
  StudentResult<PanelContexts['PanelClassStudenMathStageResult']>,
  QUESTION_NODES,
) {
  protected override readonly course = MATH;

  protected override showHomework() {
    const { stageIds, answers } = this.context;
    if (!stageIds || !answers || stageIds.some((id) => !db.get_class_math_stage_db(id))) return false;
    // `bTeacher` hides the three answer buttons and shows the given number in their stead.
    showQuestions(this, stageIds, (index) => ({ bTeacher: true, answer: answers[index] }));
    return true;
  }
}
