/** The exchange of points: all offers, two side by side. */
import { icon, image, label, list, mask, middle, panel, ribbon, root, roundButton, sizeOf } from '../../kit';
import prizeItem from '../../prefab/luckyDraw/PrizeItem';

const WIDTH = 540;

export default root([
  mask(),
  panel('dialog', { name: 'midNode', width: WIDTH, height: 860, ...middle, centerX: 0, centerY: 0 }, [
    ribbon('积分兑换', { top: -26 }),
    panel('pill', { width: 190, height: 52, centerX: 0, y: 68 }, [
      image(icon('star'), { y: -3, width: 58, height: 58 }),
      label('0', 'count', 118, { name: 'labelPoint', x: 62, y: 10, height: 32, fontSize: 25 }),
    ]),
    list('scrollView1', 690, { cell: sizeOf(prizeItem), columns: 2, x: 24, y: 136 }),
    roundButton('close', { name: 'btnClose', x: WIDTH - 14, y: 12 }),
  ]),
]);
