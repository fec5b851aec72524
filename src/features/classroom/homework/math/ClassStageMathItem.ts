import type { Done } from '../../../../contracts/shared';
import { PROP, tween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import { Label, type Sprite } from '../../../../platform';
import type { ClassMathStageRow } from '../../../../tables/classroom';
import type { Picture } from '../../../../tables/types';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import type { UIHVLayout } from '../../../../ui/components/UIHVLayout';
import { fadeIn, growIn } from '../../../../ui/effects/entrances';
import { placeIn } from '../../../../ui/helper/places';
import { addUIButtonClick } from '../../../../ui/helper/taps';
import { ClassStageMathIconItem } from './ClassStageMathIconItem';

const MOST_ICONS = 8;
/** The size of a thing, and the space for all things on one side of the sign. */
const ICON = 46;
const PLACE = { width: 142, height: 140 };
const QUICK = 0.3;
/** Seconds from one button to the next. */
const STAGGER = 0.2;
const LOOKS = ['normal', 'correct', 'wrong'] as const;

const NODES = {
  cc_nodeBox: 'Sprite',
  cc_nodeItemAll1: 'UIHVLayout',
  ...numbered('cc_nodeItem', [11, 12, 13], 'UIHVLayout'),
  cc_imageOperate: 'Sprite',
  cc_nodeItemAll2: 'UIHVLayout',
  ...numbered('cc_nodeItem', [21, 22, 23], 'UIHVLayout'),
  cc_imageNoAnswer: 'Sprite',
  cc_labelEndAnswer: 'Label',
  ...numbered('cc_buttonAnswer', [1, 2, 3], 'UIButton'),
} as const;

/** Up to four things stand in rows of two, so that they can be larger. */
const inRow = (count: number) => (count <= 4 ? 2 : 3);
/** How much the things can be enlarged to fill their space. */
function scaleFor(count: number) {
  const rows = Math.ceil(count / inRow(count));
  return Mathf.getFitScale(Math.min(count, inRow(count)) * ICON, rows * ICON, PLACE.width, PLACE.height);
}

interface MathContext {
  readonly stageId: ClassMathStageRow['id'];
  /** Set when the sum is to be marked. It then shows `answer`, or a random one. */
  readonly bTeacher?: boolean;
  readonly answer?: number;
  readonly fOnSelectAnswer?: (answer: number) => void;
}

/** A sum of things that can be counted, with three answers to choose from. */
export class ClassStageMathItem extends withNodes(ViewBase<MathContext>, NODES) {
  /** The numbers on the buttons. */
  private answerArr: number[] = [];

  private get row() {
    return db.get_class_math_stage_db(this.context.stageId);
  }
  private get buttons() {
    return [this.buttonAnswer1, this.buttonAnswer2, this.buttonAnswer3];
  }

  override onCreateComplete() {
    const { row } = this;
    const { bTeacher = false, answer } = this.context;
    if (!row) return;
    this.answerArr = [...row.displayScores];
    Mathf.shuffle(this.answerArr);
    for (const [index, { node }] of this.buttons.entries()) {
      addUIButtonClick(node, () => this.selectAnswer(index));
      node.visible = !bTeacher;
      this.showLook(index, 'normal');
      node.getChildByName('answer', Label)!.text = `${this.answerArr[index]}`;
    }
    const { nodeItem11, nodeItem12, nodeItem13, nodeItem21, nodeItem22, nodeItem23 } = this;
    const count1 = Math.min(row.itemCount1, MOST_ICONS);
    const count2 = Math.min(row.itemCount2, MOST_ICONS);
    this.showThings([nodeItem11, nodeItem12, nodeItem13], row.itemIcon1, count1);
    this.showThings([nodeItem21, nodeItem22, nodeItem23], row.itemIcon2, count2);
    // Things have the same size on both sides.
    const scale = Math.min(scaleFor(count1), scaleFor(count2));
    for (const { node } of [this.nodeItemAll1, this.nodeItemAll2]) node.scaleX = node.scaleY = scale;
    this.imageOperate.loadImage(row.operateIcon);
    this.imageNoAnswer.visible = !bTeacher;
    this.labelEndAnswer.visible = bTeacher;
    if (bTeacher) this.labelEndAnswer.text = `${answer ?? randomOne(row.displayScores)}`;
  }
  private showThings(rows: readonly UIHVLayout[], iconUrl: Picture, count: number) {
    for (const { node } of rows) node.visible = false;
    for (let index = 0; index < count; index++) {
      const row = rows[Math.floor(index / inRow(count))]!;
      const icon = this.own(new ClassStageMathIconItem({ iconUrl }));
      icon.create();
      icon.callIfLoaded(() => row.addChild(icon.node));
      row.node.visible = true;
    }
  }
  private showLook(button: number, look: (typeof LOOKS)[number]) {
    for (const each of LOOKS) this.buttons[button]!.node.getChildByName(each)!.visible = each === look;
  }

  setVisible(isShown: boolean) {
    this.enable = isShown;
  }
  /** The sum comes first, then the place for its answer, then the buttons. */
  fadeIn() {
    this.callIfLoaded(() => {
      const { nodeBox, imageNoAnswer } = this;
      fadeIn(nodeBox);
      growIn(imageNoAnswer, { delay: QUICK });
      for (const [index, { node }] of this.buttons.entries()) {
        growIn(node, { delay: 2 * QUICK + index * STAGGER });
      }
    });
  }

  /** The number flies to its place, and is coloured as right or wrong. Then no button takes presses any more. */
  selectAnswer(chosen: number) {
    const answer = this.answerArr[chosen];
    if (answer === undefined) return;
    const isRight = answer === this.row?.correctScore;
    this.showLook(chosen, isRight ? 'correct' : 'wrong');
    for (const button of this.buttons) {
      button.interactable = false;
      tween(button.node, true).to(QUICK, PROP.SCALE0).hide().start();
    }
    this.sendNumber(this.buttons[chosen]!.node);
    this.scheduleOnce(QUICK, () => this.showEndAnswer(answer, () => this.context.fOnSelectAnswer?.(answer)));
  }
  private sendNumber(button: Sprite) {
    const { text, font, fontSize, width, height, align, valign } = button.getChildByName('answer', Label)!;
    const flying = this.nodeBox.addChild(new Label());
    Object.assign(flying, { text, font, fontSize, width, height, align, valign });
    Object.assign(flying, { pivotX: width / 2, pivotY: height / 2 });
    const from = placeIn(this.nodeBox, button);
    const { x, y } = placeIn(this.nodeBox, this.labelEndAnswer);
    flying.pos(from.x, from.y);
    tween(flying).to(QUICK, { x, y }).removeSelf().start();
  }
  showEndAnswer(answer: number, done: Done) {
    const { imageNoAnswer, labelEndAnswer } = this;
    imageNoAnswer.visible = false;
    Object.assign(labelEndAnswer, PROP.SCALE1_2, { visible: true, text: `${answer}` });
    tween(labelEndAnswer, true).to(QUICK, PROP.SCALE1).call(done).start();
  }
}
