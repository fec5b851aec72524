/** The games that are currently on, in a list. */
import { dialog, list, sizeOf } from '../../kit';
import activityItem from '../../prefab/hot/HotActivityItem';

const CELL = sizeOf(activityItem);

export default dialog({
  title: '热门活动',
  width: 552,
  close: 'buttonClose',
  body: [list('scrollView', 740, { cell: CELL })],
});
