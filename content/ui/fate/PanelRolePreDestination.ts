/** All characters whom the fate test can find. */
import { dialog, list, sizeOf } from '../../kit';
import characterItem from '../../prefab/fate/preDestinationItem';

export default dialog({
  title: '缘分名册',
  width: 544,
  tone: 'lilac',
  close: 'buttonClose',
  body: [list('scrollView', 690, { cell: sizeOf(characterItem), columns: 3 })],
});
