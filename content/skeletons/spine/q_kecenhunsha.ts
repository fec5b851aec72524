/** 柯岑 in the white dress that she wears at home in her cottage. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['twintails', 'mint'],
  eyes: ['round', 'green'],
  outfit: ['gown', 'cream', 'pink'],
  wears: ['tiara', 'pearls'],
});
