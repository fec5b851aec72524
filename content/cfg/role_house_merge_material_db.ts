import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseMergeMaterialRow } from '../../src/tables/role-house';
import { materials, pictureOfItem } from '../houses/prizes';

export default Object.fromEntries(
  Object.entries(materials).map(([drawing, { id, name }]): [string, RoleHouseMergeMaterialRow] => [
    id,
    { id, name, icon: pictureOfItem(drawing) },
  ]),
) satisfies TableContent<'role_house_merge_material_db'>;
