/** A gift of the special quests. The cells of the list are 152 x 176. */
import { label, panel, pictureBox } from '../../kit';

export default panel('card', { width: 144, height: 168, x: 4, y: 4 }, [
  pictureBox(112, 112, { name: 'imageItemIcon', x: 16, y: 10 }),
  label('糖果', 'name', 136, { name: 'labelName', x: 4, y: 126, height: 34, fontSize: 22 }),
  label('未获得', 'note', 136, { name: 'labelTip', x: 4, y: 128, height: 30, fontSize: 20 }),
]);
