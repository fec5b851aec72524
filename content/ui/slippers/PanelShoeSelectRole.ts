/** The princesses, three side by side. */
import { button, group, list, mask, panel, ribbon, root, roundButton, sizeOf } from '../../kit';
import princessItem from '../../prefab/slippers/ShoeRoleItem';

/**
 * Taken from the item itself, so a wider item widens the list and the paper too.
 */
const CELL = sizeOf(princessItem);
const COLUMNS = 3;
const PAPER = { width: CELL.width * COLUMNS + 48, height: 800 };
const LIST = { width: CELL.width * COLUMNS, height: 606 };

/**
 * Positions count from the middle of the paper. The list runs from -400 + 66 = -334 to -334 + 606
 * = 272, and the button's y is 400 - 68 = 332, so there is little room for a longer list.
 */
export default root([
  mask(),
  group({ centerX: 0, centerY: 10 }, [
    panel('dialog', { ...PAPER, centerX: 0, centerY: 0 }),
    ribbon('选择公主', { y: -PAPER.height / 2 - 28, width: 320 }),
    list('scrollView', LIST.height, {
      cell: CELL,
      columns: COLUMNS,
      x: -LIST.width / 2,
      y: -PAPER.height / 2 + 66,
    }),
    button('选 她', { name: 'buttonOk', size: 'large', width: 240, y: PAPER.height / 2 - 68 }),
    roundButton('close', { name: 'buttonClose', x: PAPER.width / 2 - 16, y: -PAPER.height / 2 + 8 }),
  ]),
]);
