/** The customers of the tailor's shop. */
import { dialog, list, sizeOf } from '../../kit';
import customerItem from '../../prefab/tailor/makeClothItem';

export default dialog({
  title: '顾客名册',
  width: 544,
  close: 'buttonClose',
  body: [list('scrollView', 690, { cell: sizeOf(customerItem), columns: 2 })],
});
