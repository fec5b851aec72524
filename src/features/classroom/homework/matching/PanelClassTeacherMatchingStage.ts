/*
 * Makes up a student's matching homework for the player to mark. The pairs are drawn and laid out
 * at random, then joined by random lines and shown on a board without input. The marks themselves
 * are handled by TeacherStage.
 */
import { withNodes } from '../../../../ui/base/withNodes';
import { MATCHING } from '../courses';
import { TeacherStage } from '../TeacherStage';
import { ClassStageMatchingItem } from './ClassStageMatchingItem';
import { drawPairs, guessLines, layOut, PAIRS } from './pairs';

const NODES = { cc_nodeTest: 'Sprite' } as const;

/** The player marks the lines that a student has drawn. */
export class PanelClassTeacherMatchingStage extends withNodes(TeacherStage, NODES) {
  protected override readonly course = MATCHING;

  protected override showHomework() {
    const pairs = drawPairs();
    // A group with too few pairs cannot fill the board, so nothing is built.
    if (pairs.length < PAIRS) return false;
    const { leftDatas, rightDatas } = layOut(pairs);
    // The guess ignores the pairs, so anything from no right line to all three can come out.
    const result = guessLines(leftDatas, rightDatas);
    this.own(new ClassStageMatchingItem({ bTeacher: true, leftDatas, rightDatas, result }).addTo(this.nodeTest));
    return true;
  }
}
