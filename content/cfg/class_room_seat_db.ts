/** Everybody may sit everywhere. Students who come first in the list are asked first. */
import type { TableContent } from '../../src/tables/registry';
import { students } from '../classroom/students';
import { byId } from '../pipeline/byId';

const SEATS = [0, 1, 2, 3, 4, 5];
const roleIds = students.map(({ id }) => id);

export default byId(SEATS.map((id) => ({ id, roleIds }))) satisfies TableContent<'class_room_seat_db'>;
