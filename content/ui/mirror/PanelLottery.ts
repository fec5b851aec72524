/** The rewards for the votes in the like contest. */
import { backButton, button, label, mask, root } from '../../kit';
import { PRIZE_BOARD, prizeBoard } from '../suits/prizeBoard';

const { half } = PRIZE_BOARD;

export default root([
  mask(),
  prizeBoard('魔镜礼物', [
    button('抽 取', { name: 'buttonLottery', size: 'large', width: 230, x: half, y: 702 }),
    label('', 'onNight', 400, { name: 'labelTip', x: half - 200, y: 752, height: 40 }),
  ]),
  backButton({ y: 48 }),
]);
