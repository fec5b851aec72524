/** The list of all suits. The player's total progress is above it. */
import { backButton, backdrop, box, group, icon, image, label, list, progress, root, sizeOf } from '../../kit';
import suitItem from '../../prefab/suits/collectSuitItem';

const CELL = sizeOf(suitItem);
const COLUMNS = 3;

export default root([
  backdrop('res/ui/pnl_suit/hall.jpg', { name: 'imageBg' }),
  // Code lets the list reach down to the edge of the screen.
  list('scrollView', 874, { cell: CELL, columns: COLUMNS, isSpread: true, centerX: 0, top: 150 }),
  box({ name: 'topNode', width: 400, height: 116, centerX: 28, top: 20 }, [
    image('res/ui/pnl_suit/plate.png'),
    image(icon('suit'), { x: -22, y: 8, width: 92, height: 92 }),
    label('我的部件：', 'name', 124, { x: 80, y: 16, height: 34, fontSize: 23, align: 'left' }),
    label('0/0', 'name', 150, { name: 'labelAllSuitTitle', x: 196, y: 16, height: 34, fontSize: 23, align: 'left' }),
    progress(292, 'pink', { name: 'barMaskMyPart', x: 78, y: 48, height: 24 }),
    label('', 'note', 292, { name: 'labelTipDesc', x: 78, y: 72, height: 24 }),
  ]),
  backButton({ y: 74, slider: 'topLeftNode' }),
  group({ name: 'topRightNode', right: 0, top: 0 }),
]);
