/** The babies' meal: one baby after the other, the plate, and the menu. */
import { careRoom, chest } from '../../babies/views';
import { button, group, image, panel } from '../../kit';

const SLOT = 96;
/**
 * Each group has its origin in the middle of its slot, so food added to nodeFood is centred on the
 * card and drawn above it. Names count from 1: index 7 is nodeFood8, at x 86 + 2 * 97 = 280 and y
 * 76 + 100 = 176.
 */
const slots = Array.from({ length: 10 }, (_, index) =>
  group({ x: 86 + (index % 5) * (SLOT + 1), y: 76 + Math.floor(index / 5) * (SLOT + 4) }, [
    panel('card', { width: SLOT - 6, height: SLOT - 4, x: 3 - SLOT / 2, y: 2 - SLOT / 2 }),
    group({ name: `nodeFood${index + 1}` }),
  ]),
);

export default careRoom('选择魔法食物', [
  group({ name: 'nodeBaby', y: 84 }),
  group({ name: 'nodePlate', y: 176 }, [image('res/ui/pnl_canteen/plate.png', { x: -78, y: 8 })]),
  button('开吃啦', { name: 'buttonFinishSelect', width: 160, x: 190, y: 186 }),
  chest(252, slots),
]);
