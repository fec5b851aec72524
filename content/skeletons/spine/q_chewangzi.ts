/** The prince among the friends of the houses. */
import { person } from '../../people/person';

export default person({
  kind: 'boy',
  skin: 'rosy',
  hair: ['tousled', 'chestnut'],
  eyes: ['bright', 'teal'],
  outfit: ['prince', 'sky', 'red'],
});
