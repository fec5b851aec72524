import { db } from '../../../data/tables/db';
import { mgrClassRoom } from '../mgrClassRoom';

/** Who does the homework. `row` is absent for a student who has left the tables; the answer is null for a free seat. */
export function seatedStudent(seatIdx: number) {
  const student = mgrClassRoom.getSeatDatas()[seatIdx];
  return student ? { roleId: student.roleId, row: db.get_class_room_role_db_map()[student.roleId] } : null;
}
