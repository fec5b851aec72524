/** Companion games bring the player closer to a character and to some suits. These are the ways from them to their pages. */

import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { COMPANION_SUITS, ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { mgrAlert } from '../mgrAlert';
import { backToSuit } from './backToSuit';

/** Shows how many keys the character still lacks. `leave` is the usual way out, `close` runs on the way to her page. */
export function showKeysOrLeave(leave: Done, close: Done) {
  if (!registry.mgrCollect.lacksChipsOfRole(ROLEIDX_NAME_MAP.RX)) return leave();
  mgrAlert.openPanelLoading('PanelCollectOverRole', {
    roleIdx: ROLEIDX_NAME_MAP.RX,
    fOnClick1: leave,
    fOnClick2: () => mgrAlert.openPanelLoading('PanelUnlockRuanXiao', { bAddKey: true }, close),
  });
}

/** Leads back to the page of what is being collected. False when companion games serve none of that. */
export function leaveToCollected(covered: Done): boolean {
  const { mgrCollect } = registry;
  if (mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.RX) {
    mgrAlert.openGameLoading('PanelUnlockRuanXiao', undefined, covered);
    return true;
  }
  return backToSuit(COMPANION_SUITS, covered);
}
