/** The customers of the tailor's shop. */
import { dialog, list } from '../../kit';

export default dialog({
  title: '顾客名册',
  width: 544,
  close: 'buttonClose',
  body: [list('scrollView', 492, 690, { cell: { width: 246, height: 230 }, columns: 2 })],
});
