/** 荇蔻, who loves sweets and stripes. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['buns', 'pink'],
  eyes: ['round', 'rose'],
  outfit: ['gown', 'pink', 'cream'],
  wears: ['earrings'],
});
