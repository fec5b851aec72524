/** The games that are currently on, in a list. */
import { dialog, list } from '../../kit';

const CELL = [492, 196] as const;

export default dialog({
  title: '热门活动',
  width: 552,
  close: 'buttonClose',
  body: [list('scrollView', CELL[0], 740, { cell: CELL })],
});
