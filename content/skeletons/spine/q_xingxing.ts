/** 星星 reads in the stars who it was. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  age: 'small',
  hair: ['braids', 'midnight'],
  eyes: ['round', 'violet'],
  outfit: ['starlight', 'plum', 'gold'],
  wears: ['witchHat', 'glasses', 'loupe'],
});
