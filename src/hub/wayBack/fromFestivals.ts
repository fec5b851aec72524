/** Where the festival games lead back to. `left` runs once the next screen is there. */
import type { ContextOf } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { CANDY_BOX_RETURN, PETID_NAME_MAP } from '../../data/constants/collectIds';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';

/**
 * A collection's page may still be open below the game that it led to. Then it comes to the front again, and no second
 * one opens.
 */
function openPage<Page extends 'PanelCollectStaffDetail' | 'PanelCollectPetDetail'>(
  page: Page,
  context: ContextOf<Page>,
  left: Done,
) {
  if (mgrPanel.findViewByName(page)) mgrPanel.openPanelWithSingleton(page, context, left);
  else mgrAlert.openPanelLoading(page, context, left);
}

/** From the rice dumplings back to the candy box's page, to the phone or to the hub, wherever the player came from. */
export function leaveCandyBox(left: Done) {
  const { candyBoxType } = registry.mgrCollect;
  if (candyBoxType === CANDY_BOX_RETURN.staffPage) {
    openPage('PanelCollectStaffDetail', null, left);
  } else if (candyBoxType === CANDY_BOX_RETURN.phone) {
    mgrAlert.openPanelLoading('PanelPhone', null, left);
  } else mgrGame.tryEnterMain(left);
}

/** From the greeting card back to the butterfly's page, if the player collects it, or to the hub. */
export function leaveButterfly(left: Done) {
  const petId = PETID_NAME_MAP.TWD;
  if (registry.mgrCollect.getCollectPetId() === petId) openPage('PanelCollectPetDetail', { petId }, left);
  else mgrGame.tryEnterMain(left);
}
