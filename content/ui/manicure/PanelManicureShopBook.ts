/** The customers of the nail shop. */
import { dialog, list, sizeOf } from '../../kit';
import customerItem from '../../prefab/manicure/ManicureShopBookItem';

export default dialog({
  title: '顾客名册',
  width: 544,
  close: 'buttonClose',
  body: [list('scrollView', 690, { cell: sizeOf(customerItem), columns: 2 })],
});
