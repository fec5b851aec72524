/**
 * Clients bring the player closer to two characters. After a result, one of these characters shows what is still
 * missing.
 */
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { mgrAlert } from '../../hub/mgrAlert';

const { JGZ, TZZ } = ROLEIDX_NAME_MAP;

/**
 * Shows the character whom the player is collecting, or else the first who lacks something. `leave` runs when the
 * player goes on to her page.
 */
export function showCollected(leave: Done) {
  const { mgrCollect } = registry;
  const current = mgrCollect.getCollectRoleIdx();
  // A player who is collecting a character waits until she has loaded. Others play on meanwhile, and may miss her.
  const open = current === JGZ || current === TZZ ? mgrAlert.openPanelLoading : mgrAlert.openUnasked;
  if (mgrCollect.lacksChipsOfRole(JGZ) && current !== TZZ) open('PanelUnlockJgz');
  else if (mgrCollect.lacksChipsOfRole(TZZ) && current !== JGZ) {
    open('PanelCollectOverRole', {
      roleIdx: TZZ,
      fOnClick2: () => openTanZhenZhen(true, leave),
    });
  }
}

export function openTanZhenZhen(bAddKey: boolean, leave: Done) {
  mgrAlert.openPanelLoading('PanelUnlockTanZhenZhen', bAddKey ? { bAddKey } : null, leave);
}
