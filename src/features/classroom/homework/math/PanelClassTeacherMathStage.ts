import { withNodes } from '../../../../ui/base/withNodes';
import { MATH } from '../courses';
import { TeacherStage } from '../TeacherStage';
import type { ClassStageMathItem } from './ClassStageMathItem';
import { drawQuestions, QUESTION_NODES, showQuestions } from './questions';

/** A student has answered three sums, right or wrong. */
export class PanelClassTeacherMathStage extends withNodes(TeacherStage, QUESTION_NODES) {
  protected override readonly course = MATH;
  private questions: ClassStageMathItem[] = [];

  protected override showHomework() {
    this.questions = showQuestions(this, drawQuestions(), () => ({ bTeacher: true }));
    return this.questions.length > 0;
  }
  override dispose() {
    for (const question of this.questions) question.dispose();
    super.dispose();
  }
}
