/** Where the closed phone leads: back to what the player collects with the clients' help, or to the hub. */
import { PART_SOURCE } from '../../avatar/sources/PART_SOURCE';
import { registry } from '../../core/registry';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';
import { backToCollection } from '../wayBack/backToCollection';
import { backToSuitFrom } from '../wayBack/backToSuit';

export function leavePhone() {
  const { mgrCollect } = registry;
  const roleIdx = mgrCollect.getCollectRoleIdx();
  const petId = mgrCollect.getCollectPetId();
  if (roleIdx === ROLEIDX_NAME_MAP.JGZ) backToCollection(roleIdx);
  else if (roleIdx === ROLEIDX_NAME_MAP.TZZ) mgrAlert.openPanelLoading('PanelUnlockTanZhenZhen');
  else if (petId === PETID_NAME_MAP.TWD) mgrAlert.openPanelLoading('PanelCollectPetDetail', { petId });
  else if (!backToSuitFrom(PART_SOURCE.commission)) mgrGame.tryEnterMain();
}
