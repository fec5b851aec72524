import { mgrCard } from '../features/card/mgrCard';

/** Adds the copies that the player lacks of each card. Copies of a fully evolved card turn into items. */
export function ownCards(copies: Readonly<Record<number, number>>) {
  for (const [cardId, count] of Object.entries(copies)) {
    for (let copy = mgrCard.getCardNum(Number(cardId)); copy < count; copy++) mgrCard.addCardNum(Number(cardId));
  }
}

/** Gives the player the cards of the first packs, and puts three of them into the line-up. */
export function ownLineUp() {
  ownCards({ 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, 6: 1 });
  mgrCard.setInBattleCards({ 1: 6, 2: 5, 3: 3 });
}
