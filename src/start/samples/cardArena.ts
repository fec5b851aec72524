import { mgrCard } from '../../features/card/mgrCard';
import { nothing, type Samples } from '../Sample';

/** A player with a few cards and two wins. */
function playCards() {
  for (const cardId of [1, 2, 3, 4, 5, 6, 6, 11]) mgrCard.addCardNum(cardId);
  mgrCard.setInBattleCards({ 1: 6, 2: 5, 3: 3 });
}

export default {
  PanelCardPvp: {
    prepare() {
      playCards();
      mgrCard.randomEnemyDatas();
      mgrCard.markPvpEnemyDefeated(1);
    },
  },
  PanelCardPvpMatchEnemy: { context: { fOnClose: nothing } },
} satisfies Samples;
