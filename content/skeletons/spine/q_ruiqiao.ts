/** 芮荞, the flower fairy. */
import { person } from '../../people/person';

/**
 * The outfit names mint twice, so both of its colours are the same.
 */
export default person({
  kind: 'girl',
  skin: 'rosy',
  hair: ['topknot', 'blonde'],
  fringe: 'swept',
  eyes: ['gentle', 'green'],
  outfit: ['petals', 'mint', 'mint'],
  wears: ['wreath', 'earrings', 'wings'],
});
