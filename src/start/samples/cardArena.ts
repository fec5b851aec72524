/*
 * Shows the card arena with a line-up, drawn enemies and one enemy beaten.
 */
import { mgrCard } from '../../features/card/mgrCard';
import { ownLineUp } from '../ownCards';
import { nothing, type Samples } from '../Sample';

export default {
  PanelCardPvp: {
    prepare() {
      ownLineUp();
      // Drawn before the mark, which applies to these enemies.
      mgrCard.randomEnemyDatas();
      mgrCard.markPvpEnemyDefeated(1);
    },
  },
  PanelCardPvpMatchEnemy: { context: { fOnClose: nothing } },
} satisfies Samples;
