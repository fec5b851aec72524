import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { HOMEWORK_RATING } from '../../../tables/classroom';
import { mgrClassRoom } from '../mgrClassRoom';
import { type Marked, scoreOf } from './endHomework';
import { MarkingPanel } from './MarkingPanel';

/** Seconds that each row is looked at. */
const LOOK = 1;

/** The marks of the homework that the player has done come one after the other. They count already. */
export abstract class StudentResult<Context extends Marked = Marked> extends MarkingPanel<Context> {
  protected override readonly role = 'student';

  /** There is no way out but the confirm, so homework that cannot be marked closes by itself. */
  override buildUi() {
    if (this.begin()) return;
    mgrVideoRecorder.stopRecordGameVideo();
    this.close(true);
  }
  protected override awaitMark(row: number) {
    this.scheduleOnce(LOOK, () => {
      const rating = mgrClassRoom.calcRating(this.context.points[row - 1]!) ?? 0;
      this.mark(row, rating > HOMEWORK_RATING.fail ? 1 : 0);
    });
  }
  protected override countScore() {
    return scoreOf(this.context.points);
  }
  protected override takePay() {
    return this.context.pay;
  }
}
