/** The colours that lead to each character of the fate test. */
import { dialog, list, sizeOf } from '../../kit';
import characterItem from '../../prefab/fate/RoleTestAnswerItem';

export default dialog({
  title: '缘分密码',
  width: 544,
  tone: 'lilac',
  close: 'buttonClose',
  body: [list('scrollView', 660, { cell: sizeOf(characterItem) })],
});
