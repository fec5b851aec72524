/** 芮荞, the flower fairy. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  skin: 'rosy',
  hair: ['braids', 'pink'],
  fringe: 'swept',
  eyes: ['gentle', 'green'],
  outfit: ['petals', 'mint', 'mint'],
  wears: ['wreath', 'earrings', 'wings'],
});
