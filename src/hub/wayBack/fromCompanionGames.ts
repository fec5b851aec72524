/**
 * Companion games bring the player closer to a character and to some suits. These functions lead back to their pages.
 */
import { PART_SOURCE } from '../../avatar/sources/PART_SOURCE';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { COMPANION_SUITS, ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { mgrAlert } from '../mgrAlert';
import { backToSuit, backToSuitFrom } from './backToSuit';

/**
 * Shows how many keys the character still lacks. `leave` is the usual way out; `close` runs on the way to the
 * character's page.
 */
export function showKeysOrLeave(leave: Done, close: Done) {
  if (!registry.mgrCollect.lacksChipsOfRole(ROLEIDX_NAME_MAP.RX)) return leave();
  mgrAlert.openPanelLoading('PanelCollectOverRole', {
    roleIdx: ROLEIDX_NAME_MAP.RX,
    fOnClick1: leave,
    fOnClick2: () => mgrAlert.openPanelLoading('PanelUnlockRuanXiao', { bAddKey: true }, close),
  });
}

/** Leads back to the page of what the player is collecting. Returns false if companion games do not help with that. */
export function leaveToCollected(covered: Done): boolean {
  if (registry.mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.RX) {
    mgrAlert.openGameLoading('PanelUnlockRuanXiao', undefined, covered);
    return true;
  }
  return backToSuit(COMPANION_SUITS, covered) || backToSuitFrom(PART_SOURCE.company, covered);
}
