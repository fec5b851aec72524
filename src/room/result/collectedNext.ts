/**
 * Clients bring the player closer to two characters. After a result, one of these characters shows what is still
 * missing.
 */
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { noteChipOffer } from '../../hub/chips/dueOffers';
import { mgrAlert } from '../../hub/mgrAlert';

const { JGZ, TZZ } = ROLEIDX_NAME_MAP;

/** The character whom the player is collecting, or else the first who lacks something. */
function nextToCollect() {
  const { mgrCollect } = registry;
  const current = mgrCollect.getCollectRoleIdx();
  if (mgrCollect.lacksChipsOfRole(JGZ) && current !== TZZ) return JGZ;
  return mgrCollect.lacksChipsOfRole(TZZ) && current !== JGZ ? TZZ : null;
}
/** A client's level is over. The player is offered the chip after the client's post. */
export function noteCollected() {
  if (nextToCollect() === TZZ) noteChipOffer(TZZ);
}

/** Shows what this character still lacks. `leave` runs when the player goes on to her page. */
export function showCollected(leave: Done) {
  const current = registry.mgrCollect.getCollectRoleIdx();
  const next = nextToCollect();
  // A player who is collecting a character waits until she has loaded. Others play on meanwhile, and may miss her.
  const open = current === JGZ || current === TZZ ? mgrAlert.openPanelLoading : mgrAlert.openUnasked;
  if (next === JGZ) open('PanelUnlockJgz');
  if (next === TZZ) {
    open('PanelCollectOverRole', {
      roleIdx: TZZ,
      fOnClick2: () => openTanZhenZhen(true, leave),
    });
  }
}

export function openTanZhenZhen(bAddKey: boolean, leave: Done) {
  mgrAlert.openPanelLoading('PanelUnlockTanZhenZhen', bAddKey ? { bAddKey } : null, leave);
}
