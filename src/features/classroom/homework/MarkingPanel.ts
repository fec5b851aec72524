import type { PanelContexts } from '../../../contracts/panels';
import type { ClassRoleId, EffectId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { clearTween, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { showAfterwards } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { RECORD_STATUS } from '../../../services/channel/codes';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { HOMEWORK_RATING, type HomeworkRating } from '../../../tables/classroom';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import type { UIButton } from '../../../ui/components/UIButton';
import { fadeIn, growIn } from '../../../ui/effects/entrances';
import { playVerdict } from '../../../ui/effects/verdict';
import { middleOf } from '../../../ui/helper/places';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { mgrClassRoom } from '../mgrClassRoom';
import { CONFIRMED, LEVEL } from './counted';
import type { Course } from './courses';
import { seatedStudent } from './seatedStudent';

type Seat = PanelContexts['PanelClassTeacherStage'];

const ROWS = 3;
const FIRST_ROW_Y = -200;
const QUICK = 0.3;
const SPARKLE: { id: EffectId; scale: number } = { id: '132', scale: 1.6 };
/** Seconds from a mark to the next row. */
const PAUSE = 0.5;
const SOUND = { passed: 'zlvsd_17', failed: 'zlvsd_19' } as const;

/** For how many seconds the panel waits for the recording. After that it closes without sharing. */
const RECORDER_PATIENCE = 1;
const SHARE = {
  shareIdx: 11,
  desc: '快让朋友们看看你的课堂趣事吧！',
  descWithoutShare: '彩妆课堂真有趣！',
};

/** What is said to the student for each rating, and how she reacts. */
const VERDICTS = {
  [HOMEWORK_RATING.fail]: { words: '继续努力', mood: 'idle', hasFlower: false },
  [HOMEWORK_RATING.pass]: { words: '合格', mood: 'idle', hasFlower: false },
  [HOMEWORK_RATING.praise]: { words: '表扬', mood: 'happy', hasFlower: true },
} as const;

const NODES = {
  cc_labelTitle: 'Label',
  cc_nodeSpine: 'Sprite',
  cc_nodeSelected: 'Sprite',
  ...numbered('cc_nodeCheck', [1, 2, 3], 'Sprite'),
  ...numbered('cc_buttonOk', [1, 2, 3], 'UIButton'),
  ...numbered('cc_buttonNo', [1, 2, 3], 'UIButton'),
  ...numbered('cc_nodeResult', [1, 2, 3], 'Sprite'),
  cc_labelScore: 'Label',
  cc_buttonSure: 'UIButton',
  cc_labelSure: 'Label',
  cc_spriteGou: 'Sprite',
  cc_spriteFlower: 'Sprite',
} as const;

/**
 * Homework is marked: three rows get a tick or a cross one after the other, and these make the score. Confirming pays
 * the player, and the student leaves the room in a mood that fits her rating.
 */
export abstract class MarkingPanel<Context extends Seat = Seat> extends withNodes(PanelBase, NODES)<Context> {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Whether the player did this homework or is the teacher. */
  protected abstract readonly role: keyof typeof LEVEL;
  protected abstract readonly course: Course;

  /** The row that is being marked, from 1; 0 before the first. */
  protected curIndex = 0;
  /** The marks so far: 1 for a tick, 0 for a cross. */
  protected readonly checkArr: (0 | 1)[] = [];
  protected rating: HomeworkRating = HOMEWORK_RATING.fail;
  protected isConfirmed = false;
  private spine: SpineNode | null = null;
  private roleId!: ClassRoleId;

  /** Shows the homework. Returns false if there is none. */
  protected abstract showHomework(): boolean;
  /** Runs when the row can be marked. */
  protected abstract awaitMark(row: number): void;
  /** The score that the marks make, from 0 to 100. */
  protected abstract countScore(): number;
  /** What the player is paid. She already has it when this returns. */
  protected abstract takePay(): readonly ItemInfo[];

  protected rowNodes(row: number) {
    const boxes = [this.nodeCheck1, this.nodeCheck2, this.nodeCheck3];
    const ticks = [this.buttonOk1, this.buttonOk2, this.buttonOk3];
    const crosses = [this.buttonNo1, this.buttonNo2, this.buttonNo3];
    const results = [this.nodeResult1, this.nodeResult2, this.nodeResult3];
    const place = row - 1;
    return { box: boxes[place]!, tick: ticks[place]!, cross: crosses[place]!, result: results[place]! };
  }

  /** Begins to mark the homework. Returns false if there is none, or if the student is missing. */
  protected begin(): boolean {
    this.nodeSelected.alpha = 0;
    for (let row = 1; row <= ROWS; row++) {
      const { box, tick, cross, result } = this.rowNodes(row);
      for (const node of [box, result]) node.visible = false;
      for (const button of [tick, cross]) button.interactable = false;
      addUIButtonClick(tick.node, () => this.mark(1));
      addUIButtonClick(cross.node, () => this.mark(0));
    }
    for (const node of [this.labelScore, this.buttonSure.node]) node.visible = false;
    if (!this.showHomework()) return false;
    const student = seatedStudent(this.context.seatIdx);
    if (!student) return false;
    this.roleId = student.roleId;
    if (student.row) {
      this.labelTitle.text = `${student.row.name}的作业`;
      this.spine = this.nodeSpine.addChild(new SpineNode(student.row.spineId));
      this.spine.scaleX = -1;
      this.spine.play('idle');
    }
    this.startCheck(1);
    return true;
  }

  startCheck(row: number) {
    if (row === this.curIndex) return;
    this.curIndex = row;
    const frame = this.nodeSelected;
    tween(frame, true).to(QUICK, PROP.ALPHA0).to(QUICK, PROP.ALPHA1).union().repeatForever().start();
    // The frame has faded out, and is moved unseen.
    this.scheduleOnce(QUICK, () => {
      frame.y = FIRST_ROW_Y + this.course.rowStep * (row - 1);
      mgrAlert.playParticleEffect(SPARKLE.id, middleOf(frame), 1, undefined, SPARKLE.scale);
    });
    fadeIn(this.rowNodes(row).box);
    this.awaitMark(row);
  }

  /** Marks the row whose turn it is as right or wrong. The buttons of all others take no presses. */
  protected mark(mark: 0 | 1) {
    this.checkArr.push(mark);
    this.refreshUi();
  }

  /** Shows the last mark, and goes on. */
  protected refreshUi() {
    const { curIndex } = this;
    const isTick = this.checkArr[curIndex - 1] === 1;
    const { tick, cross, result } = this.rowNodes(curIndex);
    putAway(tick, isTick);
    putAway(cross, !isTick);
    result.getChildByName('correct')!.visible = isTick;
    result.getChildByName('wrong')!.visible = !isTick;
    growIn(result);
    playVerdict(isTick);
    this.scheduleOnce(PAUSE, () => (curIndex < ROWS ? this.startCheck(curIndex + 1) : this.finishCheck()));
  }
  protected finishCheck() {
    clearTween(this.nodeSelected);
    this.nodeSelected.visible = false;
    growIn(this.buttonSure.node);
    const score = this.countScore();
    this.labelScore.text = `${score}`;
    this.rate(score);
    Object.assign(this.labelScore, PROP.SCALE0, { visible: true });
    tween(this.labelScore, true).to(0.2, PROP.SCALE1_2).delay(0.2).to(0.2, PROP.SCALE1).start();
  }
  protected rate(score: number) {
    this.rating = mgrClassRoom.calcRating(score);
    const { words, mood, hasFlower } = VERDICTS[this.rating];
    this.spriteGou.visible = !hasFlower;
    this.spriteFlower.visible = hasFlower;
    this.labelSure.text = words;
    this.spine?.play(mood);
    mgrSound.playSound(this.rating > HOMEWORK_RATING.fail ? SOUND.passed : SOUND.failed);
  }

  on_click_buttonSure() {
    if (this.isConfirmed) return;
    this.isConfirmed = true;
    const hasPassed = this.rating > HOMEWORK_RATING.fail;
    const { role } = this;
    GameStatistics.statisOnStageEnd(LEVEL[role], hasPassed ? 1 : 0);
    GameStatistics.statisCommonEvent(CONFIRMED[role][hasPassed ? 'passed' : 'failed']);
    this.showReward(hasPassed);
    mgrVideoRecorder.stopRecordGameVideo();
    this.closeAfterRecording();
  }
  /** The panel may be gone by the time that a student's honour has been celebrated. */
  private showReward(hasPassed: boolean) {
    const { course, roleId } = this;
    const { afterReward } = course;
    const { seatIdx } = this.context;
    const pay = this.takePay();
    const showPay = () => {
      mgrAlert.alertItems(pay, true, () => afterReward && showAfterwards(afterReward));
      _G.sendMsg(hasPassed ? 'STUDENT_HAPPY_TO_OUTSIDE' : 'STUDENT_CRY_TO_OUTSIDE', { seatIdx });
    };
    if (!course.hasHonours || this.rating !== HOMEWORK_RATING.praise) return showPay();
    mgrAlert.openPanelLoading('PanelClassReward', { roleId, fOnRewardEnd: showPay });
  }
  private closeAfterRecording() {
    let waited = 0;
    this.schedule(0.1, () => {
      waited += 0.1;
      const isRecorded = mgrVideoRecorder.recordStatus === RECORD_STATUS.RECORD_FINISH;
      if (!isRecorded && waited <= RECORDER_PATIENCE) return;
      this.close(true);
      if (isRecorded && mgrVideoRecorder.canShare()) mgrAlert.offerShare(SHARE);
    });
  }
}

/** Shows whether the button was chosen, and makes it shrink away. */
function putAway(button: UIButton, isChosen: boolean) {
  const { node } = button;
  button.interactable = false;
  node.getChildByName('on')!.visible = isChosen;
  node.getChildByName('off')!.visible = !isChosen;
  tween(node, true).to(QUICK, PROP.SCALE0).hide().start();
}
