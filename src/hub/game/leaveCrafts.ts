/** Where the festivals' games lead back to. `left` runs once the next screen is there. */
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { CANDY_BOX_RETURN, PETID_NAME_MAP, STAFFID_NAME_MAP } from '../../data/constants/collectIds';
import { mgrAlert } from '../mgrAlert';
import { mgrGame } from './mgrGame';

/** From the rice dumplings back to the candy box's page, to the phone or to the hub, wherever the player came from. */
export function leaveCandyBox(left: Done) {
  const { candyBoxType } = registry.mgrCollect;
  const leftIf = (isThere: boolean) => isThere && left();
  if (candyBoxType === CANDY_BOX_RETURN.staffPage) {
    mgrAlert.openPanelLoading('PanelCollectStaffDetail', { itemId: STAFFID_NAME_MAP.TGH, index: 8 }, leftIf);
  } else if (candyBoxType === CANDY_BOX_RETURN.phone) mgrAlert.openPanelLoading('PanelPhone', null, leftIf);
  else mgrGame.tryEnterMain(left);
}

/** From the greeting card back to the butterfly's page, if the player collects it, or to the hub. */
export function leaveButterfly(left: Done) {
  const petId = PETID_NAME_MAP.TWD;
  if (registry.mgrCollect.getCollectPetId() !== petId) return mgrGame.tryEnterMain(left);
  mgrAlert.openPanelLoading('PanelCollectPetDetail', { petId }, (isThere) => isThere && left());
}
