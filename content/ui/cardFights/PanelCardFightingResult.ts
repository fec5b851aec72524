/** The result of most fights. */
import { button, hidden, middleRow, root } from '../../kit';
import { ok, resultPages, reward, takeMore, takeReward } from './results';
import { cardRing } from './ring';

/**
 * Everything in this list goes on the page for a win, which starts hidden together with the page
 * for a loss. The ok button is hidden on its own as well, so showing the page doesn't bring it up.
 */
export default root([
  cardRing,
  resultPages([
    reward(20),
    middleRow({ name: 'boxWinButtons', gap: 20, y: 276 }, [
      takeReward,
      takeMore,
      hidden(button('放弃', { name: 'buttonClose2', tone: 'lilac', size: 'large', width: 180 })),
      hidden(button('免费领取', { name: 'buttonAd', tone: 'gold', size: 'large', width: 240, flag: true })),
    ]),
    ok(318),
  ]),
]);
