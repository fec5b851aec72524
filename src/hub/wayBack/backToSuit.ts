import { partsOfSuit } from '../../avatar/parts/outfits';
import { PartGetter } from '../../avatar/sources/PartGetter';
import type { SuitId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { mgrAlert } from '../mgrAlert';

/**
 * Leads a player who is collecting one of these suits back to its page. Returns false if the player collects none of
 * them.
 */
export function backToSuit(suits: readonly SuitId[], covered?: Done): boolean {
  const suitId = registry.mgrCollect.getCollectSuitId();
  if (!suitId || !suits.includes(suitId)) return false;
  mgrAlert.openGameLoading('PanelSuitDetail', { suitIds: [suitId] }, covered);
  return true;
}

/**
 * Leads a player back to the page of the suit that she is collecting, if this source gives parts of it. Returns false
 * if it does not.
 */
export function backToSuitFrom(source: number, covered?: Done): boolean {
  const suitId = registry.mgrCollect.getCollectSuitId();
  if (!suitId) return false;
  const parts = partsOfSuit(suitId);
  return parts.some((partId) => PartGetter.getPartJumpType(partId) === source) && backToSuit([suitId], covered);
}
