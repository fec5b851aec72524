/*
 * Adds to MarkingPanel what is needed when the player gives the marks herself. awaitMark unlocks
 * the two buttons of a row, and finishCheck brings in the buttons for changing and confirming. A
 * change runs through a separate panel, whose callback leads to changeScore and from there to
 * rate. The homework is booked in takePay with the rating as it stands then, so leaving early by
 * the close button books nothing.
 */
import { PROP, tween } from '../../../core/motion/tween';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { CHANGES_SCORE, LEVEL, QUIT, ROW_MARKED } from './counted';
import { endHomework, scoreOf } from './endHomework';
import { MarkingPanel } from './MarkingPanel';

/** Where the new score comes from. */
const CHANGED_SCORE_PLACE = { x: 253, y: 247 };

const NODES = {
  cc_buttonChange: 'UIButton',
  cc_labelScoreChange: 'Label',
  cc_nodeLayoutBtns: 'UIHVLayout',
} as const;

/** The player marks a student's homework as she likes, and may change the score once. */
export abstract class TeacherStage extends withNodes(MarkingPanel, NODES) {
  protected override readonly role = 'teacher';

  override buildUi() {
    // Hidden before begin, so they are out of sight even if it fails. finishCheck shows the
    // button, and changeScore the label.
    for (const node of [this.buttonChange.node, this.labelScoreChange]) node.visible = false;
    if (!this.begin()) return;
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(LEVEL.teacher);
  }

  protected override awaitMark(row: number) {
    const { tick, cross } = this.rowNodes(row);
    // The guide is told only after the buttons can be pressed, so it never points at locked ones.
    this.scheduleOnce(0.3, () => {
      for (const button of [tick, cross]) button.interactable = true;
      mgrGuide.dispatchGuide('PANEL_TEACHER_STAGE_IDLE');
    });
  }
  protected override refreshUi() {
    mgrGuide.sendMsgKey('PANEL_TEACHER_STAGE_CLICK');
    // The event number depends on the row: a curIndex of 2 sends 2553.
    GameStatistics.statisCommonEvent(ROW_MARKED + this.curIndex);
    super.refreshUi();
  }
  protected override countScore() {
    // A mark of 1 is worth 100 points and 0 none, so the marks 1, 1 and 0 give 67, rounded up.
    return scoreOf(this.checkArr.map((mark) => 100 * mark));
  }
  /** The player may change her mind until she confirms, so the lesson ends only now. */
  protected override takePay() {
    return endHomework(this.course, this.context.seatIdx, this.rating);
  }
  protected override finishCheck() {
    // The layout needs the buttons at full size, before they grow.
    const buttons = [this.buttonChange.node, this.buttonSure.node];
    for (const node of buttons) node.visible = true;
    this.nodeLayoutBtns.updateLayout(0, true);
    growIn(this.buttonChange.node);
    super.finishCheck();
  }

  on_click_buttonChange() {
    if (this.isConfirmed) return;
    GameStatistics.statisCommonEvent(CHANGES_SCORE);
    // The score is read back from the label, so the panel starts with the number that the player
    // sees.
    const context = { score: Number(this.labelScore.text), fOnChange: (score: number) => this.changeScore(score) };
    mgrAlert.openPanelLoading('PanelClassTeacherChangeScore', context, () => {
      if (this.isDisposed) return;
      // Gets both labels ready for changeScore: the second one waits at its starting place, and
      // the first is at the scale from which it will shrink.
      this.labelScoreChange.text = this.labelScore.text;
      Object.assign(this.labelScoreChange, CHANGED_SCORE_PLACE);
      tween(this.labelScore, true).set(PROP.SCALE1).start();
    });
  }
  /** The new score pushes the old one away. */
  private changeScore(score: number) {
    // The callback may arrive after the stage is gone or the marks are confirmed. The score must
    // not change then.
    if (this.isDisposed || this.isConfirmed) return;
    const { labelScore, labelScoreChange, buttonChange, nodeLayoutBtns } = this;
    // Hiding the button is what limits the player to one change. The layout then closes the gap.
    buttonChange.node.visible = false;
    nodeLayoutBtns.updateLayout(0.2);
    const text = `${score}`;
    Object.assign(labelScoreChange, { text, visible: true });
    // The old label takes the new text once it has shrunk and stays at that scale, while
    // labelScoreChange stands in its place.
    const write = () => {
      labelScore.text = text;
    };
    tween(labelScore, true).to(0.3, PROP.SCALE0).call(write).start();
    const { x, y } = labelScore;
    // The delay equals the shrinking time, so the new number sets off when the old one is gone. It
    // lands after 0.7 seconds and is back at normal size after 1.3.
    const land = tween(labelScoreChange, true).delay(0.3).to(0.4, { x, y });
    land.to(0.2, PROP.SCALE1_3).delay(0.2).to(0.2, PROP.SCALE1).start();
    // Called at once and not after the animation, so that a quick confirmation already finds the
    // new score rated.
    this.rate(score);
  }

  override on_click_buttonSure() {
    // Checked before the base class handles the click. Once isConfirmed is set, further clicks no
    // longer count towards the goal.
    if (!this.isConfirmed) models.mGoal.commit('CLASS_ROOM', 1, 'teacher');
    super.on_click_buttonSure();
  }
  override on_click_buttonClose() {
    if (this.isConfirmed) return;
    this.closeWith(() => {
      mgrVideoRecorder.stopRecordGameVideo();
      GameStatistics.statisOnStageEnd(LEVEL.teacher, 0, QUIT);
    });
  }
}
