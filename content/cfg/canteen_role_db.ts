import type { TableContent } from '../../src/tables/registry';
import { headOf, studentsIn } from '../classroom/students';

export default Object.fromEntries(
  studentsIn('canteen').map(({ id, name, figure, joins }) => [
    id,
    { id, name: `${name}同学`, icon: headOf({ figure }), spineId: figure, ...(joins === 'ad' && { bAdUnlock: true }) },
  ]),
) satisfies TableContent<'canteen_role_db'>;
