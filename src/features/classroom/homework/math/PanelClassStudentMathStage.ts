/*
 * Leads the player through the drawn sums and hands in the points. All sums are created hidden at
 * the start, and each chosen answer calls back to store it and reveal the next one. The number of
 * stored answers is the only record of progress, so the answers stay in the order of the sums.
 */
import { db } from '../../../../data/tables/db';
import { withNodes } from '../../../../ui/base/withNodes';
import { MATH } from '../courses';
import { StudentStage } from '../StudentStage';
import type { ClassStageMathItem } from './ClassStageMathItem';
import { drawQuestions, QUESTION_NODES, showQuestions } from './questions';

const NODES = { ...QUESTION_NODES, cc_buttonFinished: 'UIButton' } as const;

/** The player answers three sums, one after the other. */
export class PanelClassStudentMathStage extends withNodes(StudentStage, NODES) {
  protected override readonly course = MATH;
  private usedStageIds: number[] = [];
  private stageItems: ClassStageMathItem[] = [];
  private readonly selectedAnswers: number[] = [];

  override buildUi() {
    this.usedStageIds = drawQuestions();
    const fOnSelectAnswer = (answer: number) => this.onSelectAnswer(answer);
    this.stageItems = showQuestions(this, this.usedStageIds, () => ({ fOnSelectAnswer }));
    for (const item of this.stageItems) item.setVisible(false);
    this.refreshUi();
    this.begin();
  }
  /** Shows the next sum, or the button that hands them in. */
  refreshUi() {
    // With two answers stored this is the sum at index 2. With three there is none left, and the
    // button appears.
    const next = this.stageItems[this.selectedAnswers.length];
    this.buttonFinished.node.visible = !next;
    next?.setVisible(true);
    next?.fadeIn();
  }
  private onSelectAnswer(answer: number) {
    this.selectedAnswers.push(answer);
    this.refreshUi();
  }
  on_click_buttonFinished() {
    const { usedStageIds: stageIds, selectedAnswers: answers } = this;
    // Each sum gives all or nothing: two right answers and a wrong last one make [100, 100, 0].
    const points = stageIds.map((id, sum) => (db.get_class_math_stage_db(id)?.correctScore === answers[sum] ? 100 : 0));
    this.handIn('PanelClassStudenMathStageResult', points, (marked) => ({ ...marked, stageIds, answers }));
  }
}
