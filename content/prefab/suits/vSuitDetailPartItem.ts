/** A part below the doll. Its foot shows the price or how to get it. */
import { partCard } from '../../kit';

export default partCard({
  width: 100,
  height: 130,
  stars: 'stars',
  words: { tipText: '已拥有', tipText1: '' },
  price: { row: 'costLayout2', icon: 'costIcon', count: 'costCount' },
  selected: 'select',
  lock: 'lockNode',
});
