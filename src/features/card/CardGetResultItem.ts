/*
 * Fills one list entry with the card of a given id, going through callIfLoaded because boxCard
 * belongs to the entry's loaded layout.
 */
import type { CardId } from '../../contracts/rows';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { showCard } from './showCard';

const NODES = { cc_boxCard: 'Sprite' } as const;

/** A card that was won, in a list. */
export class CardGetResultItem extends withNodes(ViewBase<void>, NODES) {
  refreshItem(cardId: CardId) {
    this.callIfLoaded(() => showCard(this.boxCard, cardId));
  }
}
