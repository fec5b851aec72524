/*
 * Makes a row for each parent; only those who join by 'ad' get bAdv, and the others lack the key.
 */
import type { TableContent } from '../../src/tables/registry';
import { parents } from '../babies/parents';
import { byId } from '../pipeline/byId';

export default byId(
  parents.map(({ id, figure, joins }) => ({
    id,
    spineId: figure,
    icon: `res/icon_baby/parent_${id}.png`,
    ...(joins === 'ad' && { bAdv: true }),
  })),
) satisfies TableContent<'make_baby_role_db'>;
