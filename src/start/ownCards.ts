import { mgrCard } from '../features/card/mgrCard';

/** Gives the player the copies that she lacks of each card. Those of a fully evolved one turn into items. */
export function ownCards(copies: Readonly<Record<number, number>>) {
  for (const [cardId, count] of Object.entries(copies)) {
    for (let copy = mgrCard.getCardNum(Number(cardId)); copy < count; copy += 1) mgrCard.addCardNum(Number(cardId));
  }
}
