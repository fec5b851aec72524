/** The rewards for the votes in the like contest. */
import { backButton, button, label, mask, root } from '../../kit';
import { MIDDLE, prizeBoard } from '../suits/prizeBoard';

export default root([
  mask(),
  prizeBoard('魔镜礼物', [
    button('抽 取', { name: 'buttonLottery', size: 'large', width: 230, x: MIDDLE, y: 702 }),
    label('', 'onNight', 400, { name: 'labelTip', x: MIDDLE - 200, y: 568, height: 40 }),
  ]),
  backButton({ y: 48 }),
]);
