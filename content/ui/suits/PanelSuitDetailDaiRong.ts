/*
 * Shows a suit's parts with a note and three buttons for taking one.
 */
import { button, middleRow, priced } from '../../kit';
import { BUTTONS, note, partsBelow, preview, SUIT_PART } from './stage';

const x = BUTTONS.x;
/**
 * A row is placed by its top, a single button by its middle: 246 - 35 = 211.
 */
const top = BUTTONS.y - 35;

export default preview({
  title: '黛溶套装',
  below: partsBelow(SUIT_PART, 2, [
    // It is only visible over lifted parts.
    note('领取一个部件', -114),
    middleRow({ name: 'layoutBtns', x, y: top }, [
      priced('领 取', 100, { name: 'buttonCost', size: 'small', width: 170 }),
      button('免费领取', { name: 'buttonAdv', sign: 'video', width: 230 }),
      button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170 }),
    ]),
  ]),
});
