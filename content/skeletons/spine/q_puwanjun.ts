/** 蒲婉筠, in her winter coat. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  skin: 'rosy',
  hair: ['long', 'chestnut'],
  eyes: ['round', 'brown'],
  outfit: ['coat', 'pink', 'red'],
});
