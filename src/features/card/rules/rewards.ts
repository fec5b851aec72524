import { BaseFacade } from '../../../data/models/BaseFacade';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { CardRewards } from '../../../tables/cards';
import type { ItemCount } from '../../../tables/types';
import { addCardNum } from './collection';
import { addOpenCardDrawCount, getCardDrawResultIds } from './packs';

/**
 * Gives what a table row promises, and shows it: an item, and else the first of fragments, card and packs. When it is
 * not `exclusive`, that comes besides the item.
 */
export function getReward(
  item?: CardRewards['collectReward1'],
  card?: CardRewards['collectReward2'],
  packs?: CardRewards['collectReward3'],
  fragments?: ItemCount,
  exclusive = true,
) {
  if (item?.length) {
    const [itemId, count] = item;
    mgrAlert.addAndAlert({ itemId, count });
    if (exclusive) return;
  }
  if (fragments?.length) {
    BaseFacade.mItem.addItem(...fragments);
  } else if (card?.length) {
    const [cardId] = card;
    addCardNum(cardId);
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [cardId] });
  } else if (packs?.length) {
    givePacks(...packs);
  }
}

/** The packs of one reward count as one opening. */
function givePacks(packId: number, count: number) {
  const cardIdsArr = Array.from({ length: count }, () => getCardDrawResultIds(packId));
  addOpenCardDrawCount();
  for (const cardId of cardIdsArr.flat()) addCardNum(cardId);
  mgrAlert.openPanelLoading('PanelCardGetTransition', { cardIdsArr, cardDrawIds: cardIdsArr.map(() => packId) });
}
