/** The current special quest of the houses. */
import { button } from '../../kit';
import { errandPage } from './errandPage';

export default errandPage(740, [
  button('前往', { name: 'buttonGo', width: 230, x: 260, y: 670 }),
  button('领取奖励', { name: 'buttonReward', width: 240, x: 260, y: 670 }),
]);
