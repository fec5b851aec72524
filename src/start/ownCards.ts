import { mgrCard } from '../features/card/mgrCard';

/** Adds the copies that the player lacks of each card. Copies of a fully evolved card turn into items. */
export function ownCards(copies: Readonly<Record<number, number>>) {
  for (const [cardId, count] of Object.entries(copies)) {
    for (let copy = mgrCard.getCardNum(Number(cardId)); copy < count; copy++) mgrCard.addCardNum(Number(cardId));
  }
}
