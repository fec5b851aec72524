import type { PanelContexts } from '../../../contracts/panels';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { HOMEWORK_RATING } from '../../../tables/classroom';
import { mgrClassRoom } from '../mgrClassRoom';
import { MarkingPanel } from './MarkingPanel';

type Seat = PanelContexts['PanelClassStudentMatchingStage'];

/** Seconds that each row is looked at. */
const LOOK = 1;

/** The homework that the player has done marks itself. */
export abstract class StudentResult<Context extends Seat = Seat> extends MarkingPanel<Context> {
  protected override readonly role = 'student';
  /** The points of each row, from 0 to 100. */
  private readonly scores: number[] = [];

  /** The points that a row has earned, from 0 to 100. */
  protected abstract judge(row: number): number;

  /** There is no way out but the confirm, so homework that cannot be marked closes by itself. */
  override buildUi() {
    if (this.begin()) return;
    mgrVideoRecorder.stopRecordGameVideo();
    this.close(true);
  }
  protected override awaitMark(row: number) {
    this.scheduleOnce(LOOK, () => {
      const points = this.judge(row);
      this.scores.push(points);
      this.mark(row, (mgrClassRoom.calcRating(points) ?? 0) > HOMEWORK_RATING.fail ? 1 : 0);
    });
  }
  protected override countScore() {
    return Math.ceil(this.scores.reduce((sum, points) => sum + points, 0) / this.scores.length);
  }
}
