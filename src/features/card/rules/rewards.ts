import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { CardRewards } from '../../../tables/cards';
import type { ItemCount } from '../../../tables/types';
import { addCardNum, getCardInfo } from './collection';
import { addOpenCardDrawCount, getCardDraw, getCardDrawResultIds } from './packs';

/**
 * Gives what a table row promises, and shows it: an item, and else the first of fragments, card and packs. When it is
 * not `exclusive`, that comes besides the item.
 */
export function getReward(promised: CardRewards & { readonly fragmentReward?: ItemCount }, exclusive = true) {
  const { collectReward1: item, collectReward2: card, collectReward3: packs, fragmentReward: fragments } = promised;
  if (item?.length) {
    const [itemId, count] = item;
    mgrAlert.addAndAlert({ itemId, count });
    if (exclusive) return;
  }
  if (fragments?.length) {
    models.mItem.addItem(...fragments);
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

/** The first thing that a table row promises, in words and as a picture. */
export function describeReward({ collectReward1: item, collectReward2: card, collectReward3: packs }: CardRewards) {
  if (item?.length) {
    const row = db.get_item_db(item[0]);
    return { words: `${row?.name ?? ''}*${item[1]}`, picture: row?.icon ?? '' };
  }
  if (card?.length) return { words: `卡牌*${card[1]}`, picture: getCardInfo(card[0])?.icon ?? '' };
  if (packs?.length) {
    const row = getCardDraw(packs[0]);
    return { words: `${row?.name ?? ''}*${packs[1]}`, picture: row?.img ?? '' };
  }
  return null;
}
