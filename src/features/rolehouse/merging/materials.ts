import { db } from '../../../data/tables/db';
import type { MergeMaterialId } from '../../../tables/role-house';
import { mgrRoleHouse } from '../mgrRoleHouse';

/** The materials of the merging machine. Those that were found come first. */
export function listMaterials(): MergeMaterialId[] {
  const ids = Object.keys(db.get_role_house_merge_material_db_map());
  const isFound = (id: MergeMaterialId) => mgrRoleHouse.isMergeMaterialUnlocked(id);
  return [...ids.filter(isFound).reverse(), ...ids.filter((id) => !isFound(id))];
}
export function countFoundMaterials(): number {
  const ids = Object.keys(db.get_role_house_merge_material_db_map());
  return ids.filter((id) => mgrRoleHouse.isMergeMaterialUnlocked(id)).length;
}
