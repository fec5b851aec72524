/*
 * Offers the suit in the shared dialog, for 150 diamonds or through a free button with a flag.
 */
import { button, priced } from '../../kit';
import { suitPaper } from './suitPaper';

export default suitPaper('挑战奖励', '快来领取滑冰套装吧！', [
  priced('钻石领取', 150, { name: 'buttonBuy', width: 210 }),
  button('免费获得', { name: 'buttonGet', tone: 'gold', width: 210, flag: 'spriteAdFlag' }),
]);
