/** All endings of the life story, both seen and unseen. */
import { backButton, image, label, list, middleRow, panel, ribbon, root, sizeOf } from '../../kit';
import endingItem from '../../prefab/lives/ZhenzhenLifeEndingItem';
import { garden, picture } from './garden';

/**
 * The list ends at 94 + 708 = 802, which leaves 24 of this height below it.
 */
const SHEET = { width: 556, height: 826 };

/**
 * The cell takes its size from the prefab, so the list follows when the item changes. With 14 free
 * on both sides, 528 remain, or 176 for each of the three columns.
 */
export default root([
  garden,
  backButton(),
  panel('dialog', { ...SHEET, centerX: 0, centerY: 34 }, [
    ribbon('我的结局', { width: 330, y: -36 }),
    middleRow({ x: SHEET.width / 2, y: 44, gap: 8 }, [
      image(picture('unseen'), { width: 32, height: 40 }),
      label('0/9', 'name', 70, { name: 'labelCount', fontSize: 28 }),
    ]),
    list('scrollView', 708, { cell: sizeOf(endingItem), columns: 3, x: 14, y: 94 }),
  ]),
]);
