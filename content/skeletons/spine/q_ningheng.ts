/** 宁蘅, who smells of a whole meadow. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['long', 'lilac'],
  eyes: ['gentle', 'teal'],
  outfit: ['hanfu', 'mint', 'lilac'],
});
