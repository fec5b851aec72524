/*
 * Turns the canteen's students into rows; only those who join through an ad get `bAdUnlock`, the
 * others lack the field.
 */
import type { TableContent } from '../../src/tables/registry';
import { headOf, studentsIn } from '../classroom/students';
import { byId } from '../pipeline/byId';

export default byId(
  studentsIn('canteen').map(({ id, name, figure, joins }) => ({
    id,
    name: `${name}同学`,
    icon: headOf(figure),
    spineId: figure,
    ...(joins === 'ad' && { bAdUnlock: true }),
  })),
) satisfies TableContent<'canteen_role_db'>;
