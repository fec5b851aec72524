/** All characters whom the fate test can find. */
import { dialog, list } from '../../kit';

export default dialog({
  title: '缘分名册',
  width: 544,
  tone: 'lilac',
  close: 'buttonClose',
  body: [list('scrollView', 492, 690, { cell: { width: 164, height: 250 }, columns: 3 })],
});
