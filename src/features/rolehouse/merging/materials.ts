/*
 * Looks up the merging materials in their table and sorts or counts them by whether the player has
 * found them.
 */
import { db } from '../../../data/tables/db';
import type { MergeMaterialId } from '../../../tables/role-house';
import { mgrRoleHouse } from '../mgrRoleHouse';

const allMaterials = (): MergeMaterialId[] => Object.keys(db.get_role_house_merge_material_db_map());
export const iconOfMaterial = (id: MergeMaterialId) => db.get_role_house_merge_material_db_map()[id]?.icon ?? '';
const isFound = (id: MergeMaterialId) => mgrRoleHouse.isMergeMaterialUnlocked(id);

/** The materials of the merging machine. Those that were found come first. */
export function listMaterials(): MergeMaterialId[] {
  const ids = allMaterials();
  // Found ones are in reverse table order, the rest in table order: with a, b, c, d in the table
  // and a and c found, the list is c, a, b, d.
  return [...ids.filter(isFound).reverse(), ...ids.filter((id) => !isFound(id))];
}
export function countFoundMaterials(): number {
  return allMaterials().filter(isFound).length;
}
