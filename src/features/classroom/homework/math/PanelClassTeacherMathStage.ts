import { withNodes } from '../../../../ui/base/withNodes';
import { MATH } from '../courses';
import { TeacherStage } from '../TeacherStage';
import { drawQuestions, QUESTION_NODES, showQuestions } from './questions';

/** The player marks the three sums that a student has answered. */
export class PanelClassTeacherMathStage extends withNodes(TeacherStage, QUESTION_NODES) {
  protected override readonly course = MATH;

  protected override showHomework() {
    return showQuestions(this, drawQuestions(), () => ({ bTeacher: true })).length > 0;
  }
}
