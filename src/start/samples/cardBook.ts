import { mgrCard } from '../../features/card/mgrCard';
import { mgrGame } from '../../hub/game/mgrGame';
import { nothing, type Samples } from '../Sample';

/** Gives the player some cards of each rarity, a complete group, and enough copies for two cards to evolve. */
function collectCards() {
  for (const cardId of [1, 7, 48, 27, 161, 2, 5, 6, 9, 20, 31, 57, 62, 68, 74, 75]) mgrCard.addCardNum(cardId);
  for (let copy = 0; copy < 5; copy++) mgrCard.addCardNum(20);
  for (let copy = 0; copy < 2; copy++) mgrCard.addCardNum(1);
  mgrCard.setInBattleCards({ 1: 74, 2: 57, 3: 20 });
  mgrCard.setCardFairy(57, 28);
  mgrGame.contractUnlock(8);
}

export default {
  PanelCardBook: { prepare: collectCards },
  PanelCardStrengthen: { prepare: collectCards, context: { cardId: 57, fOnRefreshList: nothing } },
} satisfies Samples;
