/** 秋萱, whose braids are never undone. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['braids', 'blue'],
  fringe: 'parted',
  eyes: ['gentle', 'blue'],
  outfit: ['starlight', 'navy', 'gold'],
  wears: ['tiara', 'earrings'],
});
