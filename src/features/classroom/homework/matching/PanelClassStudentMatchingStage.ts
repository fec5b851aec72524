/*
 * Runs the matching homework for the player. buildUi draws the pairs and gives their ids to a
 * board, which calls back once all lines are drawn, and only then does the finish button appear.
 * Pressing it turns the lines into points and passes them, with the sides and lines, to handIn, so
 * that the result panel can draw the same board again.
 */
import { type ClassMatchingRow, MATCHING_GROUP } from '../../../../tables/classroom';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { MATCHING } from '../courses';
import { StudentStage } from '../StudentStage';
import { ClassStageMatchingItem } from './ClassStageMatchingItem';
import { drawPairs, isRightLine } from './pairs';

const TIPS = {
  [MATCHING_GROUP.dollsAndOwners]: '请将娃娃与正确的主人连线',
  [MATCHING_GROUP.spellsAndFairies]: '请将法术与正确的仙子连线',
  [MATCHING_GROUP.fairiesAndMounts]: '请将仙子与正确的坐骑连线',
};

const NODES = {
  cc_labelTip: 'Label',
  cc_nodeTests: 'Sprite',
  cc_buttonFinished: 'UIButton',
} as const;

/** The player connects pictures that belong together. */
export class PanelClassStudentMatchingStage extends withNodes(StudentStage, NODES) {
  protected override readonly course = MATCHING;
  private pairs: readonly ClassMatchingRow[] = [];
  private matchingItem!: ClassStageMatchingItem;

  override buildUi() {
    this.pairs = drawPairs();
    // All pairs are of one group, so the first one decides the tip. Without pairs the label keeps
    // its text.
    if (this.pairs[0]) this.labelTip.text = TIPS[this.pairs[0].gid];
    const context = { matchingIds: this.pairs.map(({ id }) => id), fOnFinish: () => growIn(this.buttonFinished.node) };
    this.matchingItem = this.own(new ClassStageMatchingItem(context).addTo(this.nodeTests));
    this.matchingItem.fadeIn();
    this.buttonFinished.node.visible = false;
    this.begin();
  }
  on_click_buttonFinished() {
    const { matchingItem: board } = this;
    const result = board.getMatchingResult();
    const leftDatas = board.getLeftDatas();
    const rightDatas = board.getRightDatas();
    // The points follow the right side from top to bottom. Two lines with swapped ends cost both
    // rows, for example 100, 0 and 0.
    const points = rightDatas.map((end) => (isRightLine(result, this.pairs, end) ? 100 : 0));
    this.handIn('PanelClassStudenMatchingStageResult', points, (marked) => ({
      ...marked,
      result,
      leftDatas,
      rightDatas,
    }));
  }
}
