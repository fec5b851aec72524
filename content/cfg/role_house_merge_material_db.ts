/*
 * Turns each material of the houses into a row under its own id; the key in the list of materials
 * serves here only to find the picture.
 */
import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseMergeMaterialRow } from '../../src/tables/role-house';
import { materials, pictureOfItem } from '../houses/prizes';
import { byId } from '../pipeline/byId';

export default byId(
  Object.entries(materials).map(
    ([drawing, { id, name }]): RoleHouseMergeMaterialRow => ({ id, name, icon: pictureOfItem(drawing) }),
  ),
) satisfies TableContent<'role_house_merge_material_db'>;
