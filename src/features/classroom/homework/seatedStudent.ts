import { db } from '../../../data/tables/db';
import { mgrClassRoom } from '../mgrClassRoom';

/** The student who does the homework; null for a free seat. `row` is missing if the tables no longer have her. */
export function seatedStudent(seatIdx: number) {
  const student = mgrClassRoom.getSeatDatas()[seatIdx];
  return student ? { roleId: student.roleId, row: db.get_class_room_role_db_map()[student.roleId] } : null;
}
