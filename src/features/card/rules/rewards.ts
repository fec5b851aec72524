import type { Done } from '../../../contracts/shared';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { CardRewards } from '../../../tables/cards';
import type { ItemCount } from '../../../tables/types';
import type { GivenCards } from '../saved';
import { addCardNum, getCardInfo } from './collection';
import { addOpenCardDrawCount, getCardDraw, getCardDrawResultIds } from './packs';

type Promised = CardRewards & { readonly fragmentReward?: ItemCount };

/**
 * Gives what a table row promises, and shows it: an item, or else the first of fragments, card and packs. If it is not
 * `exclusive`, the player gets these in addition to the item, and sees them after it. `shown` runs when she has seen
 * the item and the cards are open.
 */
export function getReward(promised: Promised, exclusive = true, shown?: Done) {
  const item = promised.collectReward1;
  if (!item?.length) return showCards(giveCards(promised), shown);
  const [itemId, count] = item;
  const cards = exclusive ? null : giveCards(promised);
  mgrAlert.addAndAlert({ itemId, count }, null, () => showCards(cards, shown));
}
/** Gives the first of fragments, card and packs. Returns the cards for `showCards`. */
export function giveCards(promised: Promised): GivenCards | null {
  const { collectReward2: card, collectReward3: packs, fragmentReward: fragments } = promised;
  if (fragments?.length) {
    models.mItem.addItem(...fragments);
    return null;
  }
  if (card?.length) {
    const [cardId] = card;
    addCardNum(cardId);
    return { cardIdsArr: [[cardId]], cardDrawIds: [] };
  }
  return packs?.length ? givePacks(...packs) : null;
}
/** The packs of one reward count as one opening. */
function givePacks(packId: number, count: number): GivenCards {
  const cardIdsArr = Array.from({ length: count }, () => getCardDrawResultIds(packId));
  addOpenCardDrawCount();
  for (const cardId of cardIdsArr.flat()) addCardNum(cardId);
  return { cardIdsArr, cardDrawIds: cardIdsArr.map(() => packId) };
}
/** `shown` runs when the cards are open, or if they cannot be shown. */
export function showCards(cards: GivenCards | null | undefined, shown?: Done) {
  if (!cards) return shown?.();
  if (cards.cardDrawIds.length > 0) mgrAlert.openPanelLoading('PanelCardGetTransition', cards, shown, shown);
  else mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: cards.cardIdsArr.flat() }, shown, shown);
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
