import type { TableContent } from '../../src/tables/registry';
import { parents } from '../babies/parents';

export default Object.fromEntries(
  parents.map(({ id, figure, joins }) => [
    id,
    { id, spineId: figure, icon: `res/icon_baby/parent_${id}.png`, ...(joins === 'ad' && { bAdv: true }) },
  ]),
) satisfies TableContent<'make_baby_role_db'>;
