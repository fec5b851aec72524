import { label, rabbit } from '../../kit';
import { adButtons, question } from '../dialogs/question';

const words = label('抽奖次数剩余：1次\n确定要离开吗？', 'body', 400, {
  name: 'descLabel',
  x: 40,
  y: 74,
  wordWrap: true,
  height: 140,
});

export default question(330, [rabbit, words], adButtons);
