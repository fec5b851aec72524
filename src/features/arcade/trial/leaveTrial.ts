import type { Done } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';

/** Leads back to the collection that the trial adds to, or to the hub. `opened` closes the trial. */
export function leaveTrial(opened: Done) {
  const { mgrCollect } = registry;
  const suitId = SUITID_NAME_MAP.TLZY;
  if (mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.ZY) openZhuoYun(opened);
  else if (mgrCollect.getCollectSuitId() === suitId) {
    mgrAlert.openPanelLoading('PanelSuitDetail', { suitIds: [suitId] }, opened);
  } else mgrGame.tryEnterMain(opened);
}

/** Shows the seal of the character whose keys the trial offers. With a new key it breaks the next lock. */
export function openZhuoYun(opened: Done, context?: { bAddKey: true }) {
  mgrAlert.openPanelLoading('PanelUnlockZhuoyun', context, opened);
}
