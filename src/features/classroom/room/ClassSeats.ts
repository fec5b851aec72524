import type { Done } from '../../../contracts/shared';
import { Timer } from '../../../core/Timer';
import type { Sprite } from '../../../platform';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrClassRoom } from '../mgrClassRoom';
import type { Student } from '../saved';
import { StudentItem } from './StudentItem';

/** How far from her seat a student appears. */
const DOOR = 300;

interface SeatEvents {
  readonly onTap: (seat: number, student: StudentItem) => void;
  /** Runs when a student has gone, so that others may take the seat. */
  readonly onLeft: Done;
  readonly isCourseOn: () => boolean;
}

/** Whether a student has arrived. Others are still on their way. */
export const isHere = (student: Student | null | undefined): student is Student =>
  !!student && student.startTime <= Timer.time;

/** The students on the seats of the classroom: how they come in, and how they leave. */
export class ClassSeats {
  /** The students who have come in, by seat. */
  readonly students = new Map<number, StudentItem>();
  /** The seats whose students are on their way out. */
  private readonly leaving = new Set<number>();

  constructor(
    private readonly nodes: readonly Sprite[],
    private readonly events: SeatEvents,
  ) {}

  /** Lets in the students who have arrived, and sends out those whose seat has gone to somebody else. */
  refresh() {
    const data = mgrClassRoom.getSeatDatas();
    for (const seat of this.nodes.keys()) {
      const student = data[seat];
      if (!this.leaving.has(seat)) this.show(seat, isHere(student) ? student : null);
    }
  }
  private show(seat: number, data: Student | null) {
    const shown = this.students.get(seat);
    if (!data) {
      shown?.dispose();
      this.students.delete(seat);
    } else if (!shown) this.bringIn(seat, data);
    else if (shown.getRoleId() !== data.roleId) this.sendOut(seat);
    else shown.setAdvIconVisible(mgrClassRoom.isLocked(data.roleId));
  }
  private bringIn(seat: number, { roleId }: Student) {
    const student = new StudentItem({
      roleId,
      seatIdx: seat,
      fOnClickRole: (tapped) => this.events.onTap(seat, tapped),
    });
    const facing = seat % 2 === 0 ? 1 : -1;
    this.students.set(seat, student);
    student.addTo(this.nodes[seat]!);
    student.x = -facing * DOOR;
    student.setFlip(facing);
    const isLocked = mgrClassRoom.isLocked(roleId);
    student.setAdvIconVisible(isLocked);
    if (isLocked) mgrAdv.statisVideoShowOnce(this, 'class_role_unlock');
    if (this.events.isCourseOn()) this.raiseHand(student);
    student.moveToSeat();
  }

  raiseHands() {
    for (const student of this.students.values()) this.raiseHand(student);
  }
  private raiseHand(student: StudentItem) {
    student.setHandUp();
    student.showTalkBubble();
  }

  /** Whether a student is on her way out. */
  get bLeave() {
    return this.leaving.size > 0;
  }
  isLeaving(seat: number) {
    return this.leaving.has(seat);
  }
  sendHomeHappy(seat: number) {
    const others = [...this.students].filter(([each]) => each !== seat).map(([, student]) => student);
    for (const other of others) other.playScorn();
    this.letGo(
      seat,
      (student, done) => student.leaveHappy(done),
      () => {
        for (const other of others) if (other.callable) other.randomIdleAnim();
      },
    );
  }
  sendHomeCrying(seat: number) {
    this.letGo(seat, (student, done) => student.leaveCrying(done));
  }
  sendOut(seat: number) {
    this.letGo(seat, (student, done) => student.leaveAndReplace(done));
  }
  private letGo(seat: number, walk: (student: StudentItem, done: Done) => void, gone: Done = () => {}) {
    const student = this.students.get(seat);
    if (!student || this.leaving.has(seat)) return;
    this.leaving.add(seat);
    walk(student, () => {
      this.leaving.delete(seat);
      this.students.delete(seat);
      gone();
      this.events.onLeft();
    });
  }

  dispose() {
    for (const student of this.students.values()) student.dispose();
  }
}
