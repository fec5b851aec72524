import { adFlag, holding } from '../../kit';
import { priced } from './priced';
import { suitPaper, yes } from './suitPaper';

export default suitPaper('挑战奖励', '快来领取滑冰套装吧！', [
  priced('钻石领取', 150, { name: 'buttonBuy', width: 210, x: 148, y: 578 }),
  holding(yes('免费获得', 'buttonGet', 392, { tone: 'gold' }), [adFlag(42, { name: 'spriteAdFlag', x: 180, y: -12 })]),
]);
