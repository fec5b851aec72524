/*
 * Tells for each student under which id the other places know them. The class room keeps the id as
 * a number, while the places listed in alsoIn get the same id as text.
 */
import type { TableContent } from '../../src/tables/registry';
import { students } from '../classroom/students';
import { byId } from '../pipeline/byId';

export default byId(
  students.map(({ id, alsoIn }) => ({
    id,
    map_id_in_class_room_role_db: id,
    map_id_in_canteen_role_db: alsoIn.includes('canteen') ? `${id}` : '',
    map_id_in_course_music_role_db: alsoIn.includes('singing') ? `${id}` : '',
    map_id_in_make_baby_role_db: alsoIn.includes('babies') ? `${id}` : '',
  })),
) satisfies TableContent<'class_role_summary_db'>;
