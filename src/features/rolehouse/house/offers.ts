/** What a house offers when it opens, and when one of its floors opens. */
import type { Done } from '../../../contracts/shared';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { HouseStageEventId } from '../../../tables/role-house';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { remove } from '../events/acts';
import { mgrRoleHouse } from '../mgrRoleHouse';
import type { HouseCenter } from '../scene/HouseCenter';

/** Opens the page of a stage that belongs to a house. Returns false if there is no such stage. */
export function openStageOf(eventId: HouseStageEventId, houseId: string, fCloseCallback: Done): boolean {
  const event = db.get_role_house_trigger_stage_event_db_map()[eventId];
  const stageId = event?.stageId;
  if (!stageId || !db.get_role_house_stage_db_map()[stageId]) return false;
  mgrAlert.openPanelLoading('PanelRoleHouseStagePreviewWithReward', { stageId, eventId, houseId, fCloseCallback });
  return true;
}

/** Sometimes offers one of the house's stages, when nothing else covers the house's screen. */
export function offerAnyStage(screen: PanelBase, houseId: string, closeHouse: Done) {
  whenInFront(screen, () => {
    const eventId = randomOne(mgrRoleHouse.getHouseTriggerIds(houseId));
    if (eventId && mgrRoleHouse.couldAlertEvent() && openStageOf(eventId, houseId, closeHouse)) {
      mgrRoleHouse.updateLastAlertEventTime();
    }
  });
}

/** Lets the missing special parts of the house fly in, and removes the part that they replace. */
export function revealSpecialParts(house: HouseCenter) {
  const special = db.get_role_house_special_db_map()[house.houseId];
  if (!special) return;
  const missing = special.partName.filter((name) => !house.findAnywhere(name));
  for (const name of missing) house.createHideNode(name, true);
  const old = special.oldName ? house.findAnywhere(special.oldName) : null;
  if (old) remove(house, old);
  if (missing.length > 0) house.setDataDirty();
}
