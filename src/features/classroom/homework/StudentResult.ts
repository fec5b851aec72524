import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { HOMEWORK_RATING } from '../../../tables/classroom';
import { mgrClassRoom } from '../mgrClassRoom';
import { type Marked, scoreOf } from './endHomework';
import { MarkingPanel } from './MarkingPanel';

/** Seconds for which each row is shown. */
const LOOK = 1;

/** Shows the marks for the player's homework one after the other. They have already been counted. */
export abstract class StudentResult<Context extends Marked = Marked> extends MarkingPanel<Context> {
  protected override readonly role = 'student';

  /** Confirming is the only way out, so homework that cannot be marked closes by itself. */
  override buildUi() {
    if (this.begin()) return;
    mgrVideoRecorder.stopRecordGameVideo();
    this.close(true);
  }
  protected override awaitMark(row: number) {
    this.scheduleOnce(LOOK, () => {
      const rating = mgrClassRoom.calcRating(this.context.points[row - 1]!);
      this.mark(rating > HOMEWORK_RATING.fail ? 1 : 0);
    });
  }
  protected override countScore() {
    return scoreOf(this.context.points);
  }
  protected override takePay() {
    return this.context.pay;
  }
}
