/** The games that are currently on, in a list. */
import { dialog, list } from '../../kit';

const CELL = { width: 492, height: 196 };

export default dialog({
  title: '热门活动',
  width: 552,
  close: 'buttonClose',
  body: [list('scrollView', CELL.width, 740, { cell: CELL })],
});
