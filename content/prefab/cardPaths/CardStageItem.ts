/** A stage on the way of the journey, the anniversary or the festival. */
import { button, hidden } from '../../kit';
import { BUTTON_Y, stageRow } from './stageRow';

const FLAGS = { Left: 'spriteAdFlag', Right: 'spriteAdFlag2' };

export default stageRow((side, x) => [
  hidden(
    button('领取', {
      name: `buttonAdvReward${side}`,
      sign: 'video',
      signName: FLAGS[side],
      x,
      y: BUTTON_Y,
      width: 156,
    }),
  ),
]);
