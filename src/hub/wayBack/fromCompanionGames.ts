/** Companion games bring the player closer to a character and to some suits. These are the ways from them to their pages. */

import type { SuitId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../data/constants/collectIds';
import { mgrAlert } from '../mgrAlert';
import { backToSuit } from './backToSuit';

const SUITS: readonly SuitId[] = [SUITID_NAME_MAP.BBRX, SUITID_NAME_MAP.NRDT, SUITID_NAME_MAP.ZKHD];

/** Shows how many keys the character still lacks. `leave` is the usual way out, `close` runs on the way to her page. */
export function showKeysOrLeave(leave: Done, close: Done) {
  if (!registry.mgrCollect.lacksChipsOfRole(ROLEIDX_NAME_MAP.RX)) return leave();
  mgrAlert.openPanelLoading('PanelCollectOverRole', {
    roleIdx: ROLEIDX_NAME_MAP.RX,
    fOnClick1: leave,
    fOnClick2: () =>
      mgrAlert.openPanelLoading('PanelUnlockRuanXiao', { bAddKey: true }, (created) => created && close()),
  });
}

/** Leads back to the page of what is being collected. False when companion games serve none of that. */
export function leaveToCollected(covered: Done): boolean {
  const { mgrCollect } = registry;
  if (mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.RX) {
    mgrAlert.openGameLoading('PanelUnlockRuanXiao', undefined, covered);
    return true;
  }
  return backToSuit(SUITS, covered);
}
