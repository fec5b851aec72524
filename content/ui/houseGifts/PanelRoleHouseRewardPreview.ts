/** All gifts that special quests can bring. */
import { besideClose, list, panel, paper, ribbon } from '../../kit';

const WIDTH = 530;

/**
 * Three columns of 152 take 456, from 37 to 493, which leaves 13 to each side of the well. A wider
 * cell needs a wider well.
 */
export default paper({ width: WIDTH, height: 760, close: 'buttonClose' }, [
  ribbon('打扫卫生，领取活动奖励吧！', { textName: 'labelDes', y: -30, width: besideClose(WIDTH) }),
  panel('well', { width: 482, height: 650, x: 24, y: 76 }),
  list('scrollView', 624, { cell: { width: 152, height: 176 }, columns: 3, x: 37, y: 89 }),
]);
