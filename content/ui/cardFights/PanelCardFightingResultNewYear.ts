/** The result of a new-year stage. */
import { backButton, cardFace, middleRow, root } from '../../kit';
import { ok, resultPages, reward, takeMore, takeReward, unlock } from './results';
import { cardRing } from './ring';

/**
 * The card is 176 wide, so x -88 centres it. The row of reward buttons and the unlock row both sit
 * at y 316 and would cover each other if shown together.
 */
export default root([
  cardRing,
  resultPages([
    reward(30),
    cardFace({ name: 'boxRewardCard', width: 176, x: -88, y: 28 }),
    middleRow({ name: 'boxWinButtons', gap: 20, y: 316 }, [takeReward, takeMore]),
    unlock('获得卡牌'),
    ok(358),
  ]),
  backButton(),
]);
