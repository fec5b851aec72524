/** Clients bring the player closer to two characters: who of them shows what she still lacks after a result. */
import type { ContextOf, PanelName } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { mgrAlert } from '../../hub/mgrAlert';

const { JGZ, TZZ } = ROLEIDX_NAME_MAP;

/** Who is collected now, else the first one who lacks something. `leave` runs when the player goes on to her page. */
export function showCollected(leave: Done) {
  const current = registry.mgrCollect.getCollectRoleIdx();
  const lacksGems = !models.mItem.enoughItem('jgz_gemstone', 6);
  const lacksKeys = !models.mItem.enoughItem('tanzhenzhen_key', 5);
  if (lacksGems && current !== TZZ) openIfThere('PanelUnlockJgz');
  else if (lacksKeys && current !== JGZ) {
    openIfThere('PanelCollectOverRole', { roleIdx: TZZ, fOnClick2: () => openTanZhenZhen(true, leave) });
  }
}
/** Nobody has asked for it, so a screen that is still to come is not missed. */
function openIfThere<Name extends PanelName>(panel: Name, context?: ContextOf<Name>) {
  if (mgrPanel.hasPanel(panel)) mgrAlert.openPanelLoading(panel, context);
}

export function openTanZhenZhen(bAddKey: boolean, leave: Done) {
  mgrAlert.openPanelLoading('PanelUnlockTanZhenZhen', bAddKey ? { bAddKey } : null, (created) => created && leave());
}
