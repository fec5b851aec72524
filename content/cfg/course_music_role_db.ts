/*
 * Lists the students who sing, with type 1 for boys and 2 for the others. Just those who join by
 * ad carry bAdUnlock.
 */
import type { TableContent } from '../../src/tables/registry';
import { headOf, studentsIn } from '../classroom/students';
import { byId } from '../pipeline/byId';

export default byId(
  studentsIn('singing').map(({ id, name, figure, joins, isBoy }) => ({
    id,
    name,
    icon: headOf(figure),
    spineId: figure,
    type: isBoy ? '1' : '2',
    ...(joins === 'ad' && { bAdUnlock: true }),
  })),
) satisfies TableContent<'course_music_role_db'>;
