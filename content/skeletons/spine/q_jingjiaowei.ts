/** 镜娇薇, the butterfly of the mirror lake. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['wavy', 'silver'],
  eyes: ['gentle', 'blue'],
  outfit: ['gown', 'sky', 'gold'],
  wears: ['tiara', 'pearls', 'wings'],
});
