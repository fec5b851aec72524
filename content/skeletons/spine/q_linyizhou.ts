/** 林一舟, who folds paper boats. */
import { person } from '../../people/person';

export default person({
  kind: 'boy',
  hair: ['neat', 'midnight'],
  eyes: ['calm', 'blue'],
  outfit: ['blazer', 'navy', 'red'],
  wears: ['glasses'],
});
