/** A stage on the way of the new year. */
import { button, hidden } from '../../kit';
import { BUTTON_Y, stageRow } from './stageRow';

export default stageRow((side, x) => [
  hidden(button('领取奖励', { name: `buttonReward${side}`, tone: 'gold', size: 'small', x, y: BUTTON_Y, width: 150 })),
]);
