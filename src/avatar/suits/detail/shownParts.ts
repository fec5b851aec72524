import type { PanelContexts } from '../../../contracts/panels';
import type { PartId, SuitId } from '../../../contracts/rows';
import { mgrPart } from '../../parts/mgrPart';
import { partsOf, partsOfSuit } from '../../parts/outfits';

type Context = PanelContexts['PanelSuitDetail'];

interface Shown {
  /** The suit, or null when the page shows parts that are no suit. */
  readonly suitId: SuitId | null;
  readonly parts: readonly PartId[];
}

/** What the page shows first: the first of several suits, a single suit, or the wearable items of an outfit. */
export function shownFirst({ suitIds, suitIdOrParts = [] }: Context): Shown {
  const suit = suitIds?.[0] ?? suitIdOrParts;
  if (typeof suit === 'string') return { suitId: suit, parts: partsOfSuit(suit) };
  const parts = partsOf(suit);
  mgrPart.removeUnchoosePart(parts);
  return { suitId: null, parts };
}
