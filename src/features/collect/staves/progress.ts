/** How far the player has come with each staff. */
import type { ItemId } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { STAFFID_NAME_MAP as STAFF } from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import { type Chips, chipsOfStaff, isInChips } from '../chips';

/** Some staves are the reward for a whole chapter of the detective stories. */
const stagesOf = (chapterId: string) => (): Chips => {
  const stageIds = db.get_role_house_chapter_db_map()[chapterId]?.stageIds ?? [];
  return [stageIds.filter((id) => registry.mgrRoleHouseStage.isStageFinished(id)).length, stageIds.length];
};
const fanEnergy = (): Chips => [registry.mgrSkating.getFanFanEnergy(), registry.mgrSkating.neededEnergy];

/** The staves that are not won in chips. */
const COUNTS: Readonly<Record<ItemId, () => Chips>> = {
  [STAFF.ZYQ]: stagesOf('4'),
  [STAFF.YRY]: stagesOf('3'),
  [STAFF.JHWS]: fanEnergy,
};

export function progressOfStaff(staffId: ItemId): Chips {
  if (isInChips(staffId)) return chipsOfStaff(staffId);
  // The staff of the part lottery has no pieces, but comes whole.
  return COUNTS[staffId]?.() ?? [0, 1];
}
