import { type ClassMatchingRow, MATCHING_GROUP } from '../../../../tables/classroom';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { StudentStage } from '../StudentStage';
import { ClassStageMatchingItem } from './ClassStageMatchingItem';
import { drawPairs } from './pairs';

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

/** The player joins pictures that belong together. */
export class PanelClassStudentMatchingStage extends withNodes(StudentStage, NODES) {
  private usedMatchingIds: ClassMatchingRow['id'][] = [];
  private matchingItem!: ClassStageMatchingItem;

  override buildUi() {
    const pairs = drawPairs();
    this.usedMatchingIds = pairs.map(({ id }) => id);
    if (pairs[0]) this.labelTip.text = TIPS[pairs[0].gid];
    const context = { matchingIds: this.usedMatchingIds, fOnFinish: () => this.onFinish() };
    this.matchingItem = this.own(new ClassStageMatchingItem(context));
    this.matchingItem.create();
    this.matchingItem.setParent(this.nodeTests);
    this.matchingItem.fadeIn();
    this.buttonFinished.node.visible = false;
    this.begin();
  }
  private onFinish() {
    const button = this.buttonFinished;
    const enable = () => {
      button.interactable = true;
    };
    button.interactable = false;
    growIn(button.node, { grown: enable });
  }
  on_click_buttonFinished() {
    const { usedMatchingIds: matchingIds, matchingItem: board } = this;
    this.handIn('PanelClassStudenMatchingStageResult', {
      matchingIds,
      result: board.getMatchingResult(),
      leftDatas: board.getLeftDatas(),
      rightDatas: board.getRightDatas(),
      seatIdx: this.context.seatIdx,
    });
  }
}
