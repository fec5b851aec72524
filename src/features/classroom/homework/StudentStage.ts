/*
 * Base for the screens on which the player solves homework. A subclass calls begin while it builds
 * its board, which fills the header and starts the recording and the statistics, and later calls
 * handIn with the points of each row. handIn books the homework first and only then arranges for
 * the result panel, so the pay is settled before anything is shown. Closing the stage instead
 * stops the recording and ends the level as quit.
 */
import type { ContextOf, PanelContexts, PanelName } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { showAfterwards, whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrClassRoom } from '../mgrClassRoom';
import { LEVEL, QUIT } from './counted';
import type { Course } from './courses';
import { endHomework, type Marked, scoreOf } from './endHomework';
import { seatedStudent } from './seatedStudent';

type Seat = PanelContexts['PanelClassStudentMatchingStage'];

const NODES = {
  cc_spriteRoleIcon: 'Sprite',
  cc_labelTitle: 'Label',
} as const;

/** The player does a student's homework, and hands it in. Each course has its own subclass. */
export abstract class StudentStage<Context extends Seat = Seat> extends withNodes(PanelBase, NODES)<Context> {
  override panelStyle = PANEL_STYLE.fullScreen;
  protected abstract readonly course: Course;
  /**
   * Set once and never reset. It blocks a second hand-in, which would pay twice, and the close
   * button while the result is on its way.
   */
  private isHandedIn = false;

  /** Shows whose homework it is, and starts the clock. Returns false if nobody sits there. */
  protected begin(): boolean {
    const student = seatedStudent(this.context.seatIdx);
    if (!student) return false;
    // A student may have no row. The header then stays as it is, but the recording and the level
    // still start.
    if (student.row) {
      this.spriteRoleIcon.loadImage(student.row.iconUrl);
      this.labelTitle.text = `${student.row.name}的作业`;
    }
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(LEVEL.student);
    return true;
  }

  /** Counts the homework with these points for its rows, then opens the result. */
  protected handIn<Result extends PanelName>(
    result: Result,
    points: readonly number[],
    contextOf: (marked: Marked) => ContextOf<Result>,
  ) {
    if (this.isHandedIn || this.isClosing) return;
    this.isHandedIn = true;
    const { seatIdx } = this.context;
    models.mGoal.commit('CLASS_ROOM', 1, 'student');
    // The average is rounded up before it is rated: 100, 0 and 0 give 34.
    const pay = endHomework(this.course, seatIdx, mgrClassRoom.calcRating(scoreOf(points)));
    const context = contextOf({ seatIdx, points, pay });
    const show = () => mgrAlert.openPanelLoading(result, context, () => this.close());
    // The stage stays open while it waits, and closes from the callback given to openPanelLoading.
    showAfterwards(() => whenInFront(this, show));
  }

  override on_click_buttonClose() {
    if (this.isHandedIn) return;
    this.closeWith(() => {
      mgrVideoRecorder.stopRecordGameVideo();
      GameStatistics.statisOnStageEnd(LEVEL.student, 0, QUIT);
    });
  }
}
