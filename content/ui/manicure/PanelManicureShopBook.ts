/** The customers of the nail shop. */
import { dialog, list } from '../../kit';

export default dialog({
  title: '顾客名册',
  width: 544,
  close: 'buttonClose',
  body: [list('scrollView', 492, 690, { cell: { width: 246, height: 248 }, columns: 2 })],
});
