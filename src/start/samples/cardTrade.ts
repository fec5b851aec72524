import { mgrCard } from '../../features/card/mgrCard';
import { ownCards } from '../ownCards';
import { nothing, type Samples } from '../Sample';

/** Cards of which the player can spare one to five copies. */
const COPIES: Readonly<Record<number, number>> = { 1: 3, 2: 2, 7: 4, 8: 6, 9: 2, 11: 5, 12: 2, 20: 3, 31: 2, 48: 1 };

/** Gives the player cards to trade, and somebody who wants them. */
function meetTrader() {
  ownCards(COPIES);
  if (!mgrCard.getCardDealEnemyData()) mgrCard.randomDealEnemyData();
}

export default {
  PanelCardDealSelect: { prepare: meetTrader },
  PanelCardDealOperation: {
    prepare: meetTrader,
    context: { targetCardId: 31 },
    isComplete: 'cc_buttonMySure',
  },
  PanelCardDealResult: { context: { bSuc: true, fOnCloseCall: nothing } },
} satisfies Samples;
